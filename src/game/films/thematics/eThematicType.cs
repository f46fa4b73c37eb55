/*
 * Names the themes and lists the real ones. Trends are saved by a member's number, so inserting or
 * reordering members would hand saved trends to other themes; append new ones.
 */
namespace Orvanta.Kinetra.Modules.Thematics;

/// <summary>What films are about.</summary>
public enum eThematicType
{
    UNKNOWN,
    WESTERN,
    SPY,
    GHOST,
    VACATION,
    WEREWOLF,
    MILITARY,
    SUPER_HEROES,
    ALIEN_INVASION,
    HELL,
    ZOMBIES,
    ASSASSIN,
    POLICE,
    CRIME,
    MEDIEVAL,
    SAMURAI,
    SPACE,
    CITY,
    MARKET,
    NATURE,
    ROAD_TRIP,
    UNIVERSITY,
    HOSPITAL,
}

public static class ThematicExtensions
{
    public static List<eThematicType> GetAllThematics() => [.. Enum.GetValues<eThematicType>().Except([eThematicType.UNKNOWN])];
}
