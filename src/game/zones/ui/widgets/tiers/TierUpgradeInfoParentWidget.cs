using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells what all workplaces of a building give together. For cinema tickets it tells the full price.</summary>
public sealed class TierUpgradeInfoParentWidget : TierUpgradeInfoWidget
{
    [Inject]
    IFilmEarningsSystem filmEarningsSystem { get; set; } = null!;

    protected override IEnumerable<UIZonesAdapter.UpgradeInfoData> GetInfoData(KinetraZoneController zone) =>
        zonesAdapter.GetChildrenSummatoryUpgradeInfoData(zone).Select(Prepare);

    /// <summary>Before the studio shows films there are no tickets: then it tells what will be added to their price.</summary>
    UIZonesAdapter.UpgradeInfoData Prepare(UIZonesAdapter.UpgradeInfoData info) =>
        info.type == eUpgradeInfoDataType.TICKET_PRICE && filmEarningsSystem.GetTicketPrice() is > 0 and var price
            ? info with { amount = price, value = zonesAdapter.GetValueString(info.type, price) }
            : info;
}
