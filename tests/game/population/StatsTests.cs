/*
 * Checks how stats are drawn for people, how their values are worked out and how they are read and
 * saved. Most tests go through Draw, which runs a new StatsGeneratorService over the shared
 * settings and random numbers. The settings come from the game's own stats.json, so these tests
 * also fail when that content breaks a rule. The remaining ones test formulas and persistence
 * directly.
 */
using Newtonsoft.Json;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using static Orvanta.Kinetra.Modules.Stats.eActorPerkStat;

namespace Orvanta.Game.Tests.Population;

public sealed class StatsTests
{
    static readonly (eKinetraPeopleType, eStatType)[] trades =
        [(eKinetraPeopleType.ACTOR, eStatType.ACTOR), (eKinetraPeopleType.DIRECTOR, eStatType.DIRECTOR)];

    /// <summary>
    /// xUnit creates the class anew for each test case, so a test may overwrite these settings
    /// without disturbing another.
    /// </summary>
    readonly StatsSettings settings =
        ContentFile.Read<StatsSettings>(Path.Combine(AppContext.BaseDirectory, "content", "settings", "stats.json"));

    /// <summary>
    /// The fixed seed makes the draws of a test repeatable; further calls of Draw within a test
    /// continue the same sequence.
    /// </summary>
    readonly Random random = new(7);

    [Fact]
    public void Everybody_gets_the_stats_of_their_rarity_in_order_and_within_the_rules()
    {
        foreach (var (rarity, amounts, _, _) in settings.raritySettings)
        {
            foreach (var (type, perk) in trades)
            {
                // The order matters as well as the amounts: genres first, then two base stats,
                // then the perks of the trade. With two genres and one perk that makes five stats.
                eStatType[] kinds =
                [
                    .. Enumerable.Repeat(eStatType.GENRE, amounts.genreStatsAmount), eStatType.BASE, eStatType.BASE,
                    .. Enumerable.Repeat(perk, amounts.perkStatsAmount),
                ];
                Assert.All(Enumerable.Range(0, 100).Select(_ => Draw(rarity, type)), stats =>
                {
                    Assert.Equal(kinds, stats.Select(stat => stat.Type));
                    // The type belongs to the key because numbers from different enums can
                    // coincide, as with a genre and a perk that both have the value 1.
                    Assert.Distinct(stats.Select(stat => (stat.Type, stat.GetSpecificEnumValue())));
                    Assert.DoesNotContain(stats, stat => stat.GetSpecificEnumValue() == 0 || stat.Value <= 0);
                    Assert.Empty(Perks(stats).Intersect(settings.actorExcludedPerks));
                    Assert.Empty(settings.directorExcludedPerks.Intersect(stats.OfType<DirectorStatModel>().Select(s => s.DirectorPerk)));
                    // Of each exclusive group a person may have one perk at most; two from
                    // different groups are fine.
                    Assert.DoesNotContain(settings.actorExclusivePerks, rule => Perks(stats).Intersect(rule.exclusivePerks).Count() > 1);
                });
            }
        }
    }

    [Fact]
    public void What_is_guaranteed_comes_first_and_overrides_every_rule()
    {
        var guaranteed = new GuaranteedStatsSettings
        {
            guaranteedGenreStats = [eGenreStat.HORROR],
            guaranteedActorPerks = [MAINROLE, VILLAIN, SYMPATHETIC],
        };

        var stats = Draw(eRarityStat.SUPER_STAR, guaranteed: guaranteed);

        Assert.Equal(eGenreStat.HORROR, Assert.IsType<GenreStatModel>(stats[0]).GenreStatType);
        // Order sorts by enum value, which is why the expected perks stand in another sequence
        // than the guaranteed ones. Equality also shows that no further perk was drawn.
        Assert.Equal([SYMPATHETIC, MAINROLE, VILLAIN], Perks(stats).Order());
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(99, 7 + 2 + 4)]
    public void Each_kind_gets_at_least_one_stat_and_no_more_than_may_be_picked(int amount, int expected)
    {
        settings.raritySettings = [new(eRarityStat.FAMOUS, new(amount, amount, amount), 1, 1)];

        Assert.Equal(expected, Draw(eRarityStat.FAMOUS).Count);
        // The replaced settings know only FAMOUS, and a rarity without settings yields an empty
        // list.
        Assert.Empty(Draw(eRarityStat.BEGINNER));
        Assert.DoesNotContain(Draw(eRarityStat.FAMOUS, eKinetraPeopleType.VISITOR), stat => stat is ActorStatModel or DirectorStatModel);
    }

