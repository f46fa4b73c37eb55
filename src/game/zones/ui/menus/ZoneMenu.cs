using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows a building: what its next level costs, and who works in it.</summary>
public sealed partial class ZoneMenu : ZoneFocusMenu
{
    readonly ZoneParentInfoWidget zoneParentInfoWidget = new();
    readonly ZoneLocalSubsection filmSet = new();
    readonly ZoneMarketingSubsection marketing = new();
    readonly PooledRows<ZoneChildInfoWidget> zoneChildInfoWidgets = new(() => new ZoneChildInfoWidget().Build());

    protected override IEnumerable<IWidget> Widgets => [.. base.Widgets, zoneParentInfoWidget, filmSet, marketing];

    [Inject]
    IZoneMenuEventsListener listener { get; set; } = null!;

    public override void SetData(KinetraZoneController zone)
    {
        base.SetData(zone);
        zoneParentInfoWidget.SetData(zone, listener);
        filmSet.SetData(zone);
        marketing.SetData(zone);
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
        RefreshFilm();
    }

    /// <summary>While a menu lay over this one, a film may have begun or ended, and a campaign have ended or been researched.</summary>
    protected override void GainFocusInternal()
    {
        base.GainFocusInternal();
        RefreshFilm();
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        zoneChildInfoWidgets.Clear();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        foreach (var row in zoneChildInfoWidgets.Shown)
            row.Tick(deltaTime);
    }

    void RefreshFilm()
    {
        filmSet.Refresh();
        marketing.Refresh();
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
