using static Orvanta.Kinetra.Server.ContentRules;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on what every studio starts with.</summary>
static class StartRules
{
    public static readonly ContentRule[] All =
    [
        Needs("resources", GameContent.Gems, "builder", "time"),
        Record("resources", "premium", "is for gems alone",
            record => (bool?)record["premium"] == ((string?)record["id"] == GameContent.Gems)),
        AtLeast(0, "resources", "initial", "min_warehouse_capacity", "premium_conversion_range", "premium_conversion_value"),
        SameLength("resources", "premium_conversion_range", "premium_conversion_value"),
        Rising("resources", "premium_conversion_range"),
        Needs("config", "config"),
        AtLeast(0, "config", "required_version", "multiplyOfflineCost"),
        LetsTheGameIn,

        // The start waits for ever without a main character whose hit points can be worked out.
        Needs("characters", GameContent.MainCharacter),
        Above(0, "characters", "max_level"),
        Record("characters", "hp", "needs 2 entries", record => record["hp"]?.Count() == 2),
        Refers("characters", "hp_curve", to: "leveling"),
        Record("leveling", "curve", "must not be empty", record => record["curve"]?.Any() == true),
    ];

    /// <summary>The server turns away every game that is older than the required version.</summary>
    static IEnumerable<string> LetsTheGameIn(GameContent content)
        => content.GameVersion is not { } version ? [] : Every(
            "config", "required_version", $"must not be above {version}, the APP_VERSION in settings/game.json: the game would be locked out",
            required => (float)required <= version)(content);
}
