using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Wages;

/// <summary>Shows the balance that the wages leave.</summary>
public sealed class WagesEventsListener : IWagesEventsListener
{
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    public void OnWagesUpdated(float totalWageCost) => Header.RefreshEconomyBalance();
}
