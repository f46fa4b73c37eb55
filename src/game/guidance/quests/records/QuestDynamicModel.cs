using Newtonsoft.Json;
using Orvanta.Core.Game.Base.Model.Quests.Events;
using Orvanta.Messaging;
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

    /// <summary>Announces the quest on the bus whenever it is completed, also when it is so already. A second call adds nothing.</summary>
    public void InitSubscriptions(IMessageBusGlobalSubscriber bus)
    {
        if (alreadySubscribed)
            return;
        alreadySubscribed = true;
        completed.Where(isCompleted => isCompleted).Subscribe(_ => bus.Notify(new EventQuestCompleted(id)));
    }

    /// <summary>The same values, without the subscribers.</summary>
    public QuestDynamicModel Copy() => new()
    {
        id = id,
        template_id = template_id,
        start_time = start_time,
        progress = [.. progress],
        visual_progress = [.. visual_progress],
        goal_start_amount = [.. goal_start_amount],
        goal_completed = [.. goal_completed],
        is_completed = is_completed,
        is_claimed = is_claimed,
    };
}
