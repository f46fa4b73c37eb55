/*
 * Checks what a finished film is worth and what its release sets off: quality, notation, tickets,
 * money, idea points, fame, statistics and the list of blockbusters. Most tests plan or finish a
 * film through the studio, set the stats of its crew to fixed values, take its earnings and hand
 * them to the release service. Money and ideas are paid with a delay, so the game has to play on
 * for some seconds before the purse is read. The tests of ticket factors and of blockbusters build
 * the earnings system by hand with substitutes, to isolate its arithmetic.
 */
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.VideoProfits;
using static Orvanta.Game.Tests.Films.StudioPremieres;

namespace Orvanta.Game.Tests.Films;

/// <summary>A western action clip: its objective is 3,200 and its market 1,400; photography suits both genre and theme twofold.</summary>
public sealed class FilmReleaseTests : IDisposable
{
    readonly OpenedStudio studio = new();

    /// <summary>
    /// Fetched from the running game on each access, as are purse and reputation, because some
    /// tests reopen the studio between two readings.
    /// </summary>
    IFilmReleaseService Release => studio.Game.Get<IFilmReleaseService>();

    ICurrencyService Purse => studio.Game.Get<ICurrencyService>();

    uint Reputation => studio.Game.Get<IReputationService>().Amount;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Quality_and_earnings_follow_the_worked_example()
    {
        var film = studio.PlanFilm();
        film.Director!.Stats.SetStats(
        [
            Skill(203), Fame(30), Talent(eGenreStat.ACTION, 16),
            Perk(eDirectorPerkStat.CHARISMA, 25), Perk(eDirectorPerkStat.INNOVATIVE, 100),
        ]);
        film.Actors.Single().Stats.SetStats([Skill(301), Fame(45), Perk(eActorPerkStat.SOLIST, 4), Perk(eActorPerkStat.MAINROLE, 16)]);

        // The parts add up to 200 + 750 + 1200 = 2150. Of the objective of 3200 that is 67
        // percent, which rounds down to a notation of 6. The caps are 20, 30 and 50 percent of the
        // objective, and the market is split 80 to 20. A notation of 6 fills six tenths of 1120,
        // or 672 tickets; fame adds 75, and 747 tickets at 8 bring 5976.
        Assert.Equal(
            new FilmEarningsData
            {
                film = film,
                studioQuality = 100 + 100,
                movieWorkersQuality = 365 + 385, // 203 x 1.80 and 301 x (1 + 0.08 + 0.10 + 0.10)
                focusQuality = 3 * 100 * (2 + 2),
                filmQuality = 2150,
                criticsNotation = 6,
                qualityObjective = 3200,
                maxStudioQuality = 640,
                maxMovieWorkersQuality = 960,
                maxFocusQuality = 1600,
                marketSizeObjective = 1400,
                maxTicketsFromStudioQuality = 1120,
                maxTicketsFromHype = 280,
                ticketsFromStudioQuality = 672,
                ticketsFromHype = 30 + 45,
                ticketsSold = 747,
                ticketPrice = 8,
                incomeFactor = 1,
                instantEarnings = 5976,
                longTermEarnings = 10,
                ideaPointsEarnings = 7, // The root of 3, times 1 + 1 + 2
            },
            studio.EarningsOf(film));
    }

