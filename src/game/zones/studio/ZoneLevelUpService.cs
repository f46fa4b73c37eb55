using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>
/// Raises buildings, and has builders finish at once, for every menu that offers it. Whatever stands in the way is checked here,
/// at the moment of the click: the menu may show a building that has changed since.
/// </summary>
public sealed class ZoneLevelUpService(ICurrencyService currencies, IBuildersSystem builders, UIZonesAdapter prices, GemPayments gems)
{
    /// <summary>Whether a building may rise now, money aside. Workplaces are set up even while all builders are busy.</summary>
    public bool CanStartLevelUp(KinetraZoneController zone)
    {
        if (zone.IsBuilding || zone.IsAtMaxLevel || !zone.IsParentBuilt)
            return false;
        if (zone.IsBuilt)
            return builders.ThereIsAnyIdle && zone.CanLevelUp();
        return zone.IsBuildable && (builders.ThereIsAnyIdle || zone.Hierarchy.ParentZone is not null);
    }

    /// <summary>Pays for the next level and begins it. Otherwise nothing happens, and nothing is paid.</summary>
    public bool TryStartLevelUp(KinetraZoneController zone)
    {
        var price = zone.GetLevelUpCost();
        if (!CanStartLevelUp(zone) || !currencies.CanAffordMoneyPrice(price))
            return false;
        if (price > 0)
            currencies.SpendMoney(price, KinetraCurrencyConstants.LEVEL_UP_ZONE, eCurrencyConcept.UPGRADE);
        gems.NoteStart();
        zone.Build.LevelUp();
        return true;
    }

    /// <summary>Finishes a build for gems. When the builders are faster than the server, nothing is paid.</summary>
    /// <param name="zone">The building whose button was clicked, whatever the menu shows later.</param>
    /// <param name="onFinished">Refreshes the menu.</param>
    /// <param name="asksServerWhenFree">Whether the server hears of a price of 0 too.</param>
    public void FinishNow(KinetraZoneController zone, Action onFinished, bool asksServerWhenFree = true)
    {
        if (!zone.IsBuilding || gems.HasJustStarted)
            return;
        var price = prices.GetFinishCost(zone);
        if (price == 0 && !asksServerWhenFree)
            Finish();
        else
            gems.Pay(price, () => zone.IsBuilding, Finish, onNeedless: onFinished);

        void Finish()
        {
            zone.Build.FinishBuildingProcess();
            onFinished();
        }
    }
}
