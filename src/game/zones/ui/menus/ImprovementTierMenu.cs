/*
 * Joins a title, the tier status and the list of improvements for one workplace. SetData hands the
 * zone to all three and names this menu as the listener of the last two. Their clicks come back
 * here and go on to the controller.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Sells the improvements of a workplace, and its next level once all of them are bought.</summary>
public sealed partial class ImprovementTierMenu : KinetraMenu, ITierStatusWidgetEventsListener, ITierUpgradeElementWidgetEventsListener
{
    readonly TierStatusWidget tierStatus = new();
    readonly TierUpgradeElementsListWidget upgradesList = new();

    TitleMenuWidget title = null!;

    public override bool ShowHeader => true;

    /// <summary>
    /// Null until the first SetData; closing doesn't clear it, so the controller checks visibility
    /// before it gives the zone out.
    /// </summary>
    public KinetraZoneController? Zone { get; private set; }

    protected override IEnumerable<IWidget> Widgets => [title, upgradesList, tierStatus];

    [Inject]
    IImprovementTierMenuEventsListener Listener { get; set; } = null!;

    public void SetData(KinetraZoneController zone)
    {
        Zone = zone;
        title.SetData(zone);
        tierStatus.SetData(zone, this);
        upgradesList.SetData(zone.Upgrades.Upgrades, this);
    }

    public void Refresh() => tierStatus.Refresh();

    public void OnLevelUpButtonClicked(KinetraZoneController zone)
    {
        // The status is renewed after the listener has acted, so it shows the outcome. Speeding up
        // has no such step here, since the controller passes Refresh along as a callback.
        Listener.OnLevelUpZone(zone);
        tierStatus.Refresh();
    }

    public void OnAccelerateLevelUpButtonClicked(KinetraZoneController zone) => Listener.OnAccelerateLevelUpZone(zone);

    public void OnLevelUpUpgrade(UpgradeController upgrade)
    {
        Listener.OnLevelUpUpgrade(upgrade);
        tierStatus.Refresh();
    }
}

/// <summary>Carries out what the player decides in the <see cref="ImprovementTierMenu"/>.</summary>
public interface IImprovementTierMenuEventsListener
{
    void OnLevelUpZone(KinetraZoneController zone);

    void OnAccelerateLevelUpZone(KinetraZoneController zone);

    void OnLevelUpUpgrade(UpgradeController upgrade);
}
