using Newtonsoft.Json;
using R3;

namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>How far the player is with a quest. The lists have one entry for each goal.</summary>
public sealed class QuestDynamicModel
{
    readonly ReactiveProperty<bool> completed = new();
    readonly ReactiveProperty<bool> claimed = new();

    public string id = null!;
    public string template_id = null!;
    public int start_time;

    /// <summary>From 0 to 1, or below 0.</summary>
    public float[] progress = null!;

    public string[] visual_progress = null!;

    /// <summary>The amounts from which the goals count.</summary>
    public int[] goal_start_amount = null!;

    public bool[] goal_completed = null!;

    public bool is_completed
    {
        get => completed.Value;
        set => completed.Value = value;
    }

    public bool is_claimed
    {
        get => claimed.Value;
        set => claimed.Value = value;
    }

    [JsonIgnore]
    public bool alreadySubscribed;

    /// <summary>Hears whether the quest is completed, now and at every change.</summary>
    public IDisposable SubscribeToCompletion(Action<bool> action) => completed.Subscribe(action);

    public IDisposable SubscribeToClaimed(Action<bool> action) => claimed.Subscribe(action);
}
