/*
 * Checks what happens to films, buildings and the clock while the player is away. Each test opens
 * a studio, brings it into a known state and then calls a simulator or the away service directly,
 * or reopens the game after some time. Record sets up the films whose remaining photography the
 * sharing test counts down.
 */
using Autofac;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Times;

namespace Orvanta.Game.Tests.Zones;

public sealed class AwaySimulationTests
{
    const eFilmResourceType Photo = eFilmResourceType.PHOTO;

    /// <summary>
    /// Units of time are split between the films: 10 and 20 left with 8 give each film 4, so 6 and
    /// 16 remain; 10 and 3 with 6 give 3 each. What is too much stops at 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10 }, 4, new[] { 6 })]
    [InlineData(new[] { 10 }, 50, new[] { 0 })]
    [InlineData(new[] { 10, 20 }, 8, new[] { 6, 16 })]
    [InlineData(new[] { 10, 3 }, 6, new[] { 7, 0 })]
    [InlineData(new[] { 3, 100 }, 40, new[] { 0, 69 })]
    [InlineData(new[] { 3, 5, 9 }, 500, new[] { 0, 0, 0 })]
    public void Films_share_a_department_and_none_goes_back(int[] unitsLeft, int unitsOfTime, int[] expectedLeft)
    {
        using var studio = new OpenedStudio();
        var films = unitsLeft.Select(left => Record(studio, left)).ToList();
        var unitTime = studio.Game.Get<IFilmResourcesSystem>().GetProductionTimeForAmount(Photo, 1);

        studio.Game.Get<FilmRecordingSimulator>().Simulate((int)MathF.Round(unitsOfTime * unitTime));

        Assert.Equal(expectedLeft, films.Select(film => film.Resources.FilmResources[Photo].Model.LeftToProduce));
        Assert.Equal(expectedLeft.Select(left => left == 0), films.Select(film => film.HasFinishedProduction));
    }

    [Fact]
    public void A_department_without_a_workplace_produces_nothing_but_the_set_is_ready()
    {
        using var studio = new OpenedStudio();
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET);
        // At level 0 the generators make nothing; the hour still finishes the set, so the state
        // moves on with progress 0.
        foreach (var workplace in film.Resources.GetGeneratorsForType(Photo))
            workplace.model.level = 0;

        studio.Game.Get<FilmRecordingSimulator>().Simulate(3600);

        Assert.Equal((eFilmState.RECORDING, 0), (film.model.state, film.ProductionProgress));
    }

    [Fact]
    public void Whole_days_leave_the_citys_clock_as_it_is()
    {
        using var studio = new OpenedStudio();
        var (clock, away) = (studio.Game.Get<ITimeService>(), studio.Game.Get<IAwayService>());
        // Clock time runs 100 to the hour and 2400 to the day, so 3000 is thirty hours. First
        // throws if no number of seconds hits it exactly.
        var thirtyHours = Enumerable.Range(1, 100_000).First(seconds => clock.ConvertFromRealDurationToUnifiedDuration(seconds) == 3000);
        var before = clock.GameTime;

        Assert.Equal(3000, away.SimulateGame(thirtyHours).GameTimeElapsed);
        // 3000 is one day and 600, and only the 600 shows in the time of day.
        Assert.Equal((before + 600) % 2400, clock.GameTime % 2400);
    }

    [Fact]
    public void Builders_go_on_while_the_player_is_away_even_without_paydays()
    {
        // A tick time of 0 means no paydays; the hour away must finish the build all the same.
        using var studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(new WagesSettings { wagesTickTime = 0 }));
        studio.Zone("F01_R_SCRIPT").Build.LevelUp();

        studio.Reopen(after: TimeSpan.FromHours(1));

        Assert.Equal(1, studio.Zone("F01_R_SCRIPT").Level);
    }

    /// <summary>A film that has 5 units of photography, and so many to go.</summary>
    static FilmController Record(OpenedStudio studio, int unitsLeft)
    {
        var film = studio.PlanFilm();
        studio.Films.StartFilmProduction(film);
        // Set by hand, so that recording starts without a set being built first.
        film.SetState(eFilmState.RECORDING);
        var photography = film.Resources.FilmResources[Photo].Model;
        photography.SetGoalAmount(5 + unitsLeft);
        photography.SetCurrentAmount(5);
        return film;
    }
}
