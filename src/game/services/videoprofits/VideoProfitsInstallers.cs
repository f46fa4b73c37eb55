/*
 * Binds the feature of higher income after videos in two modules, one for the service and its
 * saving, the other for its static data and its listener. The service takes both bindings of the
 * second module in its constructor, so it can't be resolved without them.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.VideoProfits;

public sealed class VideoProfitsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IVideoProfitsService, VideoProfitsService>();
        builder.BindSingle<IVideoProfitsPersistenceService, VideoProfitsPersistenceService>();
    }
}

public sealed class VideoProfitsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IVideoProfitsStaticModelsService, VideoProfitsStaticModelsService>();
        builder.BindSingle<IVideoProfitsEventsListener, VideoProfitsEventsListener>();
    }
}

public sealed class VideoProfitsStaticModelsService(KinetraGameStaticModel gameData) : IVideoProfitsStaticModelsService
{
    /// <summary>
    /// Read from the game data at each access, so this class keeps no copy that could become
    /// outdated.
    /// </summary>
    public IReadOnlyDictionary<string, VideoProfitsStaticModel> VideoProfits => gameData.videoProfits;
}
