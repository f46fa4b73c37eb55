using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Quests;

/// <summary>Binds quests as any game has them. The keys of the goal checkers are the check types that design data may name.</summary>
public sealed class QuestsInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<QuestControllerLocal>().Keyed<QuestController>(QuestGroupController.LocalQuest);
        builder.BindNew<QuestControllerServer>().Keyed<QuestController>(QuestGroupController.ServerQuest);
        builder.BindNew<GoalStatisticChecker>().Keyed<IGoalChecker>("CHECK_STATISTIC");
        builder.BindSingle<IQuestDataService, QuestDataServiceCore>();
        builder.BindNew<QuestGroupController>();
        builder.BindNew<QuestOperator>();
        builder.BindSingle<QuestSystem>();
    }
}

public sealed class QuestsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<KinetraQuestPersistenceService>();
        builder.BindSingle<KinetraQuestSystem>();
    }
}

public sealed class QuestsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IQuestEventListener, QuestEventListener>();
}

/// <summary>The studio looks at its quests when a menu closes, and needs no news in between.</summary>
public sealed class QuestEventListener : IQuestEventListener
{
    public void OnQuestComplete(QuestController quest) { }

    public void OnQuestGoalCompleted(QuestController quest, int goalIndex) { }
}
