/*
 * Opens the game scene in a bare engine and checks its Autofac containers against the types they
 * serve. OpenGameScene yields an engine that each test disposes; the tests then walk each
 * SceneContext's container, either resolving its shared services or comparing the optional
 * dependencies found by reflection with the two lists at the top. Both checks run with
 * IsDevelopment on and off, since the wiring may depend on it. The last test needs no scene and
 * wires two installers into a TestStudio.
 */
using System.Reflection;
using Autofac;
using Autofac.Core;
using Autofac.Core.Activators.Reflection;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.InApp;
using Orvanta.Core.Server.Calls;
using Orvanta.Currency;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Kernel;

public class CompositionTests
{
    /// <summary>
    /// DeclaredOnly leaves inherited properties to the type that declares them, where private ones
    /// are visible too.
    /// </summary>
    const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Hooks of the frameworks for which the studio has no use.</summary>
    static readonly Type[] NeverBound = [typeof(IServerCallEventsListener), typeof(ITimedJobDurationProvider)];

    /// <summary>The general city, zone and currency frameworks run without these. The studio doesn't.</summary>
    static readonly Type[] OptionalInFrameworks =
    [
        typeof(ICityEventListener), typeof(IZonesEventsListenerProxy), typeof(ISlotEventsListener), typeof(ICurrencyEventListener),
        typeof(ICurrencyStatistic), typeof(IAnalyticsProvider),
    ];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_service_of_the_game_can_be_made(bool isDevelopment)
    {
        using var engine = OpenGameScene(isDevelopment);

        // A set, because one missing registration breaks many services with the same message.
        // Sorting keeps the report stable from run to run.
        var missing = new SortedSet<string>();
        foreach (var context in engine.Scenes.FindAll<SceneContext>())
            foreach (var service in SingleServices(context.Container))
                TryToMake(context.Container, service, missing);

        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    /// <summary>An optional service that isn't bound fails silently, so each one is named here.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_the_named_services_are_optional_and_the_studio_has_those_it_needs(bool isDevelopment)
    {
        using var engine = OpenGameScene(isDevelopment);
        var scopes = engine.Scenes.FindAll<SceneContext>().Select(context => context.Container).ToList();
        // Autofac can receive an optional service in two ways, as a nullable injected property or
        // as a constructor parameter with a default, so both sources are joined.
        var optional = NullableProperties().Concat(scopes.SelectMany(OptionalParameters)).Distinct().ToList();

        // Equality works both ways: a new optional dependency fails until it is listed, and a
        // listed one fails once nothing takes it as optional.
        Assert.Equal(Names([.. NeverBound, .. OptionalInFrameworks]), Names(optional));
        // A service counts as bound if at least one scope registers it. What remains must be
        // exactly NeverBound, so forgetting to bind an ICurrencyStatistic shows up here.
        Assert.Equal(Names(NeverBound), Names(optional.Where(service => !scopes.Exists(scope => scope.IsRegistered(service)))));
    }

    [Fact]
    public void A_game_of_the_shared_frameworks_alone_has_data_and_a_player_of_its_own()
    {
        using var game = new TestStudio(services: builder =>
        {
            builder.RegisterModule<DIGameDataInstaller>();
            builder.RegisterModule<DIPlayerInstaller>();
        });
        // Stored through the interface and read through the class, the offer is only found if both
        // resolve to the same model.
        var offer = new InAppStaticModel();
        game.Get<IGameStaticModel>().SetInApp("pack", offer);

        Assert.Same(offer, game.Get<GameStaticModel>().GetInApp("pack"));
        Assert.Same(game.Get<Player>(), game.Get<Player>());
    }

    static GameEngine OpenGameScene(bool isDevelopment)
    {
        var engine = new GameEngine();
        StudioProgram.Open(
            engine, new GameOptions { DataFolder = Path.GetTempPath(), ServerUrl = "http://localhost/", IsDevelopment = isDevelopment });
        engine.Scenes.Load(KernelScene.GameSceneName, additive: true);
        return engine;
    }

    /// <summary>
    /// Assert.Equal compares in sequence, so both sides are sorted by short type name first.
    /// </summary>
    static string[] Names(IEnumerable<Type> services) => [.. services.Select(service => service.Name).Order()];

    /// <summary>
    /// Searches the assembly of GameSystem alone. WriteState tells whether the setter accepts null,
    /// which is what marks an injected property as optional.
    /// </summary>
    static IEnumerable<Type> NullableProperties() =>
        from type in typeof(GameSystem).Assembly.GetTypes()
        from property in type.GetProperties(OwnMembers)
        where property.IsDefined(typeof(InjectAttribute))
        where new NullabilityInfoContext().Create(property).WriteState == NullabilityState.Nullable
        select property.PropertyType;

    /// <summary>
    /// Registrations by lambda or instance have no constructor to inspect and are passed over. A
    /// parameter such as "ICityEventListener? listener = null" counts, while "int size = 3" or a
    /// string with a default is a setting and doesn't.
    /// </summary>
    static IEnumerable<Type> OptionalParameters(ILifetimeScope scope) =>
        from activator in scope.ComponentRegistry.Registrations.Select(each => each.Activator).OfType<ReflectionActivator>()
        from parameter in activator.LimitType.GetConstructors().SelectMany(constructor => constructor.GetParameters())
        where parameter is { HasDefaultValue: true, ParameterType.IsValueType: false } && parameter.ParameterType != typeof(string)
        select parameter.ParameterType;

    /// <summary>Whatever exists once; the rest is made by somebody who hands over the missing arguments.</summary>
    static IEnumerable<Type> SingleServices(ILifetimeScope scope) => scope.ComponentRegistry.Registrations
        .Where(each => each.Sharing == InstanceSharing.Shared)
        .SelectMany(each => each.Services.OfType<TypedService>())
        .Select(service => service.ServiceType)
        .Distinct();

    /// <summary>
    /// Autofac wraps a failure once for each level of the dependency chain. The innermost message
    /// names the cause, and catching it here lets the loop go on to report the other services too.
    /// </summary>
    static void TryToMake(ILifetimeScope scope, Type service, SortedSet<string> missing)
    {
        try
        {
            scope.Resolve(service);
        }
        catch (DependencyResolutionException error)
        {
            missing.Add(error.GetBaseException().Message);
        }
    }
}
