using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;

namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>Knows what can be learned from a film.</summary>
public interface IFilmRelationsService
{
    /// <summary>How each department that worked on the film goes with its genre, then how each goes with its main theme.</summary>
    List<RelationModel> GetPossibleRelations(FilmController film);
}

/// <inheritdoc/>
public sealed class FilmRelationsService(IRelationsSystem relations) : IFilmRelationsService
{
    public List<RelationModel> GetPossibleRelations(FilmController film)
    {
        var used = film.Resources.FilmResources.Where(resource => resource.Value.Model.TotalGoalProductAmount >= 1);
        return [.. With(eRelationType.RESOURCE_GENRE, (int)film.Genre), .. With(eRelationType.RESOURCE_THEME, (int)film.MainThematic)];

        IEnumerable<RelationModel> With(eRelationType type, int genreOrTheme) =>
            used.Select(resource => relations.Find(type, (int)resource.Key, genreOrTheme)).OfType<RelationModel>();
    }
}
