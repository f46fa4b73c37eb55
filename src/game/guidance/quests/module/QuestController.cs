using Orvanta.Core;
using Orvanta.Core.Game.Base.Model.Quests;

namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>A quest that the player has: it measures its goals, and knows when all are met.</summary>
public abstract class QuestController
{
    /// <summary>A goal that counts from the moment the quest is handed out.</summary>
    public const string SCOPE_QUEST = "QUEST";

    /// <summary>A goal that counts from the first day.</summary>
    public const string SCOPE_GLOBAL = "GLOBAL";

    /// <summary>The amounts that the record's texts tell.</summary>
    float[] toldAmounts = [];

    public bool IsCompleted => Model.is_completed;

    public bool IsClaimed => Model.is_claimed;

    protected QuestDynamicModel Model { get; set; } = null!;

    protected QuestStaticModel Definition { get; private set; } = null!;

    [Inject]
    protected IQuestEventListener EventListener { get; private set; } = null!;

    public QuestDynamicModel GetDynamicModel() => Model;

    public QuestStaticModel GetStaticModel() => Definition;

    public void Initialize(QuestDynamicModel model, QuestStaticModel definition)
    {
        (Model, Definition) = (model, definition);
        toldAmounts = Array.ConvertAll(definition.goal_value, _ => float.NaN);
        Init();
    }

    /// <summary>A completed quest whose goal has fallen back becomes incomplete again.</summary>
    public void RefreshProgressAll()
    {
        var (wasCompleted, areAllMet) = (IsCompleted, true);
        for (var goal = 0; goal < Definition.goal_value.Length; goal++)
            areAllMet &= RefreshProgress(goal);
        Model.is_completed = areAllMet;
        if (areAllMet && !wasCompleted)
            EventListener.OnQuestComplete(this);
    }

    /// <summary>Whether the goal is met.</summary>
    public bool RefreshProgress(int goalIndex)
    {
        if (Definition.resolved_at_server)
            return IsCompleted;

        float goal = Definition.goal_value[goalIndex];
        var amount = Math.Min(GetActualAmount(goalIndex) - Model.goal_start_amount[goalIndex], goal);
        var wasMet = Model.progress[goalIndex] >= 1;
        Model.progress[goalIndex] = amount / goal;
        if (amount != toldAmounts[goalIndex])
        {
            toldAmounts[goalIndex] = amount;
            Model.visual_progress[goalIndex] = $"{amount.ToDotSeparated("N0")}/{goal.ToDotSeparated("N0")}";
        }
        if (Model.progress[goalIndex] < 1)
            return false;
        if (!wasMet)
            EventListener.OnQuestGoalCompleted(this, goalIndex);
        return true;
    }

    public virtual void Save() { }

    public virtual void SyncWithServer() { }

    public virtual float GetActualAmount(int goalIndex) => 0;

    protected virtual void Init() { }
}
