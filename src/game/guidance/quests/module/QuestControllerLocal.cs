using Autofac.Features.Indexed;
using Orvanta.Core.Game.Base.Model.Quests;

namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>A quest that the game measures by itself.</summary>
public sealed class QuestControllerLocal(IQuestPersistentService persistence, IIndex<string, IGoalChecker> boundCheckers, EngineLog log)
    : QuestController
{
    IGoalChecker?[]? goalsChecker;

    public override void Save() => persistence.SaveQuest(Model.id, Model);

    /// <summary>A goal that nobody can measure stays at 0.</summary>
    public override float GetActualAmount(int goalIndex) => Measure(goalIndex);

    protected override void Init()
    {
        if (Definition.resolved_at_server)
            return;
        goalsChecker ??= Array.ConvertAll(Definition.goal_check, FindChecker);
        Model = persistence.LoadQuest(Model.id) is { } saved && HasSameGoals(saved) ? saved : StartCounting(Model);
    }

    int Measure(int goalIndex) => goalsChecker?[goalIndex]?.GetActualValue(Definition.goal_parameter[goalIndex]) ?? 0;

    /// <summary>A record from before designers added or removed a goal can't be measured on.</summary>
    bool HasSameGoals(QuestDynamicModel saved) => saved.progress.Length == Definition.goal_value.Length;

    /// <summary>On a copy, since every reply of the server is merged into its own record, and would reset the start amounts.</summary>
    QuestDynamicModel StartCounting(QuestDynamicModel handedOut)
    {
        var record = handedOut.Copy();
        foreach (var (goal, context) in Definition.goal_context.Index())
            record.goal_start_amount[goal] = context switch
            {
                SCOPE_GLOBAL => 0,
                SCOPE_QUEST => Measure(goal),
                _ => record.goal_start_amount[goal],
            };
        return record;
    }

    IGoalChecker? FindChecker(string type)
    {
        if (boundCheckers.TryGetValue(type, out var checker))
            return checker;
        log.Error($"QuestController GoalChecker {type} can't be initialized (not found?), in quest {Definition.id}");
        return null;
    }
}
