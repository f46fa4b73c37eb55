/*
 * Runs the game's data services without a screen, on an engine whose time moves only through Play
 * and Step. The constructor joins a fake web client, the engine and a container filled by
 * TestServices, then initializes the services. A test sets the replies on Web, makes calls inside
 * Play, and reads the outcome from the services, Analytics or Log. FakeWeb posts its replies to
 * the engine's main thread, so they arrive only when frames pass.
 */
using Autofac;
using orvanta.authentication;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Game.Base.Model.Quests;
using Orvanta.Core.InApp;
using Orvanta.Core.Server;
using Orvanta.Core.Server.Calls;
using Orvanta.Frameworks.Assertion;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests;

/// <summary>
/// The game's data side on an engine that is stepped by hand. Its server is made of a function, unless the settings of a real
/// one are given.
/// </summary>
public sealed class TestStudio : IDisposable
{
    readonly GameEngine engine;
    readonly IContainer container;

    public TestStudio(
        KernelSettings? kernel = null, IPreferences? preferences = null, CoreServerSettings? server = null,
        Action<ContainerBuilder>? services = null)
    {
        // The client and the engine need each other. The lambda reads the engine field only when a
        // request is made, by which time the next statement has set it.
        Web = new FakeWeb(action => engine!.MainThread.Post(action));
        // With real server settings the engine doesn't get the fake, so Web then records nothing.
        engine = new GameEngine(new EngineServices
        {
            Web = server == null ? Web : null, Preferences = preferences ?? new MemoryPreferences(), Random = new Random(1),
        });
        engine.Log.Written += entry => Log.Add(entry.Message);

        var builder = new ContainerBuilder();
        builder.RegisterModule(new EngineInstaller(engine));
        builder.RegisterModule(new TestServices(Analytics, server));
        builder.BindInstance(new GameSettings());
        builder.BindInstance(kernel ?? new KernelSettings());
        // Runs last because Autofac resolves the latest registration of a service, which lets a
        // test replace those made above.
        services?.Invoke(builder);
        container = builder.Build();
        // Initialization waits until the container is built, so that services can find one
        // another.
        foreach (var service in container.Resolve<IEnumerable<IInitializable>>())
            service.Initialize();
    }

    public FakeWeb Web { get; }

    public FakeAnalytics Analytics { get; } = new();

    public List<string> Log { get; } = [];

    public IMessageBusGlobalSubscriber Bus => Get<IMessageBusGlobalSubscriber>();

    public UserModel User => Get<UserModel>();

    public T Get<T>() where T : notnull => container.Resolve<T>();

    public T Call<T>() where T : CallBase => Get<CallFactory>().Create<T>();

    /// <summary>
    /// Made directly instead of through the factory, since the command's name is known only to the
    /// test.
    /// </summary>
    public TestCall Command(string name, CallBase.ePriority priority = CallBase.ePriority.PRIORITY_NORMAL) =>
        new(Get<CallServices>(), name) { Urgency = priority };

    /// <summary>Does something as part of a frame, then lets some frames pass.</summary>
    public void Play(Action? action = null, int frames = 20)
    {
        // By default 20 frames of 0.02 seconds follow, 0.4 seconds of game time. Something that
        // waits longer needs more frames or a call to Step.
        engine.MainThread.Run(action ?? (() => { }));
        for (var i = 0; i < frames; i++)
            engine.Step(0.02f);
    }

    public void Step(float seconds) => engine.Step(seconds);

    public void Dispose()
    {
        // The services go first, while the engine they were built on still exists.
        container.Dispose();
        engine.Dispose();
    }
}

/// <summary>The modules of the data side, with substitutes for services that only report.</summary>
public sealed class TestServices(FakeAnalytics analytics, CoreServerSettings? server = null) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<DIMessageBusInstaller>();
        builder.RegisterModule<DIJsonInstaller>();
        builder.RegisterModule<DIWarehousesInstaller>();
        builder.RegisterModule<DIBuildingInstaller>();
        builder.RegisterModule<DISalesInstaller>();
        builder.RegisterModule<DIStatisticsSystemInstaller>();
        builder.RegisterModule<DIRankingInstaller>();
        builder.RegisterModule<MetaGameInstaller>();
        builder.RegisterModule<DIAuthenticationSystemInstaller>();
        // FakeWeb cuts a prefix that begins with this server address off the requests it notes.
        // Change both together, or its Asked list and the questions passed to Answer will hold
        // full addresses.
        builder.RegisterModule(new DICoreServerInstaller(server ?? new CoreServerSettings
        {
            serverList = { [CoreServerSettings.eSelectedServer.localhost] = "http://server/" },
            S3URL = "http://cloud/",
            GeoIpURL = "http://country/",
            serverHash = "secret",
        }));
        // The same object that the test holds, so events sent by the services can be read from it.
        builder.BindInstance(analytics);
        builder.RegisterInstance(new AssertionSystemSettings());
        builder.BindSingle<AssertionSystem>();
        builder.BindSingle<GameDynamicModel>();
        builder.BindSingle<TestStaticModel>();
    }
}

/// <summary>
/// A server call whose command name and priority the test picks freely. The priority comes in
/// through Urgency because the overridden property can only be read.
/// </summary>
public sealed class TestCall(CallServices services, string command) : CallBase(services, command)
{
    public ePriority Urgency { get; init; }

    public override ePriority priority => Urgency;
}

public sealed class TestStaticModel(IPreferences preferences, IAnalyticsProvider analytics, IJsonSystem json, EngineLog log)
    : GameStaticModel<KinetraInAppStaticModel, KinetraInGameStaticModel, KinetraConfigurationStaticModel, KinetraQuestStaticModel>(
        preferences, analytics, json, log);

public sealed class FakeAnalytics : IAnalyticsProvider
{
    public List<IEvent> Events { get; } = [];

    public void Initialize() { }

    public void SetUserId(string userId) { }

    public void SetCurrencyCode(string currencyCode) { }

    public void Resume() { }

    /// <summary>
    /// Reports every event as sent, so callers see success, and keeps the events in order for the
    /// test.
    /// </summary>
    public bool SendEvent(IEvent analyticsEvent)
    {
        Events.Add(analyticsEvent);
        return true;
    }
}
