/*
 * Fills the root container with the options, a model catalogue, the saved account and the modules
 * of the game's services. Load runs when Autofac builds the container, and reads Services to get
 * the modules, configured from the options and the engine. Server addresses derive from the
 * options, the settings and city paths from the engine's content folder.
 */
using Autofac;
using Autofac.Core;
using orvanta.authentication;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Audio;
using Orvanta.Core.Consent;
using Orvanta.Core.Game;
using Orvanta.Core.Game.Utils;
using Orvanta.Core.InApp;
using Orvanta.Core.Notifications;
using Orvanta.Core.Push;
using Orvanta.Core.Server;
using Orvanta.Frameworks.Assertion.Installers;
using Orvanta.Game.Installers;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Messaging;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>Binds the root scope, which lasts as long as the process: the server connection, the account and the design data.</summary>
public sealed class KinetraProjectInstaller(GameOptions options, GameEngine engine) : Module
{
    /// <summary>
    /// Each read builds new module objects, so read it once per container. GeoIpURL and S3URL are
    /// plain concatenations: ServerUrl must bring its own trailing slash for "country" to become a
    /// path segment. The two audio lambdas touch the mixer and the sounds only when they are
    /// called, not while this list is built.
    /// </summary>
    IModule[] Services =>
    [
        new DIMessageBusInstaller(),
        new DIJsonInstaller(),
        new DIAnalyticsControllerInstaller(),
        new DICoreServerInstaller(new CoreServerSettings
        {
            serverList = { [CoreServerSettings.eSelectedServer.localhost] = options.ServerUrl },
            S3URL = options.ServerUrl + options.CloudPath,
            GeoIpURL = options.ServerUrl + "country",
            serverHash = options.ServerSecret,
            isDebugBuild = options.IsDevelopment,
        }),
        new DIWarehousesInstaller(),
        new DIAuthenticationSystemInstaller(),
        new DIBuildingInstaller(),
        new DIBuildingsEventsDispatcher(),
        new DIRankingInstaller(),
        new DIInAppInstaller(),
        new DISalesInstaller(),
        new FunnelSystemInstaller(),
        new DIStatisticsSystemInstaller(),
        new MetaGameInstaller(),
        new DIBundleInstaller(),
        new DebugSettings(),
        new DiAssertionSystemInstaller(),
        new PushMessagingInstaller(),
        new NotificationsInstaller(),
        new IdfaInstaller(),
        new KinetraGlobalGameDataInstaller(),
        new KinetraGeneralSettingsInstaller(Path.Combine(engine.ContentFolder, "settings")),
        new CityPlansInstaller(Path.Combine(engine.ContentFolder, "cities")),
        new DIColorLibraryInstaller(new ColorLibrary(NamedColors.Default, NamedColors.All)),
        new AudioInstaller(
            () => new MusicSettings(engine.Mixer.Music, new AudioSource(engine.Audio, engine.Mixer.Music), engine.Sounds.Songs),
            () => new SoundSettings(engine.Mixer.Effects, new AudioSource(engine.Audio, engine.Mixer.Effects), engine.Sounds.Effects)),
    ];

    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(options);
        // The lambda puts off creation until something first resolves the catalogue; from then on
        // all nested scopes share that one.
        builder.Register(_ => new ModelCatalogue()).SingleInstance();
        builder.BindSingle<ISavedAccount, SavedAccount>();
        // The order of the list matters: by default Autofac resolves a service to its latest
        // registration, so a later module can override an earlier one.
        foreach (var service in Services)
            builder.RegisterModule(service);
    }
}
