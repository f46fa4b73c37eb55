using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Workshops that have been improved far enough earn money even when no film needs them.</summary>
/// <remarks>The books don't outlast the game, so they are written anew once the city's buildings are loaded.</remarks>
public sealed class ZonesPassiveIncomeService(IZonesSystem zones, IBonusService bonuses, IEconomyBalanceService balance)
{
    public void RefreshAll()
    {
        foreach (var zone in zones.Find<KinetraZoneController>(zone => zone.IsBuilt))
            Refresh(zone);
    }

    public void Refresh(KinetraZoneController zone)
    {
        if (zone.StaticModel.kinetraZoneType != eKinetraZoneType.RESOURCE)
            return;
        if (bonuses.GetLongTermPassiveIncome(zone) is > 0 and var income)
            balance.AddExternalIncome(zone.ID, income);
        else
            balance.RemoveExternalIncome(zone.ID);
    }
}
