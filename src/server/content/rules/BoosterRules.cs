using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what videos earn.</summary>
static class BoosterRules
{
    public static readonly ContentRule[] All =
    [
        Needs("boosters", "BOOSTER_GEMS"),
        SameLength("boosters", "probabilities", "minAmount", "maxAmount", "minWaitTime", "maxWaitTime"),
        Above(0, "boosters", "minWaitTime", "maxInactiveTime"),
    ];
}
