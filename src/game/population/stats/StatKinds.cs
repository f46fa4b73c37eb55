namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>What a stat is about. Each kind has an enumeration of its own for its sub-types.</summary>
public enum eStatType { UNKNOWN, GENRE, ACTOR, DIRECTOR, BASE }

public enum eActorPerkStat { UNKNOWN, SOLIST, SOCIABLE, INTERPRET, SYMPATHETIC, PAPARAZZIED, MAINROLE, VILLAIN, AUXILIARY }

public enum eDirectorPerkStat { UNKNOWN, CHARISMA, ORGANIZED, ECONOMICAL, INNOVATIVE, SELLER }

/// <summary>Skill makes a film better; fame sells its tickets.</summary>
public enum eBaseStat { UNKNOWN, SKILL, FAME }

public static class StatsExtensions
{
    public static List<eGenreStat> GetAllGenres() => [.. Enum.GetValues<eGenreStat>().Where(genre => genre != eGenreStat.UNKNOWN)];

    public static string GetLocalizationKey(this eGenreStat genre) => "GENRE_" + genre;

    public static string GetLocalizationKey(this eActorPerkStat perk) => "ACTOR_" + perk;

    public static string GetLocalizationKey(this eDirectorPerkStat perk) => "DIRECTOR_" + perk;

    public static string GetLocalizationKey(this eBaseStat stat) => "BASE_" + stat;
}
