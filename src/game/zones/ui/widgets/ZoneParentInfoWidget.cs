/*
 * Shows a zone's level, built children and coming gains, and offers either to start its next level
 * or to finish the one under way. SetData must come before Refresh and the first tick, since both
 * read Parent. Refresh fills the whole page except the sign, while a tick redoes only what hangs
 * on time and builders, through RefreshNextLevel. Clicks change nothing here; they are passed to
 * the listener.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The building itself in its menu: what it gives by now, and what stands between it and its next level.</summary>
public sealed partial class ZoneParentInfoWidget : ComposedWidget
{
    const string RESEARCHED = "INVESTIGATION_RESEARCHED";
    const string RESEARCH_NAME = "NAME";

    readonly TierUpgradeInfoParentWidget tierUpgradeInfoParentWidget = new();
    readonly ZoneIconBackgroundWidget icon = new();
    readonly BuildingPictureWidget picture = new();

    UIObject upgradeableGroup = null!;
    UIObject unupgradeableGroup = null!;
    UIObject requirimentPanel = null!;
    UIObject gainsGroup = null!;
    Label descriptionLabel = null!;
    Label gainsLabel = null!;
    Label childrenAmountLabel = null!;
    Label levelAmountLabel = null!;
    Label countdownLabel = null!;
    Label requirimentLabel = null!;
    BuyButton upgradeButton = null!;
    BuyButton completeButton = null!;

    IZoneMenuEventsListener? listener;

    public KinetraZoneController Parent { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(upgradeButton, OnUpgradeButtonClicked), (completeButton, OnCompleteButtonClicked)];

    [Inject]
    UIZonesAdapter zonesAdapter { get; set; } = null!;

    [Inject]
    IBuildersSystem buildersSystem { get; set; } = null!;

    /// <summary>
    /// The sign and the info rows are drawn at once; the labels, picture and groups wait for
    /// Refresh.
    /// </summary>
    public void SetData(KinetraZoneController zone, IZoneMenuEventsListener listener)
    {
        (Parent, this.listener) = (zone, listener);
        tierUpgradeInfoParentWidget.SetData(zone);
        icon.SetData(zone);
    }

    public void Refresh()
    {
        var built = zonesAdapter.GetBuiltChildren(Parent);
        tierUpgradeInfoParentWidget.Refresh();
        picture.Show(Parent);
        upgradeableGroup.IsActive = !Parent.IsAtMaxLevel;
        unupgradeableGroup.IsActive = Parent.IsAtMaxLevel;
        descriptionLabel.Text = zonesAdapter.GetZoneDescription(Parent);
        gainsGroup.IsActive = !Parent.IsAtMaxLevel;
        // At the top level there is no next one to ask about, so the adapter isn't called and the
        // text is emptied.
        gainsLabel.Text = Parent.IsAtMaxLevel ? "" : zonesAdapter.GetNextLevelGains(Parent);
        // The total is what stands plus what can still be built: 3 built and 2 buildable read
        // "3/5".
        childrenAmountLabel.Text = $"{built}/{built + zonesAdapter.GetBuildableChildren(Parent)}";
        levelAmountLabel.Text = string.Format(Engine.Texts.Get("UI_LEVEL_X"), Parent.Level);
        RefreshNextLevel();
    }

    protected override void TickInternal(float deltaTime) => RefreshNextLevel();

    /// <summary>Builders go on, come home, or are sent elsewhere while the player looks.</summary>
    void RefreshNextLevel()
    {
        var isBuilding = Parent.IsBuilding;
        // Both are needed: an idle builder, and a zone that meets its own conditions for rising.
        var mayRise = buildersSystem.ThereIsAnyIdle && Parent.CanLevelUp();
        upgradeButton.Object.IsActive = !isBuilding;
        completeButton.Object.IsActive = isBuilding;
        if (isBuilding)
        {
            completeButton.SetValue(zonesAdapter.GetFinishCost(Parent));
            completeButton.Refresh();
        }
        else
        {
            upgradeButton.SetValue(zonesAdapter.GetUpgradeCost(Parent));
            upgradeButton.SetInteractable(mayRise);
        }
        countdownLabel.Text = zonesAdapter.GetTimeToNextLevel(Parent).ToCronometer(TIME_UNIT.SECOND, TIME_UNIT.HOUR);
        // The reason appears only where the upgrade button is shown but can't be pressed. At the
        // top level nothing is missing, so it stays hidden.
        requirimentPanel.IsActive = !isBuilding && !mayRise && !Parent.IsAtMaxLevel;
        if (requirimentPanel.IsActive)
            requirimentLabel.Text = GetRequirement();
    }

    /// <summary>
    /// Names a single obstacle, the first that applies: no idle builder, then a missing
    /// investigation, then unfinished improvements.
    /// </summary>
    string GetRequirement()
    {
        if (!buildersSystem.ThereIsAnyIdle)
            return zonesAdapter.GetNoBuildersReason();
        var next = Parent.Level + 1;
        // MeetRequirements is asked first, so that prerequisites are looked up by level only when
        // something is unmet. If none of their names speaks of research, the general text about
        // improvements is used.
        if (Parent.MeetRequirements(next) == eRequirementResult.OK
            || Parent.PrerequisitesByLevel[next].names.FirstOrDefault(name => name.Contains(RESEARCHED)) is not { } research)
        {
            return Engine.Texts.Get("UI_ZONE_UPGRADES_REQUIRED");
        }
        // The text key is made from the prerequisite's name: "INVESTIGATION_RESEARCHED_7" becomes
        // "NAME_7", looked up among the "INVESTIGATIONS" texts.
        var name = Engine.Texts.Get(research.Replace(RESEARCHED, RESEARCH_NAME), "INVESTIGATIONS");
        return string.Format(Engine.Texts.Get("UI_ZONE_INVESTIGATION_REQUIRED"), name);
    }

    void OnUpgradeButtonClicked() => listener?.OnUpgradeButtonClicked();

    void OnCompleteButtonClicked() => listener?.OnCompleteButtonClicked();
}
