namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>What the workshops produce for films.</summary>
public interface IFilmResourcesSystem : IUnbuilt
{
    /// <summary>Whether any film still waits for a resource of that type.</summary>
    bool IsNeeded(eFilmResourceType type);

    /// <summary>Units that all workshops of a kind make together in a time.</summary>
    float GetAmountProducedForTime(eFilmResourceType type, float seconds);
}