    [Fact]
    public void Each_actor_counts_with_the_perks_of_their_place_and_every_part_has_its_cap()
    {
        StatModel[] allRounder =
        [
            Skill(101), Perk(eActorPerkStat.SOLIST, 400), Perk(eActorPerkStat.SOCIABLE, 4), Perk(eActorPerkStat.MAINROLE, 4),
            Perk(eActorPerkStat.VILLAIN, 16), Perk(eActorPerkStat.AUXILIARY, 64),
        ];
        var film = studio.PlanFilm();
        film.Director!.Stats.SetStats([]);
        film.Actors.Single().Stats.SetStats(allRounder);
        for (var more = 0; more < 3; more++)
            studio.AddActor(film, allRounder);
        // The place decides which perk counts: 101 x 1.08 as main role, x 1.13 as villain, x 1.23
        // as auxiliary, and x 1.03 in fourth place, where none of these applies. The large SOLIST
        // perk has no effect in company, and the director without stats adds nothing.
        Assert.Equal(109 + 114 + 124 + 104, Release.GetMovieWorkersQualityValue(film));

        film.SetGenre(eGenreStat.UNKNOWN);
        // An unknown genre contributes nothing, so only the twofold fit of the theme remains.
        Assert.Equal(3 * 100 * 2, Release.GetFocusPointsQualityValue(film));

        film.SetGenre(eGenreStat.ACTION);
        film.SetSubThematic(eThematicType.SPY);
        // The values are far beyond need, so that workers and hype reach their caps; the second
        // theme does the same for the focus.
        film.Director.Stats.SetStats([Skill(5000), Fame(5000)]);
        var earnings = studio.EarningsOf(film);
        Assert.Equal((1600, 960, 280), (earnings.focusQuality, earnings.movieWorkersQuality, earnings.ticketsFromHype));

        // Here film is a pair of quality and objective. The tenths are rounded down, so 999 of
        // 1000 is a 9, and an objective of 0 gives 0 instead of a division by zero.
        Assert.Equal([10, 9, 6, 7, 0], new[] { (1000, 1000), (999, 1000), (69, 100), (70, 100), (5, 0) }
            .Select(film => Release.GetCriticsNotation(film.Item1, film.Item2)));
        // 30 and 50 percent of 1005 are 301.5 and 502.5; both lose their fraction.
        Assert.Equal((301, 502), (Release.GetMaxMovieWorkersQualityValue(1005), Release.GetMaxFocusPointsQualityValue(1005)));
    }

    [Fact]
    public void The_settings_let_a_film_reach_ten_and_leave_a_clip_room_for_dearer_tickets()
    {
        for (var objective = 100; objective <= 100_000; objective += 100)
        {
            // A film that fills all three caps must reach the whole objective. If the shares
            // summed to slightly less, rounding down would make the best notation a 9.
            var best = Release.GetMaxStudioQualityValue(objective) + Release.GetMaxMovieWorkersQualityValue(objective)
                + Release.GetMaxFocusPointsQualityValue(objective);
            Assert.Equal(10, Release.GetCriticsNotation(best, objective));
        }

        Assert.True(studio.Game.Get<IFilmEarningsSystem>().GetTicketPrice() < studio.PlanFilm().Length.Model.StaticModel!.maxTicketPrice);
    }

    [Fact]
    public void Fame_goes_by_the_notation_that_was_shown_and_great_acting_counts_from_seven()
    {
        foreach (var (notation, gain) in new[] { (0, 0u), (6, 4u), (7, 7u), (12, 18u) })
        {
            var film = studio.FinishFilm();
            film.Actors.Single().Stats.SetStats([Perk(eActorPerkStat.INTERPRET, 2500)]);
            // Read after the film is finished, so that the difference holds only what the release
            // brings.
            var before = Reputation;

            // The copy carries a notation of its own, whatever the film's real quality. Even 12,
            // beyond the scale of ten, has to be accepted.
            Release.ReleaseFilm(studio.EarningsOf(film) with { criticsNotation = notation });

            Assert.Equal(gain, Reputation - before);
        }
    }

    /// <summary>So that taking time over a film is worth more than going for the next length at once.</summary>
    [Fact]
    public void A_good_film_brings_more_fame_than_a_poor_one_of_the_next_length()
    {
        var city = studio.Game.Get<KinetraGameStaticModel>().cities["CITY_01"];
        int[][] lengths =
            [city.baseReputationClip, city.baseReputationShort, city.baseReputationRegular, city.baseReputationLong, city.baseReputationAAA];
        // The tables start at notation 1, hence the - 1: a 7 is compared with a 4 of the next
        // length. Zipping the list with itself shifted by one turns five lengths into four pairs.
        Assert.All(lengths.Zip(lengths.Skip(1)), pair => Assert.True(pair.First[7 - 1] > pair.Second[4 - 1]));
    }

