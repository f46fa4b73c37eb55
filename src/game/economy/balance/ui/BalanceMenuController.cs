/*
 * Answers the balance menu's button: it hides the menu, then opens the laboratory's own menu and,
 * if the laboratory is built, economy research on top.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads from the books to the laboratory, where room for more blockbusters is researched.</summary>
public sealed class BalanceMenuController(IZonesSystem zones, ZoneMenusService zoneMenus, IInvestigationsMenuController research)
    : MenuController<BalanceMenu>, IBalanceMenuController, IBalanceMenuEventsListener
{
    public void OnGoButtonClicked() => GoToResearch();

    void GoToResearch()
    {
        // Without a laboratory the balance menu stays open, because this return comes before
        // HideMenu.
        if (zones.FindLaboratory() is not { } laboratory)
            return;
        HideMenu().OnComplete(() =>
        {
            zoneMenus.Open(laboratory);
            if (laboratory.IsBuilt)
                research.Show(eInvestigationType.ECONOMY);
        });
    }
}
