/*
 * Draws a tier's progress bar with a row of prizes over it. SetData takes the zone's upgrades and
 * calls Refresh, which can then be repeated after each purchase.
 */
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>How far the improvements of a level are bought, with the prizes on the way.</summary>
public sealed class TierProgressWidget : Component
{
    const float RewardHeight = 52;

    readonly PooledRows<TierProgressRewardWidget> rewards = new(() => new TierProgressRewardWidget().Build());

    Slider progress = null!;
    ZoneUpgradesSubController? upgrades;

    public UIObject Build() => new Column(4)
    {
        this,
        new UIObject("Rewards") { rewards }.High(RewardHeight),
        new ProgressBar().As(out progress),
    };

    public void SetData(ZoneUpgradesSubController upgrades)
    {
        this.upgrades = upgrades;
        // Set outright, so that a newly shown zone doesn't start from the bar of the one before.
        progress.Value = upgrades.Progress;
        Refresh();
    }

    public void Refresh()
    {
        if (upgrades is null)
            return;
        progress.RunTo(upgrades.Progress);
        // The tier is read afresh each time, because it is replaced when the zone enters another;
        // without one, no prizes are shown.
        var template = upgrades.Tier?.model.staticModel;
        rewards.Show(Enumerable.Range(0, template?.progressPrizes.Length ?? 0), (reward, index) =>
        {
            reward.SetData(template!, index);
            reward.Refresh(upgrades);
        });
    }
}
