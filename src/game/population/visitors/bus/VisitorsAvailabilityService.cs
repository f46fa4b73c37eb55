/*
 * Allows tours only when enough time has passed, the reputation suffices and no tutorial runs.
 */
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Decides whether the studio receives tours.</summary>
public interface IVisitorsAvailabilityService
{
    bool AreVisitorsAllowed();
}

public sealed class VisitorsAvailabilityService(
    GameTime time, IReputationService reputation, ITutorialsService tutorials, VisitorSettings settings) : IVisitorsAvailabilityService
{
    const double QuietSecondsAfterStart = 30;

    /// <summary>
    /// The generator asks this before it sends a bus, so one already under way carries on when the
    /// answer turns false.
    /// </summary>
    public bool AreVisitorsAllowed() => time.RealTimeSinceStart >= QuietSecondsAfterStart
        && reputation.Amount >= settings.minReputation
        && !tutorials.IsAnyTutorialRunning;
}