    [Fact]
    public void A_release_frees_set_and_crew_and_counts_its_genre_its_theme_and_its_people()
    {
        var film = studio.PlanFilm();
        studio.AddActor(film, Skill(1));
        film.AddHype(70);
        var earnings = studio.ReleaseFilm(film);
        // The film has been released once already; the counts of 1 below show that a second
        // release adds nothing.
        Release.ReleaseFilm(earnings);

        Assert.False(Release.IsAnyFilmReadyForRelease());
        Assert.Equal(FilmModel.NoFilm, studio.FilmSet.Model.CurrentFilmID);
        Assert.DoesNotContain(film.Crew, worker => worker.MovieWorkerModel.IsWorkingOnFilm);
        Assert.All(
            new Dictionary<string, int>
            {
                ["TOTAL_GENERAL_FILMS_COUNT"] = 1, ["TOTAL_ACTION_FILMS_COUNT"] = 1, ["TOTAL_WESTERN_FILMS_COUNT"] = 1,
                ["FILM_RELEASE_NOTE_AMOUNT"] = earnings.criticsNotation,
                ["FILM_DEPARTAMENT_AMOUNT"] = 1, ["FILM_HYPE_GENERATED_AMOUNT"] = 70,
                ["FILM_CONTACT_LIST_1_CHARACTERS_AMOUNT"] = 1, ["FILM_CONTACT_LIST_2_CHARACTERS_AMOUNT"] = 1,
                ["FILM_CONTACT_LIST_3_CHARACTERS_AMOUNT"] = 0,
                ["FILM_1_ACTORS_COUNT"] = 0, ["FILM_2_ACTORS_COUNT"] = 1, ["FILM_3_ACTORS_COUNT"] = 0,
                ["FILM_EARNINGS_INSTANT_AMOUNT"] = earnings.instantEarnings, ["FILM_EARNINGS_LONG_TERM_AMOUNT"] = earnings.longTermEarnings,
            },
            statistic => Assert.Equal(statistic.Value, studio.Game.Get<IStatisticsSystem>().GetInt(statistic.Key)));
    }

    [Theory]
    [InlineData("killed", 0)]
    [InlineData("killed", 3)]
    [InlineData("closed", .5f)]
    [InlineData("closed", 1.5f)]
    [InlineData("minimized", .5f)]
    public void However_the_game_ends_during_the_payments_they_are_there_afterwards_once(string end, float seconds)
    {
        var film = studio.FinishFilm();
        var before = Purse.MoneyAmount;
        // The sum is so large that a missing or doubled payment falls outside the range below,
        // while the small long-term income stays within its margin of 2000.
        var earnings = studio.EarningsOf(film) with { instantEarnings = 1_000_000, longTermEarnings = 1 };
        Release.ReleaseFilm(earnings);
        // Taken right after the release: fame is granted at once and must not be granted again on
        // loading.
        var fame = Reputation;
        // The moments differ on purpose: at 1.5 seconds the money has arrived and the ideas are
        // still due, and after 3 both are there.
        studio.Game.Play(seconds);

        if (end == "minimized")
        {
            studio.Minimize(TimeSpan.FromSeconds(70));
        }
        else
        {
            (end == "killed" ? studio.Kill : (Action)studio.Close)();
            studio.Reopen();
            // The second restart catches a payment that was made up for on loading but not saved
            // as done, which would then come twice.
            studio.Kill();
            studio.Reopen();
        }

        studio.Game.Play(3);
        Assert.InRange(Purse.MoneyAmount - before, 1_000_000, 1_002_000);
        Assert.Equal((earnings.ideaPointsEarnings, fame), (Purse.IdeaPointsAmount, Reputation));
        Assert.Empty(studio.Films.FilmsInProduction);
        Assert.Equal([new(StudioFilms.Title, 1)], studio.Game.Get<IFilmEarningsSystem>().Blockbusters);
        Assert.Single(studio.Game.Get<IFilmAnalysisSystem>().LastMovies);
    }

