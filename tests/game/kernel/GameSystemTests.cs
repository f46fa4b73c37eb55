/*
 * Builds a second GameSystem beside the one of the opened studio and records the order in which it
 * calls its features. The constructor's interface parameters get substitutes that write to one
 * shared list, while classes are resolved from the real studio. Each test brings the system to the
 * state it needs, clears the list if earlier calls would disturb, and compares the rest with
 * AssertCalled. The studio's own GameSystem uses the real services and so leaves no trace in the
 * list.
 */
using Autofac;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;

namespace Orvanta.Game.Tests.Kernel;

/// <summary>Features rely on what comes before them. The walk and UI systems are classes, so their calls aren't in the log.</summary>
public sealed class GameSystemTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly List<string> calls = [];
    readonly GameSystem game;

    public GameSystemTests()
    {
        var services = studio.Game.Get<ILifetimeScope>();
        // Single makes the test fail at once if a second public constructor appears, as it would
        // be unclear which one to fill.
        var constructor = typeof(GameSystem).GetConstructors().Single();
        // Arguments are made in the order of the parameters, which Invoke requires. A new
        // interface parameter gets its substitute by itself, but its calls then have to be added
        // to the lists below.
        game = (GameSystem)constructor.Invoke([.. constructor.GetParameters().Select(parameter => parameter.ParameterType)
            .Select(type => type.IsInterface ? CallLog.Substitute(type, calls) : services.Resolve(type))]);
        // The engine only steps what stands in a scene; without this the ticks would never reach
        // the second game.
        studio.Game.Get<Scene>().Add(new SceneObject("Second game") { game });
    }

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Features_are_initialized_once_in_their_order_and_then_the_input_is_locked()
    {
        game.Initialize();
        // The second call must add nothing, as the whole list is compared.
        game.Initialize();

        AssertCalled("""
            ZonesSystem CitySystem TimedJobsSystem CurrencyService CameraService StatisticsSystem InvestigationSystem PeopleSystem
            WagesService EmployeesSystem ThematicSystem RelationsSystem MovieWorkersSystem FilmResourcesSystem DraftSystem FilmsSystem
            TrendService FilmReleaseService ContactListService GenresSystem FilmEarningsSystem EconomyBalanceService BuildersSystem
            FilmAnalysisSystem ManagerService VideoBoosterSystem KinetraQuestSystem TutorialsService TutorialHelper DialogService
            VideoService KinetraManagerService ResourceTokenWidgetsService VideoProfitsService SelectService InputService
            """);
    }

    [Fact]
    public void Features_tick_in_their_order_and_only_while_gameplay_runs()
    {
        game.Initialize();
        calls.Clear();

        // One step before the start, one while running and one after the pause. Each feature is
        // listed once, so only the middle step may tick, and starting and pausing may not call a
        // feature themselves.
        studio.Game.Engine.Step(.1f);
        game.StartGame();
        studio.Game.Engine.Step(.1f);
        game.PauseGameplay();
        studio.Game.Engine.Step(.1f);

        AssertCalled("""
            TimedJobsSystem CameraService PeopleSystem FilmsSystem InvestigationSystem TrendService CitySystem ZonesSystem
            EconomyBalanceService FilmAnalysisSystem VideoBoosterSystem ThematicSystem DialogService ResourceTokenWidgetsService
            VideoProfitsService
            """);
    }

    [Fact]
    public void Saving_ends_before_the_features_are_disposed_in_their_order_and_the_city_goes_last()
    {
        game.Initialize();
        // Drops the calls of Initialize, so that the list begins with the save.
        calls.Clear();

        game.Dispose();

        // The save comes first because the features must still hold their state when it is
        // written. CitySystem, second to be initialized, is the last to go.
        AssertCalled("""
            KinetraSaveService ZonesSystem TimedJobsSystem CameraService StatisticsSystem CurrencyService EmployeesSystem PeopleSystem
            WagesService ThematicSystem RelationsSystem MovieWorkersSystem FilmResourcesSystem DraftSystem FilmsSystem
            InvestigationSystem TrendService FilmReleaseService ContactListService GenresSystem FilmEarningsSystem
            EconomyBalanceService BuildersSystem SelectService FilmAnalysisSystem ManagerService VideoBoosterSystem KinetraQuestSystem
            TutorialsService TutorialHelper DialogService VideoService KinetraManagerService VideoProfitsService CitySystem
            """);
        Assert.False(game.IsInitialized);
    }

    /// <summary>
    /// Entries begin with the service, followed by a dot. Only that part is compared, so the order
    /// is checked but not which method was called.
    /// </summary>
    void AssertCalled(string services) =>
        Assert.Equal(services.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries), calls.Select(call => call.Split('.')[0]));
}
