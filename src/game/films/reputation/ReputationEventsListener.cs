using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Reputation;

/// <summary>Lets the header count up to the studio's new fame.</summary>
public sealed class ReputationEventsListener : IReputationEventsListener
{
    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    public void OnReputationAdded(uint amount) => Header.Refresh();
}
