/*
 * Checks genres, themes and film resources, and one limit on upgrades, so that the parts of a film
 * can be combined and the first film can be made. All lists the rules: simple ones come from the
 * helpers of ContentRules, while Some and RelationsAreComplete look across the records of a kind
 * or of several. Lists is the shared test for whether a list in a record names everything it must.
 */
using Newtonsoft.Json.Linq;
using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what a film is composed of: genres, themes, and how the film resources go with them.</summary>
static class CompositionRules
{
    /// <summary>
    /// The ids that genres may have, and the names that each theme must list. The message in All
    /// speaks of seven, so it has to change along with this array.
    /// </summary>
    static readonly string[] Genres = ["ACTION", "DRAMA", "ADVENTURE", "COMEDY", "ROMANCE", "THRILLER", "HORROR"];

    /// <summary>
    /// Limits which ids a theme may have, but doesn't demand that all of them exist.
    /// </summary>
    static readonly string[] Themes =
    [
        "WESTERN", "SPY", "GHOST", "VACATION", "WEREWOLF", "MILITARY", "SUPER_HEROES", "ALIEN_INVASION", "HELL", "ZOMBIES", "ASSASSIN",
        "POLICE", "CRIME", "MEDIEVAL", "SAMURAI", "SPACE", "CITY", "MARKET", "NATURE", "ROAD_TRIP", "UNIVERSITY", "HOSPITAL",
    ];

    /// <summary>The only values of a relation for which the screens have a mark.</summary>
    static readonly double[] Marks = [1, 1.5, 2, 2.5];

    /// <summary>
    /// Must stay below Genres, since static fields are set from top to bottom and the first rule
    /// takes that array as it is built.
    /// </summary>
    public static readonly ContentRule[] All =
    [
        OneOf("genres", "id", Genres),
        Some("genres", "a genre that is unlockedByDefault", genre => (bool?)genre["unlockedByDefault"] == true),

        Every("thematics", "id", "is no theme that the game knows", id => Themes.Contains((string?)id)),
        Some("thematics", "a theme with an initialLevel above 0", theme => (int?)theme["initialLevel"] > 0),
        Above(0, "thematics", "maxLevel", "genreQualityValue", "genreMarketSize"),
        Record("thematics", "initialLevel", "must lie between 0 and maxLevel",
            theme => (int?)theme["initialLevel"] is >= 0 and var level && level <= (int?)theme["maxLevel"]),
        ForEachLevel("thematics", "maxLevel", more: 1, "upgradeCost", "qualityBonus", "actorsCapacity"),
        Record("thematics", "genreNames", "must list all seven genres", theme => Lists(theme["genreNames"], Genres)),
        SameLength("thematics", "genreNames", "genreQualityValue", "genreMarketSize"),

        RelationsAreComplete,
        SameLength("filmResources", "genresRelationIds", "qualityMultipliers"),
        Every("filmResources", "qualityMultipliers", "must be 1, 1.5, 2 or 2.5", value => Marks.Contains((double)value)),

        Record("upgrades", "bonusValue", "must be fractions of 1 or less, since the whole studio's quality is multiplied by them",
            upgrade => !MultipliesStudioQuality(upgrade) || Values(upgrade["bonusValue"] ?? 0).All(value => (double)value <= 1)),
    ];

    /// <summary>The first film needs one of these, once there are any.</summary>
    static ContentRule Some(string kind, string what, Func<JObject, bool> isOne) =>
        Once(kind, content => content.Records(kind).Any(entry => isOne(entry.Record)) ? [] : [$"{kind}.json lacks {what}"]);

    /// <summary>Focus points on a resource that has no relation with the film's genre or theme are worth nothing.</summary>
    static IEnumerable<string> RelationsAreComplete(GameContent content) =>
        from resource in content.Records("filmResources")
        from subject in content.Records("genres").Concat(content.Records("thematics"))
        where !Lists(resource.Record["genresRelationIds"], subject.Id)
        select Fault("filmResources", resource.Id, "genresRelationIds", $"lacks {subject.Id}");

    /// <summary>
    /// Both conditions must hold: an upgrade of studio quality with the scope LOCAL may have a
    /// bonusValue above 1.
    /// </summary>
    static bool MultipliesStudioQuality(JObject upgrade) =>
        (string?)upgrade["resourceTypeRaw"] == "STUDIO_QUALITY" && (string?)upgrade["scopeTypeRaw"] == "GLOBAL";

    /// <summary>
    /// Order and additional entries don't matter; one absent name makes it false, and so does a
    /// missing field.
    /// </summary>
    static bool Lists(JToken? list, params string[] names) => list is JArray && !names.Except(list.Values<string>()).Any();
}
