/*
 * Shows one lot in two states: before the build with price and free builders, during it with the
 * price of finishing now. SetData chooses the lot and Refresh fills the labels; after that each
 * tick renews what can change. Clicks go to the listener, which does the actual work.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Zones;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Offers to build on an empty lot, and shows how far the builders are.</summary>
public sealed partial class BuildMenu : ZoneFocusMenu
{
    const string BUSY_BUILDERS_COLOR = "busy_builders";

    readonly BuildingPictureWidget picture = new();

    /// <summary>
    /// Build sets these fields through its out parameters; until then they are null.
    /// </summary>
    BuyButton buildButton = null!;
    BuyButton completeButton = null!;
    Image hammerImage = null!;
    UIObject alertImage = null!;
    Label buildersAmountLabel = null!;
    Label descriptionLabel = null!;
    Label countdownLabel = null!;
    Label noBuildersLabel = null!;
    UIObject buildersPanel = null!;
    UIObject noBuildersReason = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(buildButton, OnBuildButtonClicked), (completeButton, OnFinishButtonClicked)];

    [Inject]
    IBuildMenuEventsListener Listener { get; set; } = null!;

    [Inject]
    IBuildersSystem BuildersSystem { get; set; } = null!;

    [Inject]
    UIZonesAdapter ZonesAdapter { get; set; } = null!;

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    /// <summary>
    /// Leaves the labels and buttons as they are, so Refresh has to follow.
    /// </summary>
    public override void SetData(KinetraZoneController zone)
    {
        base.SetData(zone);
        picture.Show(zone);
    }

    public void Refresh()
    {
        RefreshButtons();
        RefreshBuilders();
        // The description depends only on the lot, so ticks don't renew it.
        descriptionLabel.Text = Engine.Texts.Get($"UI_{Zone.ID}_BUILD_DESC");
        RefreshCountdown();
    }

    public override void OnGemsSpendSuccess() => Refresh();

    /// <summary>Money comes in and builders come home while the player reads.</summary>
    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Ends the tick here, because the lines below would show the price and time of the
        // following level for a lot that is already built.
        if (Zone.IsBuilt)
        {
            Listener.OnBuiltMeanwhile();
            return;
        }
        RefreshButtons();
        RefreshBuilders();
        RefreshCountdown();
    }

    void RefreshButtons()
    {
        // The two buttons take turns, and only the active one gets a price.
        buildButton.Object.IsActive = !Zone.IsBuilding;
        completeButton.Object.IsActive = Zone.IsBuilding;
        if (Zone.IsBuilding)
        {
            completeButton.SetValue(ZonesAdapter.GetFinishCost(Zone));
            completeButton.Refresh();
        }
        else
        {
            buildButton.SetValue(ZonesAdapter.GetBuildCost(Zone));
            // An idle builder alone isn't enough; the lot's own requirements must be met too.
            buildButton.SetInteractable(BuildersSystem.ThereIsAnyIdle && Zone.MeetBuildingRequirements());
        }
    }

    void RefreshBuilders()
    {
        // With no one idle, 0/3 turns red, the alert shows and the hammer is tinted; 2/3 stays
        // plain. The reason is hidden during a build here, when nobody is waiting for a builder.
        var (idle, all) = (BuildersSystem.IdleBuilders.Count, BuildersSystem.Builders.Count);
        buildersPanel.IsActive = !Zone.IsBuilding;
        buildersAmountLabel.Text = idle == 0 ? $"<color=#F32559>{idle}</color>/{all}" : $"{idle}/{all}";
        noBuildersReason.IsActive = idle == 0 && !Zone.IsBuilding;
        noBuildersLabel.Text = ZonesAdapter.GetNoBuildersReason();
        alertImage.IsActive = idle == 0;
        hammerImage.Color = idle == 0 ? ColorLibrary.GetAssociatedColor(BUSY_BUILDERS_COLOR) : SKColors.White;
    }

    /// <summary>
    /// One label serves both states: the full duration before the build, the remaining seconds
    /// during it.
    /// </summary>
    void RefreshCountdown() =>
        countdownLabel.Text = ZonesAdapter.GetTimeToNextLevel(Zone).ToCronometer(TIME_UNIT.SECOND, TIME_UNIT.HOUR);

    void OnBuildButtonClicked()
    {
        // The listener goes first, so that Refresh already sees a build that has just begun and
        // swaps the buttons.
        Listener.OnBuildButtonClicked();
        Refresh();
    }

    void OnFinishButtonClicked() => Listener.OnFinishButtonClicked();
}

/// <summary>Carries out what the player decides in the <see cref="BuildMenu"/>.</summary>
public interface IBuildMenuEventsListener
{
    void OnBuildButtonClicked();

    void OnFinishButtonClicked();

    /// <summary>The builders have finished while something else lay over the menu.</summary>
    void OnBuiltMeanwhile();
}
