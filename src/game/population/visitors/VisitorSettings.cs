namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>How many come on a studio tour, what they see, and what they pay.</summary>
public sealed class VisitorSettings
{
    /// <summary>One payment, for each point of the studio's reputation.</summary>
    public int baseMoney { get; init; }

    /// <summary>Nobody wants to see a studio of less reputation.</summary>
    public int minReputation { get; init; }

    /// <summary>Seconds until the next bus, once the last has gone.</summary>
    public float delayBetweenBusSpawning { get; init; }

    /// <summary>The headquarters included.</summary>
    public int maxZonesToVisit { get; init; }

    /// <summary>Seconds that a visitor spends at a zone, at least.</summary>
    public float minWaitTime { get; init; }

    public float maxWaitTime { get; init; }

    /// <summary>In one bus.</summary>
    public int visitorsAmount { get; init; }

    /// <summary>Seconds between two who get off.</summary>
    public int visitorSpawnDelay { get; init; }
}
