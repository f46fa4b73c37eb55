/*
 * Checks when trends are drawn anew and what a saved game may do to trends and genres. Both tests
 * drive the real service over substitutes, through Initialize first and Load after it. Time is the
 * stubbed RealTime, so the test moves the clock as it likes.
 */
using NSubstitute;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Trends;
using Orvanta.Times;

namespace Orvanta.Game.Tests.Films;

public sealed class TrendAndGenreTests
{
    [Fact]
    public void Trends_change_once_when_their_time_has_come_however_late_and_soon_after_the_clock_is_set_back()
    {
        var (time, themes) = (Substitute.For<ITimeService>(), Substitute.For<IThematicSystem>());
        // The controller may be null because the service gets by with the key.
        themes.Thematics.Returns(new Dictionary<eThematicType, ThematicController> { [eThematicType.SPY] = null! });
        time.RealTime.Returns(1000);
        var settings = new TrendsSettings { trendsChangeTime = 60, minTrendValue = 2, maxTrendValue = 3 };
        var trends = new TrendService(time, themes, settings, new Random(1));
        trends.Initialize();
        trends.Load(new TrendServicePersistentModel { lastTrendChangeTimestamp = 5 });
        // A save without trends does not bring its date along: the last change is 1000, not 5.
        Assert.Equal(1000, trends.LastTrendChangeTimestamp);
        trends.Load(new() { trends = [new() { thematicType = (int)eThematicType.HELL, value = 9 }], lastTrendChangeTimestamp = 5 });

        // The sequence is lazy, so the clock moves as the assertion walks it. The wait of 60 runs
        // from the load at 1000, hence no change at 1059. At 9000 one change is made, however many
        // were missed, and the next comes at 9060. Set back to 100, the clock brings a change at
        // 160.
        Assert.Equal([5, 9000, 9000, 9060, 9060, 160], new[] { 1059, 9000, 9059, 9060, 100, 160 }.Select(LastChangeAt));
        // SPY stays though the save lacks it, and HELL though the theme system does not list it;
        // its saved 9 is redrawn within 2 to 3.
        Assert.Equal([eThematicType.SPY, eThematicType.HELL], trends.Trends.Keys);
        Assert.All(trends.Trends.Values, value => Assert.InRange(value, 2, 3));

        int LastChangeAt(int now)
        {
            time.RealTime.Returns(now);
            // No time passes in the tick itself, so RealTime alone decides.
            trends.Tick(0);
            return trends.LastTrendChangeTimestamp;
        }
    }

    [Fact]
    public void A_save_only_ever_unlocks_genres()
    {
        var designs = Substitute.For<IGenresStaticModelsService>();
        designs.Genres.Returns(new[] { "ACTION", "DRAMA", "HORROR" }
            .ToDictionary(id => id, id => new GenreStaticModel { id = id, unlockedByDefault = id == "ACTION" }));
        var genres = new GenreSystem(designs, model => new GenreController(model));
        genres.Initialize();

        // COMEDY has no design here, and a null save follows; both must pass without effect.
        genres.UnlockGenre(eGenreStat.COMEDY);
        genres.Load(null);
        genres.Load(new()
        {
            genres = new() { ["ACTION"] = new(), ["DRAMA"] = new(), ["HORROR"] = new() { level = 1 }, ["OPERA"] = new() { level = 1 } },
        });

        // ACTION stays unlocked though its saved entry has no level, HORROR is unlocked by level
        // 1, and OPERA, which has no design, adds no genre.
        Assert.Equal([true, false, true], genres.Genres.Values.Select(genre => genre.IsUnlocked));
    }
}
