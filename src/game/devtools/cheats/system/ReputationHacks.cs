/*
 * Adds a fixed 1000 to the reputation, then reads the amount back from the service and logs it as
 * a warning.
 */
using Orvanta.Kinetra.Modules.Reputation;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Makes the studio more famous.</summary>
public sealed class ReputationHacks : Hacks
{
    [Inject]
    IReputationService Reputation { get; set; } = null!;

    public void AddReputation()
    {
        Reputation.AddAmount(1000);
        Log.Warning($"#HACK# Current reputation = {Reputation.Amount}");
    }
}
