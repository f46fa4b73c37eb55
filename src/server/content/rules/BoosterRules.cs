/*
 * Checks the boosters that videos give and the figures of videoProfits. All gathers the rules,
 * most of them built by helpers of ContentRules, while NotBelow and Tiers add the comparison of
 * two lists tier by tier.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what videos earn.</summary>
static class BoosterRules
{
    /// <summary>
    /// The sum of probabilities has a tolerance for fractions: three times 33.333 passes, 99.9 in
    /// all doesn't.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        Needs("boosters", "BOOSTER_GEMS"),
        SameLength("boosters", "probabilities", "minAmount", "maxAmount", "minWaitTime", "maxWaitTime"),
        OneOf("boosters", "type", "SOFT_CURRENCY", "HARD_CURRENCY", "MORE_HYPE", "MORE_RESOURCES"),
        Above(0, "boosters", "probabilities", "minWaitTime", "maxInactiveTime"),
        AtLeast(1, "boosters", "minAmount"),
        Record("boosters", "probabilities", "must add up to 100", booster => Math.Abs(Tiers(booster, "probabilities").Sum() - 100) < .01),
        NotBelow("maxAmount", "minAmount"),
        NotBelow("maxWaitTime", "minWaitTime"),
        Above(0, "videoProfits", "bonus", "timePerStep", "timeLimit"),
        Every("videoProfits", "bonus", "must be a whole number, since the multiplier is shown as one", bonus => (double)bonus % 1 == 0),
        Once("videoProfits", Needs("drafts", "PREMIUM_BASIC_ACTOR")),
    ];

    /// <summary>
    /// Zip stops at the shorter list, so SameLength has to report surplus tiers. With maxAmount
    /// [5,3] and minAmount [2,4], the second tier fails.
    /// </summary>
    static ContentRule NotBelow(string most, string least) => Record(
        "boosters", most, $"must not be below {least}",
        booster => Tiers(booster, most).Zip(Tiers(booster, least)).All(tier => tier.First >= tier.Second));

    static IEnumerable<double> Tiers(JObject booster, string field) =>
        (booster[field] as JArray ?? []).Select(value => (double)value);
}
