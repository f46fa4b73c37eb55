using Autofac;

namespace Orvanta.Core.Game.Base.Model.Quests;

/// <summary>For a scene that wants the quests of the shared frameworks.</summary>
public sealed class DIQuestsSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<Quest>();
        builder.BindNew<QuestGroup>();
        builder.BindSingle<QuestGoals>();
        builder.BindSingle<QuestsConsolidation>();
        builder.BindSingle<QuestsSystem>().AutoActivate();
    }
}
