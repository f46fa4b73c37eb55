/*
 * Reacts to a theme's upgrade by saving the game and refreshing the menus.
 */
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Thematics;

/// <summary>Keeps a theme's new level, and shows it in the menus that are open.</summary>
public sealed class ThematicEventsListener : IThematicEventsListener
{
    [Inject]
    IStatisticsSystem Statistics { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    KinetraUISystem UISystem { get; set; } = null!;

    public void OnThematicLevelUpStarted(ThematicController thematic)
    {
        SaveService.Save();
        UISystem.RefreshZoneMenu();
    }

    public void OnThematicLevelUpFinished(ThematicController thematic)
    {
        // Goes before the save and the refreshes, so that both come after the new value is set. A
        // theme with the id SPY at level 3 sets SPY_LVL to 3.
        Statistics.SetInt(thematic.ID + "_LVL", thematic.Level);
        SaveService.Save();
        UISystem.RefreshZoneMenu();
        UISystem.RefreshPresetSelectionPopup();
    }
}
