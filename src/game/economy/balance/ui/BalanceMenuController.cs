using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads from the books to the laboratory, where room for more blockbusters is researched.</summary>
public sealed class BalanceMenuController(IZonesSystem zones, ZoneMenusService zoneMenus)
    : MenuController<BalanceMenu>, IBalanceMenuController, IBalanceMenuEventsListener
{
    public void OnGoButtonClicked() => GoToResearch();

    void GoToResearch()
    {
        if (zones.FindLaboratory() is { } laboratory)
            HideMenu().OnComplete(() => zoneMenus.Open(laboratory));
    }
}
