namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Saves the films in production, and gives them back once their sets stand.</summary>
public interface IFilmsSystemPersistenceService
{
    List<FilmPersistentModel> GeneratePersistentData();

    void LoadPersistentData(List<FilmPersistentModel> saved);
}

public sealed class FilmsSystemPersistenceService(IFilmsSystem films) : IFilmsSystemPersistenceService
{
    public List<FilmPersistentModel> GeneratePersistentData() =>
        [.. films.FilmsInProduction.Values.Select(film => new FilmPersistentModel(film))];

    public void LoadPersistentData(List<FilmPersistentModel> saved) => saved.ForEach(films.LoadFilmData);
}
