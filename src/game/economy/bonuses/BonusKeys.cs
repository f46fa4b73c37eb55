namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>The part of the business that a bonus helps; with the two below it tells what the bonus changes.</summary>
public enum eSystemType
{
    NONE,
    MOVIE_WORKERS,
    RELEASE,
    STATS,
    CURRENCY,
    MOVIE_ANALYSIS,
    MARKETING,
    FILM_EARNINGS,
    FILM_RESOURCES,
    FILM_PRODUCTION,
    BOOSTERS,
    THEMATIC_SET,
    RESEARCH,
    SPECIAL_EVENT,
}

public enum eSubSystemType
{
    NONE,
    GENERAL,
    ACTORS,
    DIRECTORS,
    THEMATIC_WAREHOUSE,
    LONG_TERM,
    INSTANT_EARNINGS,
    FILM_DURATION,
    MULTIPLE_ACTORS,
    DOUBLE_THEMATIC,
    THEMATIC_LEVEL,
    ON_ACTIVATION,
    OVER_TIME,
    MAX_POINTS,
    MULTIPLE_PRODUCTION,
    DEACTIVATED,
}

public enum eResourceType
{
    NONE,
    WAGE,
    REPUTATION,
    VISITORS,
    HYPE,
    QUALITY,
    MOVEMENT_SPEED,
    WORK_SPEED,
    IDEA_POINTS,
    TIME,
    MONEY,
    CAPACITY,
    FOCUS_POINTS,
    HIRE_COST,
    RESOURCE,
    REWARD,
    CLUES,
    RAW_QUALITY,
    STUDIO_QUALITY,
}

/// <summary>Whether a bonus counts everywhere or in its own zone only.</summary>
public enum eScopeType { NONE, GLOBAL, LOCAL }

/// <summary>How the value of a bonus is written; sums don't care.</summary>
public enum eValueType { RAW, PERCENTAGE }
