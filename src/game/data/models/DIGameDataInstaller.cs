using Autofac;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;

namespace Orvanta.Game;

/// <summary>The design data of a game that is made of the shared frameworks alone, without records of its own.</summary>
public sealed class GameStaticModel(IPreferences preferences, IAnalyticsProvider analytics, IJsonSystem json, EngineLog log)
    : GameStaticModel<InAppStaticModel, InGameStaticModel, ConfigurationStaticModel, QuestStaticModel>(preferences, analytics, json, log);

/// <summary>Binds the data of such a game; the studio has an installer of its own.</summary>
public sealed class DIGameDataInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<GameStaticModel>().AutoActivate();
        builder.BindSingle<GameDynamicModel>().AutoActivate();
    }
}
