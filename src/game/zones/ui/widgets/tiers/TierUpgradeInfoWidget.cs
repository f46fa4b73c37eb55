using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells what the improvements of a workplace give by now.</summary>
public class TierUpgradeInfoWidget : Component
{
    readonly PooledRows<UpgradeInfoElement> elements = new(() => new UpgradeInfoElement().Build());

    KinetraZoneController? zone;

    [Inject]
    protected UIZonesAdapter zonesAdapter { get; private set; } = null!;

    public UIObject Build() => new Row(16) { this, elements };

    public void SetData(KinetraZoneController zone)
    {
        this.zone = zone;
        Refresh();
    }

    public void Refresh()
    {
        if (zone is not null)
            elements.Show(GetInfoData(zone), (element, info) => element.SetData(info.type, info.iconName, info.value, info.amount));
    }

    /// <summary>A workplace only adds to the price of a ticket, which its building tells in full.</summary>
    protected virtual IEnumerable<UIZonesAdapter.UpgradeInfoData> GetInfoData(KinetraZoneController zone) =>
        zonesAdapter.GetUpgradeInfoData(zone)
            .Select(info => info.type == eUpgradeInfoDataType.TICKET_PRICE ? info with { value = "+" + info.value } : info);
}
