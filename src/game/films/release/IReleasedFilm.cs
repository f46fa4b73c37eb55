using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>A film at its release, as far as the player's progress is counted by it.</summary>
public interface IReleasedFilm
{
    eGenreStat Genre { get; }

    eThematicType MainThematic { get; }

    int TotalHype { get; }

    int DirectorId { get; }

    IReadOnlyCollection<int> ActorIds { get; }

    /// <summary>How many film resources the player has put points into.</summary>
    int DepartmentsCount { get; }
}
