/*
 * Keeps a column with one row per upgrade. The list is itself the listener of its rows and passes
 * their purchases to the external one given in SetData.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Upgrades;

namespace Orvanta.Kinetra.UI;

/// <summary>Everything that can be improved at a workplace's present level.</summary>
public sealed class TierUpgradeElementsListWidget : BaseWidget, ITierUpgradeElementWidgetEventsListener
{
    readonly PooledRows<TierUpgradeElementWidget> elements = new(() => new TierUpgradeElementWidget().Build());

    IEnumerable<UpgradeController> upgrades = [];
    ITierUpgradeElementWidgetEventsListener? externalListener;

    public UIObject Build() => new Column { this, elements };

    public void SetData(IEnumerable<UpgradeController> upgrades, ITierUpgradeElementWidgetEventsListener externalListener)
    {
        (this.upgrades, this.externalListener) = (upgrades, externalListener);
        Refresh();
    }

    /// <summary>
    /// The stored sequence is gone through again on each call. Index pairs each upgrade with its
    /// position, from which the row names its button.
    /// </summary>
    public void Refresh() => elements.Renew(upgrades.Index(), (element, upgrade) => element.SetData(upgrade.Item, this, upgrade.Index));

    public void OnLevelUpUpgrade(UpgradeController upgrade) => externalListener?.OnLevelUpUpgrade(upgrade);

    protected override void DisposeInternal() => elements.Clear();

    protected override void TickInternal(float deltaTime)
    {
        // The rows get their ticks from here, which keeps their buy buttons up to date.
        foreach (var element in elements.Shown)
            element.Tick(deltaTime);
    }
}
