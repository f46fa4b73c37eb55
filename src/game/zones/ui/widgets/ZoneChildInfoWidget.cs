/*
 * Fills the card of one child zone and passes its button clicks to the menu's listener. SetData
 * binds the child and writes what does not depend on its state; Refresh then writes levels, price
 * and visibility. Between refreshes TickInternal repeats just the two parts that building can
 * change, RefreshNextLevel and RefreshBuild. All of them read Child, so SetData has to come first.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>A workplace in the menu of its building: somebody can be hired for it, or helped to do better.</summary>
public sealed partial class ZoneChildInfoWidget : ComposedWidget
{
    const string HireButtonName = "HireButton";
    const string ImproveButtonName = "ImproveButton";
    const string IMPROVE_LABEL_KEY = "UI_IMPROVE";
    const string WATCH_LABEL_KEY = "UI_WATCH";

    readonly TierUpgradeInfoWidget tierUpgradeInfoWidget = new();
    readonly ZoneIconBackgroundWidget iconWidget = new();

    UIObject availableGroup = null!;
    UIObject unavailableGroup = null!;
    UIObject maxLevelGroup = null!;
    UIObject countdownGroup = null!;
    UIObject levelingLabel = null!;
    Label childNameLabel = null!;
    Label offerLabel = null!;
    Label levelAmountLabel = null!;
    Label countdownLabel = null!;
    Label nextLevelLabel = null!;
    Label improveButtonLabel = null!;
    ButtonBase improveButton = null!;
    BuyButton hireButton = null!;
    Slider levelProgressSlider = null!;

    IZoneMenuEventsListener? listener;

    public KinetraZoneController Child { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(hireButton, OnHireButtonClicked), (improveButton, OnImproveButtonClicked)];

    [Inject]
    UIZonesAdapter zonesAdapter { get; set; } = null!;

    [Inject]
    ZoneLevelUpService levelUps { get; set; } = null!;

    public void SetData(KinetraZoneController child, IZoneMenuEventsListener listener, int index)
    {
        (Child, this.listener) = (child, listener);
        // The index sets the buttons of several cards apart: index 2 gives HireButton2 and
        // ImproveButton2.
        hireButton.Object.Name = HireButtonName + index;
        improveButton.Object.Name = ImproveButtonName + index;
        offerLabel.Text = zonesAdapter.GetZoneDescription(child);
        tierUpgradeInfoWidget.SetData(child);
        iconWidget.SetData(child);
    }

    public void Refresh()
    {
        tierUpgradeInfoWidget.Refresh();
        iconWidget.Refresh();
        availableGroup.IsActive = improveButton.Object.IsActive = Child.IsBuilt;
        unavailableGroup.IsActive = !Child.IsBuilt;
        maxLevelGroup.IsActive = Child.IsAtMaxLevel;
        childNameLabel.Text = zonesAdapter.GetZoneName(Child);
        levelAmountLabel.Object.IsActive = Child.IsBuilt;
        levelAmountLabel.Text = string.Format(Engine.Texts.Get("UI_LEVEL_X"), Child.Level);
        // Offers to watch once both level and tier are at their end. At the highest level with
        // tiers left, the button still offers to improve.
        improveButtonLabel.Text = Engine.Texts.Get(Child.IsAtMaxLevel && Child.Upgrades.TierIsAtMax ? WATCH_LABEL_KEY : IMPROVE_LABEL_KEY);
        levelProgressSlider.Value = Child.Upgrades.Progress;
        RefreshNextLevel();
        hireButton.SetValue(zonesAdapter.GetBuildCost(Child));
        RefreshBuild();
    }

    /// <summary>Builders come home while the player looks, or while another menu lies over this one.</summary>
    protected override void TickInternal(float deltaTime)
    {
        // Level text, price and the built and unbuilt groups are not touched here; they wait for
        // the next Refresh.
        RefreshNextLevel();
        RefreshBuild();
    }

    /// <summary>A full bar says nothing more, so the way to the next level takes its place.</summary>
    void RefreshNextLevel()
    {
        // With all tiers done at level 3 of 5, the bar gives way to the label. At the highest
        // level there is no next one to announce, so the bar stays.
        var isComplete = Child.Upgrades.TierIsAtMax && !Child.IsAtMaxLevel;
        var canRise = levelUps.CanStartLevelUp(Child);
        levelProgressSlider.Object.IsActive = !isComplete;
        // While the builders work the label is hidden too, and the countdown speaks instead.
        nextLevelLabel.Object.IsActive = isComplete && !Child.IsBuilding;
        // At level 3 a child that can rise is announced as ready for level 4; otherwise the text
        // names the goal still to be met.
        nextLevelLabel.Text = canRise
            ? string.Format(Engine.Texts.Get("UI_ZONE_READY_FOR_LEVEL"), Child.Level + 1)
            : zonesAdapter.GetNextLevelGoal(Child);
        nextLevelLabel.Color = canRise ? Palette.Teal : Palette.SecondInk;
    }

    void RefreshBuild()
    {
        levelingLabel.IsActive = Child.IsBuilding;
        // The countdown also shows before hiring, when it tells how long the work would take; the
        // levelling label beside it waits until the builders are there.
        countdownGroup.IsActive = Child.IsBuilding || !Child.IsBuilt;
        hireButton.Object.IsActive = !Child.IsBuilt && !Child.IsBuilding;
        // Hiring is the first level-up, so it obeys the same check as later ones. A hidden button
        // is left as it was.
        if (hireButton.Object.IsActive)
            hireButton.SetInteractable(levelUps.CanStartLevelUp(Child));
        countdownLabel.Text = zonesAdapter.GetTimeToNextLevel(Child).ToCronometer(TIME_UNIT.SECOND, TIME_UNIT.HOUR);
    }

    /// <summary>
    /// Before SetData there is no listener, and a click does nothing.
    /// </summary>
    void OnHireButtonClicked() => listener?.OnHireButtonClicked(Child);

    void OnImproveButtonClicked() => listener?.OnImproveButtonClicked(Child);
}
