using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.EconomyBalance;

/// <summary>Shows what the studio earns whenever a source opens or dries up, and lets the player notice when it is paid.</summary>
public sealed class EconomyBalanceEventsListener : IEconomyBalanceEventsListener
{
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    [Inject]
    ResourcesEffectsView Effects { get; set; } = null!;

    public void OnEconomyBalanceTick(float moneyEarned)
    {
        if (moneyEarned > 0 && Header.IsInSight)
            Effects.Money?.Sparkle();
    }

    public void OnExternalIncomeAdded() => Header.RefreshEconomyBalance();

    public void OnExternalIncomeRemoved() => Header.RefreshEconomyBalance();
}
