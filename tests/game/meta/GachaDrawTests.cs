/*
 * Checks how GachaController turns a JSON definition into drawn units. Load wraps chests in a
 * definition with the single gacha "box", LoadEntry wraps one prize entry in a chest of weight 1,
 * and Launch extracts one field from each drawn unit. Most tests replace Random by Dice, which
 * scripts the rolls and records the bound of each, so the order in which the controller rolls is
 * part of what they fix.
 */
using CsCheck;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using orvanta;
using orvanta.gacha;

namespace Orvanta.Game.Tests.Meta;

public sealed class GachaDrawTests
{
    /// <summary>
    /// "ruby" is listed twice so that removing it has to take out both, and "%cap,fez" offers two
    /// alternatives for one prize.
    /// </summary>
    const string Categories = """
        { "gold": [{ "type": "RESOURCES", "json": "gold" }], "hats": [{ "type": "ITEMS", "json": "%cap,fez" }],
          "gems": [{ "json": "ruby" }, { "json": "opal" }, { "json": "jade" }, { "json": "ruby" }], "nothing": [] }
        """;

    static GachaController Load(Random random, string chests)
    {
        var gacha = new GachaController(random);
        gacha.SetDefinition($$"""{ "categories": {{Categories}}, "gachas": { "box": [{{chests}}] } }""");
        return gacha;
    }

    static GachaController LoadEntry(Random random, string entry) => Load(random, $$"""{ "weight": 1, "prizes": [{{entry}}] }""");

    static T[] Launch<T>(GachaController gacha, string field) =>
        [.. JArray.Parse(gacha.Launch("box")!).Select(unit => unit[field]!.ToObject<T>()!)];

    [Fact]
    public void A_unit_is_drawn_as_roll_then_prize_then_alternative_then_quantity()
    {
        // The rolls in turn: chest 0 of 1, chance 4999 of 10,000 (just under 0.5), prize 0 of 1,
        // alternative 1 of 2 (fez), quantity 2 of 4 (2 + 2 = 4), then chance 5000, which fails. No
        // third chance is rolled, although qty is 3.
        var dice = new Dice(0, 4999, 0, 1, 2, 5000);
        var gacha = LoadEntry(dice, """{ "category": "hats", "qty": 3, "force_qty": "2-5", "probability": 0.5, "hightlight": true }""");

        Assert.Equal("""[{"type":"ITEMS","value":4,"highlight":true,"json":"fez","max":5,"min":2}]""", gacha.Launch("box"));
        Assert.Equal([1, 10_000, 1, 2, 4, 10_000], dice.Sides);
        Assert.Null(gacha.Launch("unknown"));
    }

    [Theory]
    [InlineData(0, "first")]
    [InlineData(1, "third")]
    [InlineData(3, "third")]
    public void A_chest_is_chosen_by_weight(int roll, string expected)
    {
        // The weights add up to 4: roll 0 falls to "first" and rolls 1 to 3 to "third". "never"
        // has no weight and takes no share.
        var gacha = Load(new Dice(roll), """
            { "id": "first", "weight": 1, "prizes": [] }, { "id": "never", "prizes": [] }, { "id": "third", "weight": 3, "prizes": [] }
            """);

        Assert.Equal(expected, gacha.GetRandomChest("box")!.id);
    }

    /// <summary>
    /// An empty Dice rolls only 0, the luckiest chance roll, so it is the null probability itself
    /// that prevents the draw. The result is an empty array, unlike the null for an unknown gacha.
    /// </summary>
    [Theory]
    [InlineData("""{ "weight": 0, "prizes": [{ "category": "gold", "qty": 1 }] }""")]
    [InlineData("""{ "weight": 1, "prizes": [{ "category": "gold", "qty": 1, "probability": null }] }""")]
    [InlineData("""{ "weight": 1, "prizes": [{ "category": "nothing", "qty": 1 }, { "category": "unknown", "qty": 1 }] }""")]
    public void Without_weight_chance_or_prizes_nothing_is_drawn(string chest) => Assert.Equal("[]", Load(new Dice(), chest).Launch("box"));

    [Fact]
    public void A_repeat_is_built_fifteen_times_and_what_was_drawn_is_used_up()
    {
        var dice = new Dice();
        // The range 1-7 asks for a bound of 7, which no other roll here does, so counting sevens
        // counts how often a unit was built. The category has one prize, so the second unit
        // repeats it after 15 more tries; the next launch finds nothing left.
        var gacha = LoadEntry(dice, """{ "category": "gold", "qty": 2, "force_qty": "1-7" }""");

        Assert.Equal(["gold", "gold"], Launch<string>(gacha, "json"));
        Assert.Equal(1 + 15, dice.Sides.Count(sides => sides == 7));
        Assert.Equal("[]", gacha.Launch("box"));
    }

