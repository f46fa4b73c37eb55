/*
 * Checks how a stat builds its value from the levels Character, Equipped and Modified, where a
 * change on one level carries into those above it. GetBaseValue reads the value up to Equipped and
 * GetCurrentValue the final one. Most tests turn a short text into a modifier with Parse, apply it
 * to a stat made by NewStat and compare the result. Linkers, lockers and collections are then
 * tested on top of the same stats.
 */
using CsCheck;
using Orvanta.RPG.Stats;
using Orvanta.RPG.Stats.Linking;
using R3;
using static Orvanta.RPG.Stats.EStatValueType;

namespace Orvanta.Game.Tests.Meta;

public sealed class StatsTests
{
    static readonly StatModifierFactory Factory = new();

    static StatModifier Parse(string? text, EStatValueType level = Equipped, bool permanent = false, bool round = false) =>
        Factory.Parse(text, StatType.HP, permanent, round, level);

    static Stat NewStat(float value) => new(StatType.HP, value);

    [Fact]
    public void A_change_reaches_the_levels_above_and_is_announced_once()
    {
        var (stat, sword, heard) = (NewStat(10), Parse("5"), new List<float>());
        // The subscription delivers the current value right away, hence the leading 10.
        using var subscription = stat.SubscribeOnValueChange().Subscribe(heard.Add);

        stat.AddModifier(sword);
        stat.AddModifier(Parse("3", Modified));
        stat.SetValue(Character, 20);
        stat.DeleteModifier(sword);
        // Deleting a modifier that is already gone changes nothing and announces nothing. The
        // whole run is 10, +5 = 15, +3 = 18, character 20 = 28, without the sword 23, without the
        // Modified level 20.
        stat.DeleteModifier(sword);
        Assert.Equal(20, stat.GetBaseValue());
        stat.ClearModifiers(Modified);

        Assert.Equal([10, 15, 18, 28, 23, 20], heard);
    }

    /// <summary>
    /// A plain number is added, with a comma taken as a thousands separator. "*0.5" adds half of
    /// the value, so 100 becomes 150. "%10" leaves the Equipped value at 100 and counts only in the
    /// current value, 110.
    /// </summary>
    [Theory]
    [InlineData("5", 105, 105)]
    [InlineData(" -2.5 ", 97.5, 97.5)]
    [InlineData("1e2", 200, 200)]
    [InlineData("1,000", 1100, 1100)]
    [InlineData("*0.5", 150, 150)]
    [InlineData("%10", 100, 110)]
    [InlineData("%-10", 100, 90)]
    public void A_text_says_what_a_modifier_does(string text, float equipped, float current)
    {
        var stat = NewStat(100);

        stat.AddModifier(Parse(text));

        Assert.Equal((equipped, current), (stat.GetBaseValue(), stat.GetCurrentValue()));
    }

    /// <summary>
    /// Bad text gives the one shared NullModifier, not null or an exception. The sign has to come
    /// first, so "10%" fails, and so do values that aren't finite.
    /// </summary>
    [Fact]
    public void An_unreadable_text_gives_the_null_modifier() =>
        Assert.All([null, "", "x", "10%", "%", "*", "NaN", "*Infinity"], text => Assert.Same(StatModifier.NullModifier, Parse(text)));

    /// <summary>
    /// Only the added share is rounded: 2.5 becomes 2 (27), 3.5 becomes 4 (39), and -2.5 becomes -2
    /// (-27).
    /// </summary>
    [Theory]
    [InlineData(25, 27)]
    [InlineData(35, 39)]
    [InlineData(-25, -27)]
    public void A_rounded_percentage_takes_halves_to_the_even_neighbor(float value, float expected)
    {
        var stat = NewStat(value);

        stat.AddModifier(Parse("%10", round: true));

        Assert.Equal(expected, stat.GetCurrentValue());
    }

    [Fact]
    public void Modifiers_add_up_in_any_order_and_leave_no_trace()
    {
        // The factors are halves and quarters, which a float holds exactly, so the results can be
        // compared without a tolerance.
        var modifier = Gen.Select(Gen.OneOf("3", "-7", "*0.5", "*-0.25", "%50"), Gen.OneOf(Equipped, Modified), (text, level) =>
            Parse(text, level));
        Gen.Select(Gen.Int[0, 1000], modifier.Array[0, 8]).Sample((value, modifiers) =>
        {
            var (forward, backward) = (new StatsCollection([NewStat(value)]), new StatsCollection([NewStat(value)]));
            forward.AddModifierList(modifiers);
            // Enumerable.Reverse yields a new sequence and leaves the array itself in its order.
            backward.AddModifierList(Enumerable.Reverse(modifiers));
            Assert.Equal(forward.Single().GetCurrentValue(), backward.Single().GetCurrentValue());

            forward.RemoveModifierList(modifiers);
            Assert.Equal(value, forward.Single().GetCurrentValue());
        });
    }

