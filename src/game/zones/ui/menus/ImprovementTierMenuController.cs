/*
 * Carries out purchases from the improvements menu: levels of a workplace through the level-up
 * service, single improvements by paying here. Afterwards it refreshes the zone menu, which shows
 * the same building.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>Sells the improvements of a workplace.</summary>
public sealed class ImprovementTierMenuController(
    ZoneLevelUpService levelUps, ICurrencyService currencyService, TierPrizesService prizes, TransactionLedger ledger)
    : MenuController<ImprovementTierMenu>, IImprovementTierMenuController, IImprovementTierMenuEventsListener
{
    public KinetraZoneController? ShownZone => menu.IsVisible ? menu.Zone : null;

    [Inject]
    IZoneMenuController ZoneMenu { get; set; } = null!;

    public void ShowMenu(KinetraZoneController zone)
    {
        menu.SetData(zone);
        ShowMenu();
    }

    public void SetData(KinetraZoneController zone) => menu.SetData(zone);

    public void OnLevelUpZone(KinetraZoneController zone)
    {
        levelUps.TryStartLevelUp(zone);
        ZoneMenu.Refresh();
    }

    public void OnAccelerateLevelUpZone(KinetraZoneController zone) => levelUps.FinishNow(zone, menu.Refresh);

    public void OnLevelUpUpgrade(UpgradeController upgrade)
    {
        // Checked before paying, so a click on an improvement that can't rise costs nothing.
        if (!upgrade.CanLevelUp())
            return;
        // The cost is read before LevelUp moves the improvement on to its next level.
        currencyService.SpendMoney(upgrade.GetLevelUpCost(), KinetraCurrencyConstants.LEVEL_UP_UPGRADE, eCurrencyConcept.UPGRADE);
        ledger.InOneSave(() =>
        {
            // The level comes before the claim because it may be what earns the prize; one save
            // holds both.
            upgrade.LevelUp();
            prizes.ClaimNext(upgrade.parentZoneId);
        });
        ZoneMenu.Refresh();
    }
}