    [Fact]
    public void Money_comes_a_second_before_the_ideas_and_a_second_release_cancels_neither()
    {
        var (payments, before) = (studio.Game.Get<ReleasePayments>(), Purse.MoneyAmount);

        payments.Pay(money: 5000, ideaPoints: 3);
        studio.Game.Play(1.5f);
        Assert.Equal((5000, 0), (Purse.MoneyAmount - before, Purse.IdeaPointsAmount));

        // Both payments begin while the first still owes its 3 ideas. The sums 5000 + 600 + 70 and
        // 3 + 4 + 5 show by their digits which one was lost.
        payments.Pay(money: 600, ideaPoints: 4);
        payments.Pay(money: 70, ideaPoints: 5);
        studio.Game.Play(3);
        Assert.Equal((5670, 12), (Purse.MoneyAmount - before, Purse.IdeaPointsAmount));
    }

    [Fact]
    public void A_length_caps_the_ticket_price_videos_raise_only_the_takings_and_managers_what_comes_later_too()
    {
        var (bonuses, videos) = (Substitute.For<IBonusService>(), Substitute.For<IVideoProfitsService>());
        var managers = Substitute.For<IKinetraManagerMultipliersService>();
        bonuses.GetRawTicketPriceBonus().Returns(10);
        bonuses.GetLongTermCashBonus().Returns(1);
        videos.IncomeFactor.Returns(1.5f);
        managers.GetTotalProfitsMultiplier().Returns(2);
        managers.GetTotalLongTermProfitsMultiplier().Returns(2);
        // Built by hand, so that only the factors set above apply; members of the substitutes
        // without a set value return 0.
        var system = new FilmEarningsSystem(Substitute.For<IFilmReleaseDataProviderService>(), new(), bonuses, managers, videos);
        var film = studio.PlanFilm();
        film.Director!.Stats.SetStats([Fame(100)]);
        film.Actors.Single().Stats.SetStats([]);

        var earnings = system.GetFilmEarningsData(film);

        // The price alone would be 60, but the length of the film holds it at 12.
        Assert.Equal((60, 12), (system.GetTicketPrice(), earnings.ticketPrice));
        // The factor is 1.5 from the videos times 2 from the managers, and 100 tickets at 12 times
        // 3 make 3600.
        Assert.Equal((3, 3600, 48), (earnings.incomeFactor, earnings.instantEarnings, earnings.longTermEarnings));
    }
}

/// <summary>
/// Fills the list from saved entries and then offers one newcomer. The names of the saved films are
/// their places, so the expected text shows who stayed where.
/// </summary>
public sealed class BlockbusterTests
{
    [Theory]
    [InlineData(new[] { 5 }, 1, "0 new")]
    [InlineData(new[] { 3, 5 }, 4, "new 1")]
    [InlineData(new[] { 5, 3 }, 3, "0 1")]
    [InlineData(new[] { 3, 3 }, 4, "new 1")]
    [InlineData(new[] { 5, 3, 9 }, 4, "0 new 2")]
    public void A_stronger_film_takes_the_place_of_the_first_weakest(int[] saved, int newcomer, string expected)
    {
        var bonuses = Substitute.For<IBonusService>();
        // With this bonus there are two places: a newcomer joins one saved film, but has to
        // displace one of two.
        bonuses.GetBlockBustersCapacityBonus().Returns(1);
        // Loading and processing do without the services given as null; only the capacity bonus is
        // needed.
        var system = new FilmEarningsSystem(null!, new(), bonuses, null!, null!);
        system.Load(saved.Select((cash, place) => new LongTermEarningPersistentModel { name = $"{place}", cash = cash }));

        // The newcomer must be strictly stronger than the weakest: 3 against 3 changes nothing. It
        // takes over that film's place, the first one on a tie, and a saved list of three is not
        // cut down to two.
        system.ProcessLongTermEarnings("new", newcomer);

        Assert.Equal(expected, string.Join(' ', system.Blockbusters.Select(film => film.name)));
    }
}
