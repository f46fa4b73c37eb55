using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A number that counts, up or down, to each new amount.</summary>
public class CounterWidget : ComposedWidget
{
    public required Label amountLabel { get; init; }

    public float animationDuration { get; init; } = .5f;

    /// <summary>Where the last count ended, and the next begins.</summary>
    protected double CurrentAmount { get; private set; }

    public void SetAmount(double amount) =>
        MoneyUtils.TweenMoney(amountLabel, CurrentAmount, amount, animationDuration).OnComplete(() =>
        {
            CurrentAmount = amount;
            OnCounted();
        });

    protected virtual void OnCounted() { }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        CurrentAmount = 0;
    }
}
