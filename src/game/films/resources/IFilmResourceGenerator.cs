namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>A building that produces one kind of film resource.</summary>
public interface IFilmResourceGenerator
{
    eFilmResourceType ResourceType { get; }
}
