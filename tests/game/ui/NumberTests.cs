/*
 * Pins how the game writes money, percentages, prices and times, and how it rounds numbers and
 * finds the start of a week. Most tests call a static helper directly; the percentage test first
 * opens a studio, because that helper takes its language from the game's current setting.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.UI;

public class NumberTests
{
    /// <summary>
    /// All digits are written below 100 million. The unit is chosen before rounding, so 999,999,999
    /// becomes 1,000M and not 1B, and a negative amount gets its unit by its size.
    /// </summary>
    [Theory]
    [InlineData(12_345_678, "12,345,678")]
    [InlineData(99_999_999, "99,999,999")]
    [InlineData(100_000_000, "100M")]
    [InlineData(999_999_999, "1,000M")]
    [InlineData(1_490_000_000, "1B")]
    [InlineData(-250_000_000, "-250M")]
    [InlineData(5e122, "500Nt")]
    public void Money_is_written_in_three_digits_and_a_unit(double money, string expected) =>
        Assert.Equal(expected, MoneyUtils.ToReadableMoney(money));

    /// <summary>
    /// 5e122 is still 500Nt, so 2e123 would need 2,000 of the largest unit tested above.
    /// </summary>
    [Fact]
    public void Beyond_all_units_money_is_just_a_lot() =>
        Assert.Equal(GameLanguage.Texts.Get("CM_A_LOT", "COMMON"), MoneyUtils.ToReadableMoney(2e123));

    [Fact]
    public void Gains_and_losses_carry_their_sign() =>
        Assert.Equal(["+0", "-5"], new[] { 0d, -5 }.Select(MoneyUtils.ToReadableMoneyDelta));

    [Theory]
    [InlineData("EN", "1,234.5", "$39.99")]
    [InlineData("ES", "1.234,5", "39,99 $")]
    public void Each_language_writes_numbers_and_prices_in_its_way(string language, string number, string price)
    {
        Assert.Equal(number, 1234.5f.ToString("N1", GameLanguage.NumbersOf(language)));
        Assert.Equal(price, 39.99m.ToString("C2", GameLanguage.NumbersOf(language)));
    }

    /// <summary>A space that doesn't break keeps the sign on the number's line.</summary>
    [Theory]
    [InlineData("EN", "1,234%")]
    [InlineData("ES", "1.234\u00A0%")]
    public void A_percentage_is_one_word(string language, string expected)
    {
        using var studio = new OpenedStudio();
        studio.Game.Engine.Texts.SetLanguage(language);

        Assert.Equal(expected, GameLanguage.ToPercent(1234));
    }

    [Fact]
    public void Time_is_written_as_a_clock_or_in_words()
    {
        // 3725 seconds are 1 h 2 min 5 s; the smallest unit asked for decides where the text is
        // cut, without rounding up.
        Assert.Equal("1:02:05", 3725.ToCronometer(TIME_UNIT.SECOND, TIME_UNIT.HOUR));
        Assert.Equal("1:02", 3725.9f.ToCronometer(TIME_UNIT.MINUTE, TIME_UNIT.HOUR));
        var (hour, minute) = (TIME_UNIT.HOUR.ShortName, TIME_UNIT.MINUTE.ShortName);
        Assert.Equal($"1{hour} 2{minute}", 3725.ToShortReadableTime(2, TIME_UNIT.SECOND, TIME_UNIT.DAY));
        // Twelve seconds hold no whole minute, yet the text must be a zero and not empty.
        Assert.Equal($"0{minute}", 12.ToShortReadableTime(-1, TIME_UNIT.MINUTE, TIME_UNIT.DAY));
    }

    /// <summary>
    /// Ties don't all go one way: 15 goes up to 20, while 7.5 goes down to 5.
    /// </summary>
    [Theory]
    [InlineData(10, 15, 20)]
    [InlineData(10, 14.9f, 10)]
    [InlineData(5, 7.5f, 5)]
    [InlineData(5, 8, 10)]
    public void Numbers_round_to_the_nearest_multiple(int multiple, float number, int expected) =>
        Assert.Equal(expected, GameUtils.GetNearestMultiple(multiple, number));

    /// <summary>
    /// The date is a Saturday, so the start lies 5, 0 or 6 days back, at midnight.
    /// </summary>
    [Theory]
    [InlineData("2026-12-26T10:00", DayOfWeek.Monday, "2026-12-21")]
    [InlineData("2026-12-26T10:00", DayOfWeek.Saturday, "2026-12-26")]
    [InlineData("2026-12-26T10:00", DayOfWeek.Sunday, "2026-12-20")]
    public void A_week_begins_on_the_day_asked_for(string date, DayOfWeek start, string expected) =>
        Assert.Equal(DateTime.Parse(expected), DateTime.Parse(date).StartOfWeek(start));
}
