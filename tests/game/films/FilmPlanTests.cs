/*
 * Plans films in a studio opened for the test and compares their points, units, costs, hype,
 * objectives and casting with fixed numbers. xUnit creates the class anew for each test, so
 * neither the studio nor the substituted bonus service carries anything over. The substitute
 * answers 0 until a test sets a return value, which leaves the base figures of the game's data.
 * Bonuses and length have to be set before points are invested, because they decide how many
 * points there are and another length clears them.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using static Orvanta.Kinetra.Modules.FilmResources.eFilmResourceType;

namespace Orvanta.Game.Tests.Films;

/// <summary>The figures of a film that is being planned, against numbers worked out by hand from the game's data.</summary>
public sealed class FilmPlanTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so this instance exists when the builder
    /// registers it for the studio's container.
    /// </summary>
    readonly IFilmsBonusService bonuses = Substitute.For<IFilmsBonusService>();
    readonly OpenedStudio studio;

    public FilmPlanTests() => studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(bonuses));

    ThematicController Western => studio.Game.Get<IThematicSystem>().Thematics[eThematicType.WESTERN];

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Departments_that_work_together_each_take_on_a_share_of_the_others()
    {
        studio.Erect("F01_R_SOUND", "F01_R_SOUND_BOOTH_01");
        var film = studio.PlanFilm((PHOTO, 2), (FX, 1));
        // A clip makes 2 units of each point. The point for FX is not spent: only PHOTO and SOUND
        // are listed, and one of the three points is still free for the next step.
        Assert.Equal([(PHOTO, 4), (SOUND, 0)], Goals());

        film.InvestPointsInFilmResource(SOUND, 1);
        // Each department adds the other's own units to its own: 4 + 2 and 2 + 4. Both work at the
        // same time, so 6 units at 5 seconds take 30 seconds and not 60.
        Assert.Equal([(PHOTO, 4 + 2), (SOUND, 2 + 4)], Goals());
        Assert.Equal((0, 30, 6 * 30 + 6 * 40), (film.RemainingFocusPoints, film.RemainingRecordingTime, ResourcesCost()));

        // Taking 3 points from a department that has 2 stops at 0, and asking for 7 gets no more
        // than the 3 there are. PHOTO, without points of its own, receives no share of SOUND.
        film.InvestPointsInFilmResource(PHOTO, -3);
        film.InvestPointsInFilmResource(SOUND, 7);
        Assert.Equal([(PHOTO, 0), (SOUND, 6)], Goals());

        film.SpreadFocusPoints();
        Assert.Equal([(PHOTO, 2 + 2), (SOUND, 2 + 2)], Goals());
        Assert.Equal(1, film.RemainingFocusPoints);

        int ResourcesCost() => (int)film.Resources.GetFilmResourcesProductionCost();

        IEnumerable<(eFilmResourceType, int)> Goals() =>
            film.Resources.FilmResources.Values.Select(resource => (resource.Type, resource.Model.TotalGoalProductAmount));
    }

    [Fact]
    public void The_length_caps_the_focus_points_and_another_one_gives_them_back()
    {
        Assert.Equal((eFilmLengthType.UNKNOWN, 0), (studio.Films.Create().LengthType, studio.Films.Create().MaxFocusPointsAllowed));
        bonuses.GetAdditionalFocusPointsBonus(Arg.Any<FilmController>()).Returns(2);
        var film = studio.PlanFilm((PHOTO, 5));
        // The film is a clip already, and setting the same length again keeps its points. The base
        // of 3 and the bonus of 2 make 5, the clip caps them at 4, and all 4 are spent.
        film.SetLength(eFilmLengthType.CLIP);
        Assert.Equal((5, 4, 0), (film.GetBaseMaxFocusPoints(), film.MaxFocusPointsAllowed, film.RemainingFocusPoints));

        film.SetLength(eFilmLengthType.SHORT);
        Assert.Equal((5, 5, 0f), (film.MaxFocusPointsAllowed, film.RemainingFocusPoints, film.ProductionTime));
    }

    [Fact]
    public void A_film_costs_its_budget_its_units_and_each_begun_minute_of_its_crew()
    {
        var film = studio.PlanFilm();
        film.Director!.Stats.SetStats([]);
        film.Director.MovieWorkerModel.SetHiringCost(70);
        film.Actors.Single().actorModel.SetHiringCost(50);
        // The 6 units take 30 seconds, which are charged as a full minute of 70 and 50. The
        // emptied stats keep the director's perks out of the sum.
        Assert.Equal(200 + 6 * 30 + 70 + 50, film.GetTotalProductionCost());

        bonuses.GetFilmProductionCostRawBonus(film.Local).Returns(100);
        film.Director.Stats.SetStats([new DirectorStatModel(eStatType.DIRECTOR, eDirectorPerkStat.ECONOMICAL, 1_000_000)]);
        // Even a perk of a million adds only 50, so its effect is bounded. The discount as a whole
        // can exceed the cost, and then the total stops at 0.
        Assert.Equal(100 + 50, film.GetTotalProductionDiscountUnbounded());

        bonuses.GetFilmProductionCostRawBonus(film.Local).Returns(10_000);
        Assert.Equal(0, film.GetTotalProductionCost());
    }

    /// <summary>Six points call for 18 units, which take 90 seconds: three steps of five units, and one whole minute.</summary>
    [Fact]
    public void Hype_comes_from_units_themes_minutes_and_the_studio()
    {
        // Each source has its own power of ten, so a wrong sum shows which one failed: 3 x 1 for
        // steps of units, 2 x 10 for two themes, 100 for the minute, then 1000 and 10,000.
        bonuses.GetAdditionalFocusPointsBonus(Arg.Any<FilmController>()).Returns(3);
        bonuses.GetFilmResourceAmountsHypeRawBonus(studio.Zone("F01_R_PHOTO_BOOTH_01")).Returns(1);
        bonuses.GetThematicsLevelHypeRawBonus().Returns(10);
        bonuses.GetFilmDurationHypeRawBonus(studio.FilmSet).Returns(100);
        bonuses.GetLocalBaseHypeRawBonus(studio.FilmSet).Returns(1000);
        bonuses.GetGlobalBaseHypeRawBonus().Returns(10_000);
        studio.Game.Get<IThematicSystem>().UnlockThematic(eThematicType.GHOST);
        var film = studio.PlanFilm();
        film.SetLength(eFilmLengthType.SHORT);
        film.InvestPointsInFilmResource(PHOTO, 6);
        film.SetSubThematic(eThematicType.GHOST);
        Assert.Equal(11_123, film.TotalHype);

        film.AddHype(-20_000);
        Assert.Equal(0, film.TotalHype);
    }

    [Theory]
    [InlineData(eGenreStat.ACTION, 3200, 1400)]
    [InlineData(eGenreStat.ROMANCE, 3700, 1000)]
    public void Objectives_follow_how_the_genre_suits_the_theme_in_hundreds(eGenreStat genre, int quality, int market)
    {
        var film = studio.PlanFilm();
        film.SetGenre(genre);
        Assert.Equal((quality, market), (film.GetQualityObjective(), film.GetMarketSizeObjective()));
    }

    [Fact]
    public void Casting_keeps_the_filled_roles_first_and_casting_again_dismisses()
    {
        var (ann, bob) = (MeetActor(), MeetActor());
        var film = studio.Films.Create();
        film.SetActor(ann, 0);
        // Without a main theme the film has no roles, so the actor is not taken.
        Assert.Empty(film.model.actors);

        Western.LevelUp();
        Western.LevelUp();
        film.SetMainThematic(eThematicType.WESTERN);
        // The theme, raised twice, offers three roles. Bob is asked for at place 2 but moves up to
        // 1, as gaps stay at the end.
        film.SetActor(ann, 0);
        film.SetActor(bob, 2);
        Assert.Equal([ann, bob, null], film.model.actors);
        Assert.Equal(2, bob.actorModel.Role);

        // Naming an actor who is already cast dismisses them, whatever the place: Ann leaves
        // although place 1 is Bob's.
        film.SetActor(ann, 1);
        Assert.Equal([bob, null, null], film.model.actors);
        Assert.Equal((false, true), (ann.actorModel.IsPreselected, bob.actorModel.IsPreselected));

        // Ann comes back behind Bob, and the theme with a single role then drops her.
        film.SetActor(ann, 1);
        film.SetMainThematic(eThematicType.GHOST);
        Assert.Equal([bob], film.model.actors);
    }

    [Fact]
    public void No_film_starts_without_a_director_an_actor_and_a_set()
    {
        // Choosing the same director or actor a second time takes them off the film again.
        Action<FilmController>[] omissions =
            [film => film.SetDirector(film.Director), film => film.SetActor(film.Actors.Single(), 0), film => film.SetLocal(null)];
        foreach (var omit in omissions)
        {
            var film = studio.PlanFilm();
            omit(film);
            studio.Films.StartFilmProduction(film);
        }
        Assert.Empty(studio.Films.FilmsInProduction);
        Assert.True(studio.Films.CanStartNewFilmProduction());
    }

    [Fact]
    public void Every_title_that_can_be_drawn_is_written()
    {
        var film = studio.Films.Create();
        // The set is filled at once, so both checks see the same 1000 draws.
        var titles = Enumerable.Range(0, 1000).Select(_ =>
        {
            film.GenerateRandomName();
            return film.Name;
        }).ToHashSet();
        Assert.InRange(titles.Count, 700, 1000);
        Assert.DoesNotContain(titles, title => title.Contains("NAME_", StringComparison.Ordinal));
    }

    ActorController MeetActor() => (ActorController)studio.Game.Get<IMovieWorkersSystem>()
        .GenerateRandomMovieWorker(eRarityStat.BEGINNER, eKinetraPeopleType.ACTOR, GuaranteedStatsSettings.Default)!;
}
