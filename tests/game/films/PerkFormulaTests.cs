/*
 * Pins down the small formula language of perks, first in the Parser alone and then through
 * PerksCalculatorService. A valid formula works on a running value from left to right, without
 * precedence. An invalid one hands back its input and logs a line, whereas a stat without a
 * formula yields 0.
 */
using Orvanta.Kinetra.Modules.Expressions;
using Orvanta.Kinetra.Modules.Perks;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Game.Tests.Films;

public sealed class PerkFormulaTests
{
    /// <summary>
    /// For 8, "value / 4 * 3" is (8 / 4) × 3 = 6. Of two operators in a row the later one counts,
    /// and a number without an operator replaces the running value, so "value 3" gives 3.
    /// </summary>
    [Theory]
    [InlineData("value * 2", 7, 14)]
    [InlineData("sqrt * 10", 16, 40)]
    [InlineData("value / 4 * 3", 8, 6)]
    [InlineData("value*2", 7, 14)]
    [InlineData("2 * value", 7, 14)]
    [InlineData(".5 * value * 2e3", 7, 7000)]
    [InlineData("value * / 2", 8, 4)]
    [InlineData("value 3", 7, 3)]
    [InlineData("value / 0", 7, float.PositiveInfinity)]
    public void A_formula_is_worked_out_from_left_to_right(string formula, float input, float result)
    {
        var parser = new Parser(formula);

        Assert.True(parser.Valid);
        Assert.Equal(result, parser.Evaluate(input));
    }

    /// <summary>
    /// Spaces matter after a number: "2*value" fails although "2 * value" and "value*2" pass. Names
    /// are case-sensitive, and 1e99 is beyond the range of a float.
    /// </summary>
    [Theory]
    [InlineData("2*value")]
    [InlineData("value *")]
    [InlineData("* value")]
    [InlineData("Value * 2")]
    [InlineData("value + 1")]
    [InlineData("val")]
    [InlineData("value * 1e99")]
    [InlineData(" ")]
    [InlineData(null)]
    public void An_invalid_formula_leaves_the_input_as_it_is_and_says_so(string? formula)
    {
        var (log, lines) = (new EngineLog(), new List<string>());
        log.Written += entry => lines.Add(entry.Message);
        var parser = new Parser(formula, log);

        Assert.False(parser.Valid);
        Assert.Equal(7, parser.Evaluate(7));
        // One line in all, although the parser was both built and evaluated.
        Assert.Equal(["Formula is not valid"], lines);
    }

    [Fact]
    public void A_perk_is_worth_what_its_formula_says_and_nothing_without_one()
    {
        var (log, lines) = (new EngineLog(), new List<string>());
        log.Written += entry => lines.Add(entry.Message);
        var settings = new StatsSettings { genreStatsModifiers = [new(eStatType.GENRE, 1, "ACTION", "sqrt * 5")] };
        var perks = new PerksCalculatorService(settings, new ExpressionsService(log), log);

        Assert.Equal((20, 15), (perks.GetPerkBonus(16, eStatType.GENRE, 1), perks.GetPerkBonus(9, eStatType.GENRE, 1)));
        Assert.Equal(0, perks.GetPerkBonus(16, eStatType.BASE, 1));
        // The two GENRE lookups before it logged nothing; √16 × 5 = 20 and √9 × 5 = 15.
        Assert.Equal(["Could not found any formula for the stat BASE - 1"], lines);
    }
}
