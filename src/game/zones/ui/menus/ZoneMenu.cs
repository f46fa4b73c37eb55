using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows a building: what its next level costs, and who works in it.</summary>
public sealed partial class ZoneMenu : KinetraMenu
{
    readonly ZoneParentInfoWidget zoneParentInfoWidget = new();
    readonly PooledRows<ZoneChildInfoWidget> zoneChildInfoWidgets = new(() => new ZoneChildInfoWidget().Build());

    TitleMenuWidget titleWidget = null!;

    public override bool ShowHeader => true;

    public KinetraZoneController Zone { get; private set; } = null!;

    protected override IEnumerable<IWidget> Widgets => [titleWidget, zoneParentInfoWidget];

    [Inject]
    IZoneMenuEventsListener listener { get; set; } = null!;

    [Inject]
    ZoneFocusService Focus { get; set; } = null!;

    public void SetData(KinetraZoneController zone)
    {
        Zone = zone;
        Focus.Remember();
        titleWidget.SetData(zone);
        zoneParentInfoWidget.SetData(zone, listener);
        Refresh();
    }

    /// <summary>Workplaces that can't be set up yet aren't shown.</summary>
    public void Refresh()
    {
        zoneParentInfoWidget.Refresh();
        var children = Zone.Hierarchy.Find<KinetraZoneController>(child => child.IsBuilt || child.IsBuildable);
        if (!children.SequenceEqual(zoneChildInfoWidgets.Shown.Select(row => row.Child)))
            zoneChildInfoWidgets.Renew(children.Index(), (row, child) => row.SetData(child.Item, listener, child.Index));
        foreach (var row in zoneChildInfoWidgets.Shown)
            row.Refresh();
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        zoneChildInfoWidgets.Clear();
    }

    protected override void PreShow()
    {
        base.PreShow();
        Focus.Focus(Zone);
    }

    protected override void PreHide()
    {
        base.PreHide();
        Focus.Unfocus(Zone);
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        foreach (var row in zoneChildInfoWidgets.Shown)
            row.Tick(deltaTime);
    }
}

/// <summary>Carries out what the player decides in the <see cref="ZoneMenu"/>.</summary>
public interface IZoneMenuEventsListener
{
    void OnUpgradeButtonClicked();

    void OnCompleteButtonClicked();

    void OnHireButtonClicked(KinetraZoneController child);

    void OnImproveButtonClicked(KinetraZoneController child);
}
