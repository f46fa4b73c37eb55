/*
 * Shows one prize of a tier as an amount with its currency icon, and as a check mark once it is
 * won. Build comes first, then SetData, which places and fills it from the tier's static model,
 * then Refresh, which compares the progress with the prize's threshold.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>A prize on the way to the next level, at the place of the bar where it is won.</summary>
public sealed class TierProgressRewardWidget : Component
{
    public const string MONEY_RESOURCE_ID = "money";
    public const string GEMS_RESOURCE_ID = "gems";

    UIObject incompleteElements = null!;
    UIObject checkIcon = null!;
    UIObject moneyIcon = null!;
    UIObject gemsIcon = null!;
    Label rewardAmount = null!;
    UpgradeTierStaticModel staticModel = null!;
    int index;

    /// <summary>
    /// The ignored layout element keeps the parent's layout from moving the prize, so that PlaceAt
    /// can position it by anchors.
    /// </summary>
    public UIObject Build() => new UIObject("Reward")
    {
        this,
        new LayoutElement { IsIgnored = true },
        new FitContent { Width = true },
        new StackLayout { Direction = StackDirection.Right, Align = StackAlign.Center, Spacing = 6 },
        new Row(6)
        {
            new Icon("icon_money", 44).Keep(out moneyIcon),
            new Icon("icon_gems", 44).Keep(out gemsIcon),
            Text.Small("", Palette.Ink).As(out rewardAmount),
        }.Keep(out incompleteElements),
        Icon.Glyph("check", Palette.Green, 48).Keep(out checkIcon),
    };

    /// <summary>
    /// The three prize arrays run in parallel, so the index must be valid in progressPrizes, prize
    /// and prizeResource alike. A resource that is neither money nor gems shows its amount without
    /// an icon.
    /// </summary>
    public void SetData(UpgradeTierStaticModel staticModel, int index)
    {
        (this.staticModel, this.index) = (staticModel, index);
        PlaceAt(staticModel.progressPrizes[index]);
        rewardAmount.Text = staticModel.prize[index].ToDotSeparated("N0");
        moneyIcon.IsActive = staticModel.prizeResource[index] == MONEY_RESOURCE_ID;
        gemsIcon.IsActive = staticModel.prizeResource[index] == GEMS_RESOURCE_ID;
    }

    public void Refresh(ZoneUpgradesSubController upgrades)
    {
        // Reaching the threshold exactly counts as won: a prize at 0.5 is checked when Progress is
        // 0.5.
        checkIcon.IsActive = upgrades.Progress >= staticModel.progressPrizes[index];
        incompleteElements.IsActive = !checkIcon.IsActive;
    }

    /// <summary>Whatever its width, the prize never sticks out over the end of the bar.</summary>
    void PlaceAt(float progress)
    {
        var rect = ((UIObject)Object).Rect;
        // The threshold serves as a share of the width, so 0.25 sits a quarter of the way along,
        // at half height.
        rect.Anchors = Anchors.At(progress, .5f);
        rect.Pivot = rect.Anchors.NaturalPivot;
    }
}
