using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Thinks up titles for films.</summary>
public interface IFilmsNameService
{
    string GetRandomName(eGenreStat genre, eThematicType thematic);
}

/// <summary>Joins any beginning with any ending, whatever the film is about.</summary>
public sealed class FilmsNameService(Localization texts, Random random) : IFilmsNameService
{
    const int MIN_INDEX = 1, MAX_INDEX = 55;
    const string FIRST_PART_PREFIX = "NAME_TITLE_PART1_", SECOND_PART_PREFIX = "NAME_TITLE_PART2_";

    public string GetRandomName(eGenreStat genre, eThematicType thematic) => Draw(FIRST_PART_PREFIX) + " " + Draw(SECOND_PART_PREFIX);

    string Draw(string prefix) => texts.Get($"{prefix}{random.Next(MIN_INDEX, MAX_INDEX + 1):00}", "NAMES");
}
