/*
 * Turns profit bonuses and second counts into display text, without keeping any state.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.UI;

static class VideoProfitsTexts
{
    /// <summary>
    /// The bonus comes on top of the normal income of 1, so a bonus of 2 reads x3.
    /// </summary>
    public static string Multiplier(IVideoProfitsService profits) => "x" + (1 + profits.GetProfitsBonus()).ToDotSeparated("N0");

    public static string Countdown(float seconds) => seconds.ToShortReadableTime(2, TIME_UNIT.SECOND, TIME_UNIT.HOUR);

    public static string Duration(float seconds) => ((int)seconds).ToShortReadableTime();
}
