/*
 * Shows how far a zone is within its tier and lets the player raise it or hurry its builders with
 * one button. SetData fills everything for a zone and must precede Refresh and the ticks, which
 * read currentZone. Each tick works out again which rows are visible and what the button says,
 * since building time and idle builders change by themselves. A click is passed to the listener,
 * which gets the zone along with it.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Hears that the player wants a workplace to rise, or its builders to hurry.</summary>
public interface ITierStatusWidgetEventsListener
{
    void OnLevelUpButtonClicked(KinetraZoneController zone);

    void OnAccelerateLevelUpButtonClicked(KinetraZoneController zone);
}

/// <summary>How far a workplace is on its way to the next level. Once everything is improved, it can be raised here.</summary>
public sealed partial class TierStatusWidget : ComposedWidget
{
    readonly TierProgressWidget progress = new();
    readonly TierUpgradeInfoWidget infoWidget = new();
    readonly ZoneIconBackgroundWidget iconWidget = new();

    UIObject maxGroup = null!;
    UIObject currentLevelElements = null!;
    UIObject nextLevelElements = null!;
    UIObject nextLevelBadge = null!;
    UIObject noBuilderReason = null!;
    Label titleLabel = null!;
    Label goalLabel = null!;
    Label noBuilderLabel = null!;
    Label currentLevelTierLabel = null!;
    Label nextLevelTierLabel = null!;
    ExtendedLabelButton nextLevelButton = null!;

    KinetraZoneController currentZone = null!;
    ITierStatusWidgetEventsListener? listener;

    protected override IEnumerable<IWidget> Widgets => [nextLevelButton];

    [Inject]
    UIZonesAdapter zonesAdapter { get; set; } = null!;

    [Inject]
    IBuildersSystem buildersSystem { get; set; } = null!;

    public void SetData(KinetraZoneController zone, ITierStatusWidgetEventsListener listener)
    {
        (currentZone, this.listener) = (zone, listener);
        infoWidget.SetData(zone);
        progress.SetData(zone.Upgrades);
        iconWidget.SetData(zone);
        // The tier index counts from zero, so index 0 reads "1" on the left badge and "2" on the
        // right.
        currentLevelTierLabel.Text = (zone.CurrentTierIndex + 1).ToDotSeparated("N0");
        nextLevelTierLabel.Text = (zone.CurrentTierIndex + 2).ToDotSeparated("N0");
        titleLabel.Text = zonesAdapter.GetZoneName(zone);
        RefreshElements();
        RefreshButton();
    }

    /// <summary>
    /// For changes within the same zone, such as a bought improvement. The button is brought up to
    /// date by the tick.
    /// </summary>
    public void Refresh()
    {
        RefreshElements();
        progress.Refresh();
        infoWidget.Refresh();
    }

    protected override void SubscribeToEventsInternal()
    {
        base.SubscribeToEventsInternal();
        // Assigned, not added, so subscribing twice still leaves one handler, and null is enough
        // to remove it.
        nextLevelButton.onClickEvent = OnNextLevelButtonClicked;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        base.UnSubscribeToEventsInternal();
        nextLevelButton.onClickEvent = null;
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        RefreshElements();
        RefreshButton();
    }

    /// <summary>The button stays while builders work, so that they can be hurried.</summary>
    void RefreshElements()
    {
        // The top level alone isn't enough for the trophy; the improvements of its tier must be
        // finished too.
        maxGroup.IsActive = currentZone.IsAtMaxLevel && currentZone.Upgrades.TierIsAtMax;
        nextLevelElements.IsActive = currentZone.IsBuilding || currentZone.CanLevelUp();
        // Relies on the line above: the goal and the button are never shown together, and at the
        // top level the goal is hidden as well.
        currentLevelElements.IsActive = !nextLevelElements.IsActive && !currentZone.IsAtMaxLevel;
        // Explains a button that is shown but disabled: the zone could rise, yet no builder is
        // idle.
        noBuilderReason.IsActive = nextLevelElements.IsActive && !currentZone.IsBuilding && !buildersSystem.ThereIsAnyIdle;
        nextLevelBadge.IsActive = !currentZone.IsAtMaxLevel;
        if (currentLevelElements.IsActive)
            goalLabel.Text = zonesAdapter.GetNextLevelGoal(currentZone);
        if (noBuilderReason.IsActive)
            noBuilderLabel.Text = zonesAdapter.GetNoBuildersReason();
    }

    void RefreshButton()
    {
        var isBuilding = currentZone.IsBuilding;
        // One button has two prices: finishing at once while builders work, otherwise starting the
        // next level.
        var price = isBuilding ? zonesAdapter.GetFinishCost(currentZone) : zonesAdapter.GetBuildCost(currentZone);
        var time = zonesAdapter.GetTimeToNextLevel(currentZone)
            .ToShortReadableTime(IntExtensions.AllUnits, TIME_UNIT.SECOND, TIME_UNIT.DAY);
        nextLevelButton.SetData(price, "", time, isBuilding);
        // Hurrying needs no idle builder, so the button stays active during building even when all
        // are busy.
        nextLevelButton.SetButtonActive(isBuilding || buildersSystem.ThereIsAnyIdle);
        nextLevelButton.SetButtonLabel(Engine.Texts.Get(isBuilding ? "UI_FINISH_NOW" : "UI_UPGRADE"));
    }

    void OnNextLevelButtonClicked()
    {
        // Asks for the state at the moment of the click, as building may have ended since the
        // label was last set.
        if (currentZone.IsBuilding)
            listener?.OnAccelerateLevelUpButtonClicked(currentZone);
        else
            listener?.OnLevelUpButtonClicked(currentZone);
    }
}
