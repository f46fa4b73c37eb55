using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What actors do at a place of a film set when a film of this genre is shot.</summary>
public sealed record GenreSpecificAnimations(eGenreStat genre, string[] animations);

/// <summary>A place before the camera.</summary>
public sealed class ActorSlotView : KinetraSlotView
{
    public ActorSlotView() => type = eSlotType.ACTOR;

    public GenreSpecificAnimations[] genreSpecificAnimations { get; init; } = [];

    /// <summary>None where the genre makes no difference.</summary>
    public string[] GetSlotAnimationsForGenre(eGenreStat genre) =>
        Array.Find(genreSpecificAnimations, specific => specific.genre == genre)?.animations ?? [];
}
