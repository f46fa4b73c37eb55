/*
 * Passes the listed draft ids to the opening menu.
 */
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Opens drafts as if they had been bought.</summary>
public sealed class GachaHacks : Hacks
{
    /// <summary>
    /// The panel edits this as one comma-separated line and splits it back into an array.
    /// </summary>
    public string[] draftsToShow = ["PREMIUM_BASIC_ACTOR", "PREMIUM_MYTHIC_DIRECTOR"];

    [Inject]
    GachaOpeningMenuController Menu { get; set; } = null!;

    public void ShowGacha() => Menu.ShowGachaOpening(draftsToShow, GuaranteedStatsSettings.Default, onGachaProcessCompleted: null);
}
