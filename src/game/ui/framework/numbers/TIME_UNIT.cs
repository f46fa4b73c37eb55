/*
 * Orders units from shortest to longest, so that callers can step down through them.
 */
namespace Orvanta.Core;

public enum TIME_UNIT { SECOND, MINUTE, HOUR, DAY, MAX_TIME_UNIT }

/// <summary>What the units of time measure and are called.</summary>
public static class TimeUnits
{
    extension(TIME_UNIT unit)
    {
        public int Seconds => unit switch
        {
            TIME_UNIT.MINUTE => 60,
            TIME_UNIT.HOUR => 3600,
            TIME_UNIT.DAY => 86_400,
            _ => 1,
        };

        // The key holds the member's name: HOUR looks up CM_HOUR_SHORT, so renaming one changes
        // its text.
        public string ShortName => GameLanguage.GetCommon($"CM_{unit}_SHORT");

        public string LongName => GameLanguage.GetCommon($"CM_{unit}");
    }
}
