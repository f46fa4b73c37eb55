/*
 * Floors fractional seconds and hands them to the integer versions, so 59.9 still reads as 59;
 * plain decimals take their separators from the language that the player reads.
 */
namespace Orvanta.Core;

/// <summary>Writes decimals and seconds for the player.</summary>
public static class FloatExtensions
{
    public static string ToDotSeparated(this float value, string format) => value.ToString(format, GameLanguage.Numbers);

    public static string ToCronometer(this float seconds, TIME_UNIT lowest, TIME_UNIT highest) =>
        ((int)MathF.Floor(seconds)).ToCronometer(lowest, highest);

    public static string ToShortReadableTime(this float seconds, int maxTimeUnits, TIME_UNIT lowest, TIME_UNIT highest) =>
        ((int)MathF.Floor(seconds)).ToShortReadableTime(maxTimeUnits, lowest, highest);
}
