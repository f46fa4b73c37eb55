namespace Orvanta.Kinetra.Modules.FilmRelease;

/// <summary>Empty: what remains of a release is kept by the earnings, the reputation and the analysis.</summary>
public sealed class FilmReleasePersistentModel;

public interface IFilmReleasePersistenceService
{
    FilmReleasePersistentModel GeneratePersistentData();

    void LoadPersistentData(FilmReleasePersistentModel model);
}

public sealed class FilmReleasePersistenceService : IFilmReleasePersistenceService
{
    public FilmReleasePersistentModel GeneratePersistentData() => new();

    public void LoadPersistentData(FilmReleasePersistentModel model) { }
}
