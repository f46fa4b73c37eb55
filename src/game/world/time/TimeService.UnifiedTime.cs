/*
 * Does the arithmetic for hhmm numbers. Since an hour is 100 but has 60 minutes, they can't be
 * added or subtracted directly: 1300 - 1230 is 70, though 30 minutes pass. Sums therefore go
 * through ToMinutes and back through ToDuration. Times of day wrap at 2400, while durations may
 * exceed it.
 */
namespace Orvanta.Times;

// Reckons with times of day and durations that are written hhmm.
partial class TimeService
{
    public const int UNIFIED_MINUTE = 1;
    public const int UNIFIED_HOUR = 100;
    public const int UNIFIED_DAY = 2400;
    public const int SECONDS_IN_DAY = 86400;
    public const int SECONDS_IN_HOUR = 3600;
    public const int SECONDS_IN_MINUTE = 60;
    public const int MINUTES_IN_HOUR = 60;

    /// <summary>
    /// Hour 25, minute 30 gives 2530 and wraps to 130.
    /// </summary>
    public static int ConvertToUnifiedTime(int hour, int minute) => ConvertToUnifiedDuration(hour, minute) % UNIFIED_DAY;

    /// <summary>
    /// Minutes aren't carried over: 1 and 75 give 175, so callers keep them below 60.
    /// </summary>
    public static int ConvertToUnifiedDuration(int hour, int minute) => hour * UNIFIED_HOUR + minute;

    public static (int Hour, int Minute) ConvertFromUnifiedTime(int time) => (time / UNIFIED_HOUR, time % UNIFIED_HOUR);

    public static (int Hours, int Minutes) ConvertFromUnifiedDurationToSeparateUnits(int duration) => ConvertFromUnifiedTime(duration);

    public static int ConvertToDays(int seconds) => seconds / SECONDS_IN_DAY;

    /// <summary>From one time of day to the next occurrence of another.</summary>
    public static int CalculateDuration(int from, int to)
    {
        // An earlier target means the next day: from 2330 to 130, the target becomes 2530, and
        // 1530 - 1410 = 120 minutes gives 200. Equal times give 0.
        if (to < from)
            to += UNIFIED_DAY;
        return ToDuration(ToMinutes(to) - ToMinutes(from));
    }

    /// <summary>
    /// 2350 plus 20 makes 2410, which wraps to 10.
    /// </summary>
    public static int AddUnifiedDurationToTime(int time, int duration) => AddDurationToDuration(time, duration) % UNIFIED_DAY;

    /// <summary>
    /// 45 plus 30 is 75 minutes, hence 115.
    /// </summary>
    public static int AddDurationToDuration(int a, int b) => ToDuration(ToMinutes(a) + ToMinutes(b));

    /// <summary>Never less than nothing.</summary>
    public static int SubstractDurationToDuration(int a, int b) => a < b ? 0 : ToDuration(ToMinutes(a) - ToMinutes(b));

    public static string ToReadable24HoursFormat(int hour, int minutes) => $"{hour:00}:{minutes:00}";

    public static string ToReadable24HoursFormat(int time) => ToReadable24HoursFormat(time / UNIFIED_HOUR, time % UNIFIED_HOUR);

    /// <param name="minutes">-1 leaves them out.</param>
    public static string HourToAMPM(int hour, int minutes = -1)
    {
        // Hour 0 shows as 12 AM, 12 as 12 PM and 13 as 01 PM.
        var shown = hour == 0 ? 12 : hour > 12 ? hour - 12 : hour;
        return $"{shown:00}{(minutes == -1 ? "" : $":{minutes:00}")} {(hour > 11 ? "PM" : "AM")}";
    }

    public static string ToReadableAMPMFormat(int time) => HourToAMPM(time / UNIFIED_HOUR, time % UNIFIED_HOUR);

    /// <summary>
    /// 130 becomes 1 * 60 + 30 = 90, and ToDuration turns 90 back into 130.
    /// </summary>
    static int ToMinutes(int unified) => unified / UNIFIED_HOUR * MINUTES_IN_HOUR + unified % UNIFIED_HOUR;

    static int ToDuration(int minutes) => ConvertToUnifiedDuration(minutes / MINUTES_IN_HOUR, minutes % MINUTES_IN_HOUR);
}