    [Fact]
    public void Removed_prizes_are_never_drawn_and_others_do_not_repeat()
    {
        var gacha = LoadEntry(new Random(1), """{ "category": "gems", "qty": 2 }""");

        gacha.RemoveJsonFromCategoriesPrizes("ruby");

        Assert.Equal(["jade", "opal"], Launch<string>(gacha, "json").Order());
    }

    [Theory]
    [InlineData(10, 4, 6)]
    [InlineData(3, 2, 1)]
    [InlineData(20, 6, 6)]
    [InlineData(0, 2, 3)]
    public void A_forced_total_changes_the_newest_unit_first(int total, int older, int newer)
    {
        // The rolls give the gems 2 and 3 and the gold 1. Columns count entries from 1, so only
        // the gems are adjusted; null and 9 match no entry. For a total of 10 the newer unit goes
        // from 3 to its maximum 6, then the older from 2 to 4. A total of 0 forces nothing.
        var gacha = Load(new Dice(0, 0, 0, 1, 0, 1, 2), $$"""
            { "weight": 1, "force_total": {{total}}, "force_total_columns": [null, 1, 9],
              "prizes": [{ "category": "gems", "qty": 2, "force_qty": "1-6" }, { "category": "gold", "qty": 1, "force_qty": "1-9" }] }
            """);

        Assert.Equal([older, newer, 1], Launch<int>(gacha, "value"));
    }

    [Fact]
    public void A_forced_total_is_reached_as_far_as_the_ranges_allow() =>
        Gen.Select(Gen.Int, Gen.Int[1, 40]).Sample((seed, total) =>
        {
            var gacha = Load(new Random(seed), $$"""
                { "weight": 1, "force_total": {{total}}, "force_total_columns": [2, 1],
                  "prizes": [{ "category": "gems", "qty": 1, "force_qty": "2-9" }, { "category": "gold", "qty": 1, "force_qty": "5-20" }] }
                """);

            var values = Launch<int>(gacha, "value");

            Assert.InRange(values[0], 2, 9);
            Assert.InRange(values[1], 5, 20);
            // The minimums add up to 2 + 5 = 7 and the maximums to 9 + 20 = 29, so a total of 40
            // ends at 29 and a total of 1 at 7.
            Assert.Equal(Math.Clamp(total, 7, 29), values.Sum());
        });

    /// <summary>
    /// A single number sets both ends, a missing one reads as 0, hexadecimal and a plus sign are
    /// understood, and text after a number is ignored. A leading dash separates the ends, so "-5"
    /// is 0 to 5.
    /// </summary>
    [Theory]
    [InlineData("7", 7, 7)]
    [InlineData("2 - 5", 2, 5)]
    [InlineData("-5", 0, 5)]
    [InlineData("0x10-+20 pieces", 16, 20)]
    [InlineData("many", 0, 0)]
    public void A_range_is_read_leniently(string range, int min, int max)
    {
        var entry = new PrizeChest(new JObject { ["force_qty"] = range }, new Dice());

        Assert.Equal((min, max), (entry.GetMin(), entry.GetMax()));
    }

    [Fact]
    public void Every_number_is_read_back_whatever_follows_it() => Gen.Select(Gen.Int, Gen.OneOf("", " coins", ",5")).Sample(
        (number, rest) => RuleNumbers.ReadInteger($" {number}{rest}") == number && RuleNumbers.ReadDouble($"{number}{rest}") == number);

    [Theory]
    [InlineData("[")]
    [InlineData("""{ "categories": {} }""")]
    [InlineData("""{ "categories": {}, "gachas": { "box": [{ "weight": 1 }] } }""")]
    public void An_incomplete_definition_is_refused(string definition) =>
        Assert.ThrowsAny<JsonException>(() => new GachaController(new Dice()).SetDefinition(definition));

    /// <summary>Shows the given rolls, then 0 for ever.</summary>
    sealed class Dice(params int[] rolls) : Random
    {
        /// <summary>
        /// The bound of each roll, in the order asked.
        /// </summary>
        public List<int> Sides { get; } = [];

        public override int Next(int maxValue)
        {
            Sides.Add(maxValue);
            // The bound was added first, so Count - 1 is the index of this call; past the end of
            // the script the default is 0.
            return rolls.ElementAtOrDefault(Sides.Count - 1);
        }
    }
}
