/*
 * Runs films through building, recording and completion in simulated time, and checks the crew,
 * desks, scenery, signs and flying tokens on the way. Each test opens its own studio, lets it
 * shoot a film up to a given state and then plays on for some seconds or until a condition holds.
 * The usual clip has 3 focus points, which make 6 units of PHOTO at 5 seconds each, and most time
 * limits build on those 30 seconds. Tests that reopen the studio fetch film and zones again
 * afterwards, since the earlier objects belong to the game that was closed.
 */
using Orvanta.Cameras;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using static Orvanta.Kinetra.Modules.FilmResources.eFilmResourceType;

namespace Orvanta.Game.Tests.Films;

/// <summary>What happens on the lot between the start of a film and its last unit.</summary>
public sealed class FilmProductionTests : IDisposable
{
    readonly OpenedStudio studio = new();

    /// <summary>
    /// Looked up on each access and not stored, so that after a reopening it comes from the game
    /// that is running then.
    /// </summary>
    KinetraZoneController PhotoDesk => studio.Zone("F01_R_PHOTO_BOOTH_01");

    IEnumerable<string> Scenery => studio.FilmSet.LocalView!.ThematicSetParent.Children.Select(child => child.Name);

    ThematicController Western => studio.Game.Get<IThematicSystem>().Thematics[eThematicType.WESTERN];

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_crew_arrives_the_set_is_built_and_the_department_delivers_unit_by_unit()
    {
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET);
        Assert.Equal([true, false], film.Crew.Select(worker => worker.IsSpawnedInWorld));
        // While the set is being built a neutral building scenery stands there; the scenery of the
        // theme replaces it when recording begins.
        Assert.Equal(["unknown_lvl_00_building"], Scenery);
        Assert.Equal((film.ID, eThematicState.FILMING), (studio.FilmSet.Model.CurrentFilmID, Western.State));
        Assert.False(studio.Films.CanStartNewFilmProduction());
        studio.Game.Play(1);
        Assert.Equal([true, true], film.Crew.Select(worker => worker.IsSpawnedInWorld));
        Assert.False(PhotoDesk.Usage.IsUsing);

        studio.PlayUntil(() => film.IsRecording, patience: 10);
        Assert.Equal(["western_lvl_01"], Scenery);
        var countdown = new List<int>();
        // The condition doubles as a probe: it notes the countdown and checks the desk each time
        // it is evaluated. The desk may rest before the film is finished only once the progress is
        // 1.
        studio.PlayUntil(() =>
        {
            countdown.Add(film.RemainingRecordingTime);
            Assert.True(PhotoDesk.Usage.IsUsing || film.ProductionProgress == 1);
            return film.HasFinishedProduction;
        }, patience: 32);