    [Theory]
    [InlineData(0, -2, 1275, 312)]
    [InlineData(10_000, 197, 1875, 1812)]
    public void Values_grow_with_reputation_and_rarity_and_are_cut_towards_zero(uint reputation, int genre, int skill, int fame)
    {
        (settings.minRandomMultiplier, settings.maxRandomMultiplier, settings.statEqualizingValue) = (2, 2, 2.7f);
        (settings.skillRandomizer, settings.fameRandomizer) = (new(3), new(5));

        var stats = Draw(eRarityStat.FAMOUS, reputation: reputation);

        var values = stats.OfType<BaseStatModel>().ToDictionary(stat => stat.BaseStatType, stat => stat.Value);
        // The first stat is a genre and the last a perk; both are expected to come to the same
        // value, while skill and fame are looked up by their type.
        Assert.Equal((genre, genre, skill, fame), (stats[0].Value, stats[^1].Value, values[eBaseStat.SKILL], values[eBaseStat.FAME]));
    }

    [Fact]
    public void Formulas_for_nothing_are_dropped_and_missing_ones_count_the_value_as_it_stands()
    {
        var read = JsonConvert.DeserializeObject<StatsSettings>("""
            { "directorStatsModifiers": [
                { "statType": "DIRECTOR", "subStatValue": 4, "formula": "sqrt" },
                { "statType": "DIRECTOR", "subStatValue": 42, "formula": "1" },
                { "statType": "UNKNOWN", "subStatValue": 1, "formula": "2" },
                { "statType": "DIRECTOR", "subStatValue": 0, "formula": "3" } ] }
            """)!;

        // The list is filled up to one entry per director perk, in order of value. Only the entry
        // for 4 fits and lands in fourth place; 42, UNKNOWN and 0 are dropped, and the gaps get
        // the formula "value".
        Assert.Equal(["value", "value", "value", "sqrt", "value"], read.directorStatsModifiers.Select(modifier => modifier.formula));
        // The JSON has no actor formulas at all, yet one is found, because missing lists are
        // filled too. Base stats have none.
        Assert.True(read.TryGetPerkFormula(eStatType.ACTOR, (int)AUXILIARY, out _));
        Assert.False(read.TryGetPerkFormula(eStatType.BASE, (int)eBaseStat.SKILL, out _));
    }

    [Fact]
    public void The_formulas_of_the_game_can_be_read() => Assert.All(
        settings.actorStatsModifiers.Concat(settings.directorStatsModifiers).Concat(settings.genreStatsModifiers),
        modifier => Assert.True(StatModifier.ValidateFormula(modifier.formula), modifier.statName));

    [Fact]
    public void A_stat_keeps_its_first_value_through_a_save()
    {
        var stat = new ActorStatModel(eStatType.ACTOR, VILLAIN, 37);
        stat.SetValue(40);

        var saved = StatModel.From(stat.GeneratePersistentData())!.GeneratePersistentData();

        // The exact text pins the field names and enum numbers of a save. 37 is the value from the
        // constructor and 40 the later one; both must survive being read back.
        Assert.Equal("""{"type":2,"subType":7,"baseValue":37,"value":40}""", JsonConvert.SerializeObject(saved));
    }

    static IEnumerable<eActorPerkStat> Perks(List<StatModel> stats) => stats.OfType<ActorStatModel>().Select(stat => stat.ActorPerk);

    List<StatModel> Draw(
        eRarityStat rarity, eKinetraPeopleType type = eKinetraPeopleType.ACTOR, uint reputation = 1,
        GuaranteedStatsSettings? guaranteed = null) =>
        new StatsGeneratorService(settings, new StatModelFactory(), random)
            .GenerateStats(new(rarity, type, reputation, guaranteed ?? new()));
}
