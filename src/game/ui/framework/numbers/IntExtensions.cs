using System.Text;

namespace Orvanta.Core;

/// <summary>Writes whole numbers and seconds for the player.</summary>
public static class IntExtensions
{
    /// <summary>Writes a time out in full.</summary>
    public const int AllUnits = -1;

    public static string ToDotSeparated(this int value, string format) => value.ToString(format, GameLanguage.Numbers);

    /// <summary>Turns seconds since the start of 1970 back into a date.</summary>
    public static DateTime ToDate(this int seconds) => DateTime.UnixEpoch.AddSeconds(seconds);

    /// <summary>Every unit, as on a clock: 1:02:05.</summary>
    public static string ToCronometer(this int seconds, TIME_UNIT lowest, TIME_UNIT highest)
    {
        var text = new StringBuilder();
        foreach (var (_, count) in Split(seconds, lowest, highest))
            text.Append(text.Length == 0 ? $"{count}" : $":{count:00}");
        return text.ToString();
    }

    /// <summary>The units that count, with their names: 1h 2m.</summary>
    /// <param name="maxTimeUnits">So many at most, or <see cref="AllUnits"/>.</param>
    public static string ToShortReadableTime(this int seconds, int maxTimeUnits, TIME_UNIT lowest, TIME_UNIT highest)
    {
        var parts = new List<string>();
        foreach (var (unit, count) in Split(seconds, lowest, highest))
        {
            if (parts.Count == maxTimeUnits)
                break;
            if (count > 0 || unit == lowest && parts.Count == 0)
                parts.Add(count + unit.ShortName);
        }
        return string.Join(' ', parts);
    }

    /// <summary>With every unit from days to seconds that has something to say.</summary>
    public static string ToShortReadableTime(this int seconds) => seconds.ToShortReadableTime(AllUnits, TIME_UNIT.SECOND, TIME_UNIT.DAY);

    static IEnumerable<(TIME_UNIT Unit, int Count)> Split(int seconds, TIME_UNIT lowest, TIME_UNIT highest)
    {
        for (var unit = highest; unit >= lowest; unit--)
        {
            yield return (unit, seconds / unit.Seconds);
            seconds %= unit.Seconds;
        }
    }
}