        // Distinct keeps the order of first appearance, so this proves that 30 down to 0 are all
        // shown. It would miss a value that returns later, which the comparison with the sorted
        // list catches.
        Assert.Equal(Enumerable.Range(0, 31).Reverse(), countdown.Distinct());
        Assert.Equal(countdown.OrderDescending(), countdown);
        Assert.Equal(6, studio.Game.Get<IStatisticsSystem>().GetInt("FILM_RESOURCES_PHOTO_AMOUNT"));
        Assert.False(PhotoDesk.Usage.IsUsing);
        Assert.Empty(Shown<FilmInProcessWidget>());
        Assert.Equal(film.ID, Assert.Single(Shown<LocalReadyWidget>()).FilmID);
    }

    [Fact]
    public void A_second_desk_halves_the_time()
    {
        studio.Erect("F01_R_PHOTO_BOOTH_02");
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        // Two desks share the 6 units, 3 each at 5 seconds.
        Assert.Equal(15, film.RemainingRecordingTime);
        studio.PlayUntil(() => film.HasFinishedProduction, patience: 16);
    }

    [Fact]
    public void Each_unit_flies_to_the_set_in_an_arc_and_the_last_one_shrinks_away()
    {
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        studio.PlayUntil(() => Shown<ResourceTokenWidget>().Count > 0);
        var token = Assert.Single(Shown<ResourceTokenWidget>());
        var way = new List<(float Height, float Size)>();
        studio.PlayUntil(() =>
        {
            // The sample is taken before the token reports that it is done, so the last one
            // includes the landing.
            way.Add((token.Transform.Position.Y, token.Transform.LocalScale.X));
            return token.Done;
        }, patience: 4);
        // Height and size peak in the same sample: the token is largest at the top of its arc.
        Assert.Equal(way.MaxBy(point => point.Height), way.MaxBy(point => point.Size));
        Assert.InRange(way.Max(point => point.Height), 6, 20);
        Assert.Contains(token.Transform.Position, studio.FilmSet.ResourceTokenSpawnPositions.Select(place => place.Position));

        studio.PlayUntil(() => film.HasFinishedProduction);
        // The last token outlives the film. After .6 seconds it is shrinking, and 1.2 seconds
        // later it has to be gone.
        studio.Game.Play(.6f);
        Assert.Equal(ResourceTokenState.DISAPPEARING, Assert.Single(Shown<ResourceTokenWidget>()).State);
        studio.Game.Play(1.2f);
        Assert.Empty(Shown<ResourceTokenWidget>());
    }

    [Fact]
    public void No_more_tokens_fly_than_the_settings_allow()
    {
        var tokens = studio.Game.Get<IResourceTokenWidgetsService>();
        // No game time passes between the 20 attempts, so nothing lands meanwhile: 16 succeed and
        // 4 are refused. Five seconds later there is room again.
        Assert.Equal(16, Enumerable.Range(0, 20).Count(_ => Throw()));
        studio.Game.Play(5);
        Assert.True(Throw());

        bool Throw() => tokens.TrySpawn(studio.FilmSet, (ResourceGeneratorZoneController)PhotoDesk, PHOTO);
    }

    [Fact]
    public void A_film_that_is_finished_while_its_set_is_built_stays_finished()
    {
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET);
        film.FinishFilm();
        // The second call must change nothing; if it delivered the units again, the statistic
        // would be 12 and not 6.
        film.FinishFilm();
        // Long enough for the building to end, which must not send the finished film back to
        // recording.
        studio.Game.Play(12);
        Assert.Equal((eFilmState.RELEASE_READY, 1f, 0), (film.model.state, film.ProductionProgress, film.RemainingRecordingTime));
        Assert.Equal(6, studio.Game.Get<IStatisticsSystem>().GetInt("FILM_RESOURCES_PHOTO_AMOUNT"));
        Assert.Equal(["western_lvl_01"], Scenery);
        Assert.Empty(Shown<FilmInProcessWidget>());
    }

    [Fact]
    public void Scenery_goes_even_when_its_theme_has_risen_meanwhile()
    {
        studio.ShootFilm(until: eFilmState.RECORDING);
        // The scenery was loaded for level 1. Unloading has to remove what stands there, and not
        // look for the scenery of the level the theme has now.
        Western.LevelUp();
        studio.FilmSet.ZoneThematicSet.UnloadThematicVisuals();
        Assert.Empty(Scenery);
    }

    [Fact]
    public void The_warehouse_can_call_action_for_the_film_whose_set_it_has_built()
    {
        studio.Erect("F01_WAREHOUSE_1", "F01_WAREHOUSE_BOOTH_01");
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET);
        // Cuts the listener of the set, so that the start of recording can come only from the
        // builder, who gets zone, film and event by hand below.
        studio.FilmSet.ZoneThematicSet.SetExternalListener(null);
        var builder = (WarehouseEmployeeController)Assert.Single(studio.Zone("F01_WAREHOUSE_BOOTH_01").Employees.EmployeesHired);
        builder.AssociatedZone.AssociateZone(studio.FilmSet);
        builder.AssignedFilm = film.ID;
        builder.SendEvent("RETURN_TO_PARENT");
        studio.PlayUntil(() => film.IsRecording, patience: 120);
        Assert.Equal(FilmModel.NoFilm, builder.AssignedFilm);
    }

    [Theory]
    [InlineData(eFilmState.BUILDING_SET, 0, true)]
    [InlineData(eFilmState.RECORDING, 12, false)]
    [InlineData(eFilmState.RELEASE_READY, 0, true)]
    public void A_film_is_there_again_after_the_game_was_closed_or_killed(eFilmState state, int seconds, bool isKilled)
    {
        var before = studio.ShootFilm(until: state);
        studio.Game.Play(seconds);
        // Kept as plain values, because they are compared after the game they were read from has
        // ended.
        var (cast, cost, units) = (CastOf(before), before.model.filmTotalProductionCost, UnitsOf(before));
        if (isKilled)
            studio.Kill();
        studio.Reopen();

        var film = studio.Film;
        var isReady = state == eFilmState.RELEASE_READY;
        Assert.Equal((StudioFilms.Title, eFilmLengthType.CLIP, isReady), (film.Name, film.LengthType, film.HasFinishedProduction));
        Assert.Equal((cast, cost, units), (CastOf(film), film.model.filmTotalProductionCost, UnitsOf(film)));
        // A film saved while its set was being built comes back with the set finished, so all
        // three cases expect the same scenery.
        Assert.Equal(["western_lvl_01"], Scenery);
        Assert.All(film.Crew, worker => Assert.True(worker.View is not null && worker.MovieWorkerModel.IsWorkingOnFilm));
        Assert.Equal(!isReady, film.Actors.Single().Skin.IsShowingRoleSkin);
        Assert.Equal(isReady ? (0, 1) : (1, 0), (Shown<FilmInProcessWidget>().Count, Shown<LocalReadyWidget>().Count));
        // After 12 seconds 2 of the 6 units are done, and the other 4 need at most 20 seconds; the
        // limit is 31 - 12 + 3 = 22. A film that is ready meets the condition at once.
        studio.PlayUntil(() => film.HasFinishedProduction, patience: 31 - seconds + 3);

        static string CastOf(FilmController film) => string.Join(", ", film.Crew.Select(worker => worker.CompleteName));

        static int UnitsOf(FilmController film) => film.Resources.FilmResources[PHOTO].Model.CurrentProductAmount;
    }

    [Fact]
    public void After_an_absence_the_sign_shows_what_was_shot_meanwhile()
    {
        var film = studio.PlanFilm();
        // 100 units take 500 seconds. In the 240 seconds of absence 48 of them are shot, so 52 of
        // 100 remain and the dark part of the sign covers .52.
        film.Resources.FilmResources[PHOTO].Model.SetGoalAmount(100);
        studio.ShootFilm(until: eFilmState.RECORDING, film);
        studio.Reopen(after: TimeSpan.FromMinutes(4));
        var unexposed = Assert.Single(Shown<Image>(), image => image.Fill == ImageFill.FromRight);
        Assert.Equal(.52f, unexposed.FillAmount, .02f);
    }

    [Fact]
    public void A_loaded_film_keeps_points_that_came_from_research_even_on_another_computer()
    {
        studio.Game.Get<BonusRuntimeModel>().FocusPoints.AddBonus("RESEARCH", 3);
        var film = studio.PlanFilm();
        film.SetLength(eFilmLengthType.SHORT);
        film.InvestPointsInFilmResource(PHOTO, 6);
        studio.ShootFilm(until: eFilmState.BUILDING_SET, film);
        // Without this preference the length can come only from the saved film. Of the 6 points 3
        // come from the bonus; a load that allowed only the base of 3 would end with 9 units and
        // not 18.
        studio.Game.Engine.Preferences.Delete("FILM_LENGTH");
        studio.Reopen();
        Assert.Equal((eFilmLengthType.SHORT, 6, 18),
            (studio.Film.LengthType, studio.Film.Resources.TotalPointsAssigned, studio.Film.Resources.TotalProductionAmount));
        Assert.True(studio.Film.IsRecording);
    }

    [Fact]
    public void A_saved_film_whose_set_or_crew_is_unknown_is_left_out()
    {
        var plan = studio.PlanFilm();
        // Each copy has one fault: a zone that is no film set, a director or an actor whom nobody
        // knows. The sound film comes last, so a spoilt one that broke off the loading would take
        // it along.
        FilmPersistentModel[] spoilt =
            [new(plan) { local = "F01_HEADQUARTERS" }, new(plan) { director = 999 }, new(plan) { actors = [999] }];
        // A cost of -1 is worked out anew on loading: 6 units at 30 make 180.
        var sound = new FilmPersistentModel(plan) { state = eFilmState.RECORDING, filmResourceProductionCost = -1 };
        studio.Game.Get<IFilmsSystemPersistenceService>().LoadPersistentData([.. spoilt, sound]);
        Assert.Equal(180, studio.Film.Resources.ProductionCost);
    }

    [Fact]
    public void After_a_load_the_workplace_of_the_set_rests_when_the_film_is_shot()
    {
        studio.Erect("F01_LOCAL01_BOOTH_01");
        studio.ShootFilm(until: eFilmState.RECORDING);
        studio.Reopen();
        var (film, desk) = (studio.Film, studio.Zone("F01_LOCAL01_BOOTH_01"));
        Assert.True(desk.Usage.IsUsing);
        studio.PlayUntil(() => film.HasFinishedProduction);
        studio.PlayUntil(() => !desk.Usage.IsUsing, patience: 5);
    }

    [Fact]
    public void A_set_has_parking_for_three()
    {
        var parking = studio.FilmSet.Parking;
        // The list makes the four assignments happen once; a lazy sequence would assign again at
        // each reading.
        var spots = Enumerable.Range(1, 4).Select(parking.AssignFirstFreeSpotToVehicle).ToList();
        Assert.Equal([0, 1, 2, null], spots.Select(spot => spot?.ID));
        // The 1 is the spot's ID and not the vehicle: vehicle 1 stands on spot 0, yet spot 1
        // becomes free.
        parking.FreeParkingSpot(1);
        Assert.Equal((spots[1], spots[2]), (parking.GetFirstFreeParkingSpot(), parking.GetParkingSpotForVehicle(3)));
    }

    [Fact]
    public void Four_departments_at_work_can_be_seen()
    {
        var player = new Playtester(studio);
        foreach (var department in new[] { "SOUND", "SCRIPT", "FX" })
            studio.Erect($"F01_R_{department}", $"F01_R_{department}_BOOTH_01");
        // One more point makes 4, as many as a clip allows, so that each department gets one.
        studio.Game.Get<BonusRuntimeModel>().FocusPoints.AddBonus("RESEARCH", 1);
        studio.ShootFilm(until: eFilmState.RECORDING, studio.PlanFilm((PHOTO, 1), (SOUND, 1), (SCRIPT, 1), (FX, 1)));
        studio.Game.Get<ICameraService>().CenterOnPoint(new(4, 0, -4), zoom: .45f, duration: 0);
        // Units are due every 5 seconds. At 11 the second one of each department is in the air and
        // the first has landed.
        player.Wait(11);
        Assert.Equal(4, Shown<ResourceTokenWidget>().Count);
        player.SavePicture("film-tokens");
    }

    List<T> Shown<T>() where T : Component => [.. studio.Game.Engine.Scenes.FindAll<T>()];
}