    [Fact]
    public void Only_the_character_level_keeps_a_permanent_change_and_it_takes_no_other()
    {
        var stat = NewStat(10);
        stat.AddModifier(Parse("1", Character, permanent: true));
        stat.AddModifier(Parse("5", Equipped, permanent: true));
        Assert.Equal(16, stat.GetCurrentValue());

        // Clearing drops the 5 on Equipped, permanent or not, but the 1 has become part of the
        // character value, which stays 11. A modifier for that level that isn't permanent throws.
        stat.ClearModifiers();
        Assert.Throws<ArgumentException>(() => stat.AddModifier(Parse("1", Character)));

        Assert.Equal((11, 11), (stat.GetValue(Character), stat.GetCurrentValue()));
    }

    [Fact]
    public void Decreases_are_measured_against_the_last_value()
    {
        var (stat, heard) = (NewStat(10), new List<float>());
        using var subscription = stat.OnValueDecreased().Subscribe(heard.Add);

        // 10 falls to 8, which is heard; 8 rises to 20, which isn't; 20 falls to 15, which is
        // heard although 15 is above the starting value.
        stat.SubstractFromModifiedValue(2);
        stat.AddToModifiedValue(12);
        stat.SetModifiedValue(15);

        Assert.Equal([8, 15], heard);
    }

    [Fact]
    public void A_linker_adds_a_whole_share_of_its_source_as_of_the_last_recomputation()
    {
        var (source, stat) = (NewStat(10), NewStat(100));
        stat.AddLinker(new RatioBasedLinker(source, .25f, Equipped));
        stat.AddLinker(new RatioBasedLinker(source, 1, Modified));
        // Changing the source doesn't recompute the stat, so it still shows 100 + 2 + 10, the 2
        // being the whole part of 2.5. The next change to the stat itself picks up -2 and -10.
        source.SetValue(Character, -10);
        Assert.Equal(112, stat.GetCurrentValue());

        stat.AddValue(Character, 1);
        Assert.Equal(101 - 2 - 10, stat.GetCurrentValue());

        stat.ClearLinkers();
        Assert.Equal(101, stat.GetCurrentValue());
    }

    /// <summary>
    /// The stat stands at 80 with a base of 100, which is the upper bound: 80 + 50 stops at 100.
    /// The lower bound is 10 in the "min" cases and 0 in the "both" cases. A percentage is not
    /// stopped by the upper bound, so "%50" reaches 130.
    /// </summary>
    [Theory]
    [InlineData("max", "50", 100)]
    [InlineData("max", "*0.5", 100)]
    [InlineData("max", "-90", -10)]
    [InlineData("min", "-90", 10)]
    [InlineData("min", "50", 130)]
    [InlineData("both", "50", 100)]
    [InlineData("both", "-90", 0)]
    [InlineData("both", "%50", 130)]
    public void A_lock_stops_a_modifier_at_its_bound_until_that_is_deleted(string bounds, string text, float expected)
    {
        var stat = NewStat(100);
        stat.SetModifiedValue(80);
        IStat locked = bounds switch
        {
            "max" => new MaxStatLockerDecorator(stat),
            "min" => new MinStatLockerDecorator(stat, 10),
            _ => new MaxAndMinStatLockerDecorator(stat),
        };
        var modifier = Parse(text, Modified);

        locked.AddModifier(modifier);
        Assert.Equal(expected, locked.GetCurrentValue());

        // Only the part that took effect is taken back: after "50" was cut to 20, deleting it
        // returns to 80, not to 50.
        locked.DeleteModifier(modifier);
        Assert.Equal(80, locked.GetCurrentValue());
    }

    [Fact]
    public void A_collection_routes_modifiers_by_type_and_drops_the_rest()
    {
        var stats = new StatsCollection([new Stat(StatType.MAX_HP, 10), NewStat(10)]);

        // MAX_HP loses half of 10 and HP loses 3, giving 5 and 7 in the order of the collection.
        // The modifier for a type the collection lacks and the null entry are passed over.
        stats.AddModifierList(
        [
            Factory.CreateSubModifier(StatType.HP, "", 3, permanent: false, Modified),
            Factory.CreateSubMultModifier(StatType.MAX_HP, "", .5f, permanent: false, Modified),
            Factory.CreateAddModifier(new StatType("LUCK"), "", 9, permanent: false, Modified),
            null,
        ]);

        Assert.Equal([5, 7], stats.Select(stat => stat.GetCurrentValue()));
        Assert.Same(Stat.NullStat, stats.GetStat(StatType.NONE));
        Assert.Throws<ArgumentException>(() => new StatsCollection([NewStat(1), NewStat(2)]));
    }
}
