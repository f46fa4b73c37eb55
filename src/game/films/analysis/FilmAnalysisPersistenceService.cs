namespace Orvanta.Kinetra.Modules.FilmAnalysis;

/// <summary>Carries the latest released films and their analyses into the save and back.</summary>
public interface IFilmAnalysisPersistenceService
{
    FilmAnalysisSystemPersistentModel GeneratePersitentData();

    void LoadPersistentData(FilmAnalysisSystemPersistentModel? model);
}

/// <inheritdoc/>
public sealed class FilmAnalysisPersistenceService(IFilmAnalysisSystem analyses) : IFilmAnalysisPersistenceService
{
    public FilmAnalysisSystemPersistentModel GeneratePersitentData() =>
        new() { lastMovies = [.. analyses.LastMovies.Select(analysis => FilmAnalysisPersistentModel.From(analysis.Model))] };

    public void LoadPersistentData(FilmAnalysisSystemPersistentModel? model) => analyses.Load(model);
}
