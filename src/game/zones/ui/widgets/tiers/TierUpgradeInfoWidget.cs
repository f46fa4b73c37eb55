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

    protected virtual IEnumerable<UIZonesAdapter.UpgradeInfoData> GetInfoData(KinetraZoneController zone) =>
        zonesAdapter.GetUpgradeInfoData(zone);
}
