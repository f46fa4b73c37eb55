using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells what all workplaces of a building give together. Of the cinema tickets it tells the whole price.</summary>
public sealed class TierUpgradeInfoParentWidget : TierUpgradeInfoWidget
{
    /// <summary>None in a studio that doesn't show films yet.</summary>
    [Inject]
    IFilmEarningsSystem? filmEarningsSystem { get; set; }

    protected override IEnumerable<UIZonesAdapter.UpgradeInfoData> GetInfoData(KinetraZoneController zone) =>
        zonesAdapter.GetChildrenSummatoryUpgradeInfoData(zone).Select(Prepare);

    UIZonesAdapter.UpgradeInfoData Prepare(UIZonesAdapter.UpgradeInfoData info)
    {
        if (info.type != eUpgradeInfoDataType.TICKET_PRICE || filmEarningsSystem is null)
            return info;
        var price = filmEarningsSystem.GetTicketPrice();
        return info with { amount = price, value = zonesAdapter.GetValueString(info.type, price) };
    }
}
