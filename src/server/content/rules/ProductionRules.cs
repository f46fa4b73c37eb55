/*
 * Checks the film lengths and the film resources, alone and against each other. All joins rules
 * from the helpers of ContentRules with two that compare files: the cheapest start must be payable
 * from a city's initialMoney, and the last threshold must not lie below the focus points of a
 * length.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on the lengths of films, and on what the departments produce for them.</summary>
static class ProductionRules
{
    /// <summary>
    /// The order matters: FirstFilmIsAffordable takes the first entry as the length of the first
    /// film.
    /// </summary>
    static readonly string[] Lengths = ["CLIP", "SHORT", "REGULAR", "LONG", "AAA"];
    static readonly string[] Resources = ["PHOTO", "SOUND", "SCRIPT", "FX"];

    /// <summary>
    /// Must stay below Lengths and Resources, which have to be set before the rules take them.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        Once("filmLengths", Needs("filmLengths", Lengths)),
        OneOf("filmLengths", "id", Lengths),
        AtLeast(0, "filmLengths", "baseBudget"),
        Above(0, "filmLengths", "maximumFocusPoints", "baseQualityObjective", "baseMarketSize", "maxTicketPrice"),
        FirstFilmIsAffordable,

        Once("filmResources", Needs("filmResources", Resources)),
        OneOf("filmResources", "id", Resources),
        AtLeast(0, "filmResources", "baseProductionCost"),
        Above(0, "filmResources", "baseProductionTime", "productionPointsAmounts"),
        Rising("filmResources", "productionPointsThresholds"),
        Record("filmResources", "productionPointsAmounts", "needs one entry more than productionPointsThresholds",
            resource => (resource["productionPointsAmounts"] as JArray)?.Count > (resource["productionPointsThresholds"] as JArray)?.Count),
        LastThresholdIsOutOfReach,
    ];

    /// <summary>
    /// Only the first city counts, as the place where a studio begins. A baseBudget of 500 against
    /// an initialMoney of 400 is a fault, while equal amounts pass. If either is missing, the
    /// comparison is false and nothing is reported here.
    /// </summary>
    static IEnumerable<string> FirstFilmIsAffordable(GameContent content) =>
        from length in content.Records("filmLengths")
        from city in content.Records("cities").Take(1)
        where length.Id == Lengths[0] && (double?)length.Record["baseBudget"] > (double?)city.Record["initialMoney"]
        select Fault("filmLengths", length.Id, "baseBudget", $"is more than the initialMoney of {city.Id}");

    /// <summary>Points beyond the last threshold call for fewer units than the ones before.</summary>
    static IEnumerable<string> LastThresholdIsOutOfReach(GameContent content) =>
        from resource in content.Records("filmResources")
        let last = (int?)(resource.Record["productionPointsThresholds"] as JArray)?.Last
        where content.Records("filmLengths").Any(length => (int?)length.Record["maximumFocusPoints"] > last)
        select Fault("filmResources", resource.Id, "productionPointsThresholds", "must end above the maximumFocusPoints of every length");
}
