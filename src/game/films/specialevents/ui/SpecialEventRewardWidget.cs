/*
 * Shows one reward as an icon, a caption and a coloured value, all of which come from the adapter.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

/// <summary>One thing that has come of an answer, for better or worse.</summary>
public sealed class SpecialEventRewardWidget : BaseWidget
{
    Image _rewardImage = null!;
    Label _rewardAmountLabel = null!;
    Label captionLabel = null!;

    [Inject]
    UISpecialEventsAdapter Adapter { get; set; } = null!;

    /// <summary>
    /// Must run before SetData, as it creates the image and labels that SetData fills.
    /// </summary>
    public UIObject Build() => new Inset
    {
        this,
        new Row(20, justify: StackAlign.Center)
        {
            new Icon(size: 96).As(out _rewardImage),
            new Column(0) { Text.Small().As(out captionLabel), Text.Title().As(out _rewardAmountLabel) },
        },
    };

    /// <summary>
    /// Reads the value once. No tick refreshes it, so a later change in the film shows only after
    /// another call.
    /// </summary>
    public void SetData(int filmId, SpecialEventRewardStaticModel reward)
    {
        _rewardImage.Sprite = Adapter.GetIconForRewardType(reward);
        _rewardAmountLabel.Color = Adapter.GetTextColorForReward(reward);
        _rewardAmountLabel.Text = Adapter.GetValueTextForReward(filmId, reward);
        captionLabel.Text = Adapter.GetCaptionForReward(reward);
    }
}
