using System.Text;

namespace Orvanta.Core;

/// <summary>Writes whole numbers and seconds for the player.</summary>
public static class IntExtensions
{
    public static string ToDotSeparated(this int value, string format) => value.ToString(format, GameLanguage.Numbers);

    /// <summary>The moment so many seconds after the first one of 1970.</summary>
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
    /// <param name="maxTimeUnits">So many at most; below 0, all.</param>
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

    static IEnumerable<(TIME_UNIT Unit, int Count)> Split(int seconds, TIME_UNIT lowest, TIME_UNIT highest)
    {
        for (var unit = highest; unit >= lowest; unit--)
        {
            yield return (unit, seconds / unit.Seconds);
            seconds %= unit.Seconds;
        }
    }
}
