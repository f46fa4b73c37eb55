namespace Orvanta.Core;

public static class DateTimeExtensions
{
    /// <summary>Whole seconds since the start of 1970.</summary>
    public static long ToTimestamp(this DateTime date) => (long)(date - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The latest such day of the week, today included, at midnight.</summary>
    public static DateTime StartOfWeek(this DateTime dateTime, DayOfWeek startofWeek) =>
        dateTime.Date.AddDays(-((dateTime.DayOfWeek - startofWeek + 7) % 7));
}
