/*
 * Maps each theme name to its three colours and the method that draws its props. Creating the
 * table draws nothing: it stores delegates, which run when SceneryTheme.Build is called with a
 * mesh and a level, after ground and walls are in place.
 */
namespace Orvanta.Kinetra.Look;

/// <summary>The scenery of every film theme by the theme's name. A new theme is a line here and a file in themes/.</summary>
static class Scenery
{
    /// <summary>
    /// Colours come in the order horizon, sky, ground, and a swap still compiles. Names are matched
    /// exactly, case included, and the indexer throws for an unknown one, so use TryGetValue where
    /// a name may be missing. The index initializer lets a repeated name silently replace the
    /// earlier entry.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SceneryTheme> Themes = new Dictionary<string, SceneryTheme>
    {
        ["building"] = new(0xF3DDBD, 0xFFF0D8, 0xD9AE7C, UnfinishedScenery.Build),
        ["western"] = new(0xFFE9B0, 0x7FD8EE, 0xF6CD8C, WesternScenery.Build),
        ["spy"] = new(0x7A8FC4, 0x2F3A78, 0xB9C3DE, SpyScenery.Build),
        ["ghost"] = new(0xC98BD6, 0x3E2C74, 0x8FA07A, GhostScenery.Build),
        ["vacation"] = new(0xFFF3C9, 0x5CC8EE, 0xFBE0A4, VacationScenery.Build),
        ["werewolf"] = new(0x6E8FC0, 0x27306A, 0x7C9A6A, WerewolfScenery.Build),
        ["military"] = new(0xF7E3B4, 0x9CC6D8, 0xC9B27C, MilitaryScenery.Build),
        ["super_heroes"] = new(0xFFD45E, 0x3E8BE0, 0xC4BCD2, SuperHeroesScenery.Build),
        ["alien_invasion"] = new(0x9BE0A8, 0x2B4A72, 0xB4ACC4, AlienInvasionScenery.Build),
        ["hell"] = new(0xFF9A3C, 0x8C2740, 0x8A4658, HellScenery.Build),
        ["zombies"] = new(0xCFE07A, 0x4E7A6E, 0x9C9A74, ZombiesScenery.Build),
        ["assassin"] = new(0xFFB98A, 0x6C4E9C, 0xE0B48C, AssassinScenery.Build),
        ["police"] = new(0xD8F0FA, 0x6FB4E6, 0xC6C0D0, PoliceScenery.Build),
        ["crime"] = new(0xE8A877, 0x44356E, 0xA8A0B8, CrimeScenery.Build),
        ["medieval"] = new(0xFFF0C4, 0x86C9E8, 0xA8CE66, MedievalScenery.Build),
        ["samurai"] = new(0xFFE3DC, 0xF4A9A0, 0xE8DCC0, SamuraiScenery.Build),
        ["space"] = new(0x6A4BB0, 0x241B4E, 0xC6BCE8, SpaceScenery.Build),
        ["city"] = new(0xF07FA0, 0x33286E, 0x8C86A4, CityScenery.Build),
        ["market"] = new(0xFFE6B8, 0xF7B267, 0xE9CFA6, MarketScenery.Build),
        ["nature"] = new(0xDDF3B8, 0x66C6C0, 0x86B85A, NatureScenery.Build),
        ["road_trip"] = new(0xFFDBA0, 0xF58F7A, 0xEDBE86, RoadTripScenery.Build),
        ["university"] = new(0xF4F7DC, 0x8CCBEA, 0xA8CE66, UniversityScenery.Build),
        ["hospital"] = new(0xEAF8F4, 0xA9DCD8, 0xDCE8EC, HospitalScenery.Build),
    };
}
