/*
 * Checks how a theme unlocks, rises, prices itself and loads, and that a studio keeps its themes,
 * genres, trends and clues when it is reopened. All tests but the last work on one theme
 * controller built over a small hand-written design, with substitutes for its listener, statistics
 * and bonuses. xUnit constructs the class anew for every case, so neither the level nor a stubbed
 * answer carries over. The last test leaves that controller alone and goes through the services of
 * an opened studio.
 */
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Trends;

namespace Orvanta.Game.Tests.Films;

public sealed class ThematicTests
{
    readonly IThematicEventsListener listener = Substitute.For<IThematicEventsListener>();
    readonly IStatisticsSystem statistics = Substitute.For<IStatisticsSystem>();
    readonly IThematicBonusService bonuses = Substitute.For<IThematicBonusService>();
    readonly ThematicController spy;

    /// <summary>
    /// The level arrays are read by level, with index 0 for the theme before it is unlocked, so
    /// each needs maxLevel + 1 entries. The prerequisites belong to level 2: 3 for FILMS and 1 for
    /// FAME.
    /// </summary>
    public ThematicTests() => spy = new(new ThematicModel(new ThematicStaticModel
    {
        id = "SPY", maxLevel = 2, upgradeCost = [0, 100, 300], qualityBonus = [0, 10, 30], actorsCapacity = [0, 1, 3],
        prerequisitesLevels = [2], prerequisites = "[FILMS,FAME]", prerequisitesValues = "[3,1]",
        genreNames = ["DRAMA", "ACTION"], genreQualityValue = [1.1f, 1.2f], genreMarketSize = [.8f, .9f],
    }), listener, statistics, bonuses);

    [Fact]
    public void A_theme_is_unlocked_once_and_rises_no_higher_than_its_last_level()
    {
        Assert.Equal((eThematicState.LOCKED, false), (spy.State, spy.IsUnlocked));
        spy.Unlock();
        spy.Unlock();
        // The second Unlock changes nothing: the level is 1 and the capacity actorsCapacity[1] =
        // 1.
        Assert.Equal((eThematicState.UNLOCKED, 1, 1), (spy.State, spy.Level, spy.ActorsCapacity));
        spy.LevelUp();
        spy.LevelUp();
        // At the last level there is no next cost to read, so the price is 0.
        Assert.Equal((2, 3, 0), (spy.Level, spy.ActorsCapacity, spy.TotalUpgradeCost));
        // Four calls bring two notices, one for each level reached.
        listener.Received(2).OnThematicLevelUpFinished(spy);
    }

    [Fact]
    public void Improvements_raise_its_quality_and_lower_its_price()
    {
        bonuses.GetThematicsQualityRawBonus().Returns(2);
        bonuses.GetThematicsQualityBonus().Returns(.25f);
        bonuses.GetThematicCostRawBonus().Returns(120);
        // The next level costs 100 and the rebate is 120; the price stops at 0 instead of falling
        // to -20.
        Assert.Equal(0, spy.TotalUpgradeCost);
        spy.Unlock();
        // The raw bonus is added before the factor: (10 + 2) * 1.25 = 15. Level 9 is cut to level
        // 2, giving (30 + 2) * 1.25 = 40. The price of level 2 is 300 - 120 = 180.
        Assert.Equal((15, 40, 180), (spy.TotalQualityBonus, spy.GetTotalQualityBonus(9), spy.TotalUpgradeCost));
    }

    [Theory]
    [InlineData(2, 1, false)]
    [InlineData(3, 0, false)]
    [InlineData(3, 1, true)]
    public void A_level_waits_for_all_that_it_asks(int films, int fame, bool mayRise)
    {
        statistics.GetInt("FILMS").Returns(films);
        statistics.GetInt("FAME").Returns(fame);
        // Still locked, the theme heads for level 1, which asks nothing, so even the failing rows
        // may rise here.
        Assert.True(spy.CanLevelUp());
        spy.Unlock();
        Assert.Equal(mayRise, spy.CanLevelUp());
    }

    [Fact]
    public void A_genre_that_it_does_not_list_never_gets_the_factors_of_another()
    {
        Assert.Equal((1.2f, .9f),
            (spy.Model.GetGenreQualityMultiplier(eGenreStat.ACTION), spy.Model.GetMarketSizeMultiplier(eGenreStat.ACTION)));
        // An unlisted genre gets the neutral factor 1.
        Assert.Equal((1, 1),
            (spy.Model.GetGenreQualityMultiplier(eGenreStat.UNKNOWN), spy.Model.GetMarketSizeMultiplier(eGenreStat.HORROR)));
    }

    /// <summary>
    /// Filming does not outlive a load, an upgrade does, and a saved level 7 is cut to the maximum
    /// of 2.
    /// </summary>
    [Theory]
    [InlineData(1, eThematicState.FILMING, 1, eThematicState.UNLOCKED)]
    [InlineData(1, eThematicState.UPGRADING, 1, eThematicState.UPGRADING)]
    [InlineData(7, eThematicState.UNLOCKED, 2, eThematicState.UNLOCKED)]
    public void A_loaded_theme_is_free_and_within_its_levels(int savedLevel, eThematicState savedState, int level, eThematicState state)
    {
        spy.Load(new ThematicPersistentModel { id = "SPY", level = savedLevel, state = savedState });
        Assert.Equal((level, state), (spy.Level, spy.State));
    }

    [Fact]
    public void Themes_genres_trends_and_clues_are_there_again_the_next_day()
    {
        using var studio = new OpenedStudio();
        Get<IThematicSystem>().UnlockThematic(eThematicType.SPY);
        Get<IGenresSystem>().UnlockGenre(eGenreStat.HORROR);
        var clue = Get<IRelationsSystem>().UnlockRandomRelation(Get<IRelationsSystem>().Find(eRelationType.RESOURCE_THEME, _ => true));
        // Copied to a list, so that the comparison after reopening has the earlier values.
        var trends = Get<ITrendService>().Trends.ToList();

        studio.Reopen(after: TimeSpan.FromDays(1));

        // WESTERN was not unlocked above, so a new studio starts with it; the same goes for
        // ACTION, DRAMA and COMEDY below.
        Assert.Equal(["WESTERN", "SPY"],
            Get<IThematicSystem>().Thematics.Values.Where(theme => theme.IsUnlocked).Select(theme => theme.ID));
        Assert.Equal(1, Get<IStatisticsSystem>().GetInt("SPY_LVL"));
        Assert.Equal(["ACTION", "DRAMA", "COMEDY", "HORROR"],
            Get<IGenresSystem>().Genres.Values.Where(genre => genre.IsUnlocked).Select(genre => genre.ID));
        Assert.Equal([clue!], Get<IRelationsSystem>().UnlockedRelations[eRelationType.RESOURCE_THEME]);
        Assert.Equal((116, 115), (Get<IRelationsSystem>().GetAllRelationsCount(), Get<IRelationsSystem>().GetLockedRelationsCount()));
        Assert.Equal(trends, Get<ITrendService>().Trends);

        // Asks studio.Game at every call, so that lines after Reopen do not use services fetched
        // before it.
        T Get<T>() where T : notnull => studio.Game.Get<T>();
    }
}
