namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Decides whether the studio receives tours.</summary>
public interface IVisitorsAvailabilityService
{
    bool AreVisitorsAllowed();
}

public sealed class VisitorsAvailabilityService(GameTime time) : IVisitorsAvailabilityService
{
    const double QuietSecondsAfterStart = 30;

    public bool AreVisitorsAllowed() => time.RealTimeSinceStart >= QuietSecondsAfterStart;
}
