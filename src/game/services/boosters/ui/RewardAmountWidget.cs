/*
 * Shows a booster's reward as a text with an icon. Build creates the label and the icon that
 * SetData fills, so it has to run first. The booster supplies the text and the icon's name, and a
 * helper for images shows the resource that a booster brings.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>A booster's reward with its icon.</summary>
public sealed class RewardAmountWidget : BaseWidget
{
    Image icon = null!;
    Label label = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public UIObject Build() => new Chip(Palette.Paper, height: 124, margin: 36)
    {
        this, new Icon(size: 84).As(out icon), Text.Hero().As(out label),
    };

    public void SetData(VideoBoosterController booster)
    {
        // The booster formats its own reward, since the money booster overrides the format.
        label.Text = booster.FormatReward(booster.GetRewardAmount());
        label.Color = booster.Type == eVideoBoosterType.HARD_CURRENCY ? Palette.Teal : Palette.Green;
        icon.Sprite = Assets.ProvideResourceByName<Sprite>(booster.RewardIconName);
    }
}

static class BoosterImages
{
    /// <summary>Shows which resource a booster brings; for the other kinds the image is hidden.</summary>
    public static void ShowResourceOf(this Image image, VideoBoosterController booster, IAssetProvider assets)
    {
        image.Object.IsActive = booster is MoreResourcesVideoBoosterController;
        if (image.Object.IsActive)
            image.Sprite = assets.ProvideResourceByName<Sprite>(booster.RewardIconName);
    }
}
