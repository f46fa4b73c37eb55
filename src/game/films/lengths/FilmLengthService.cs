using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Knows what each length of a film costs and demands.</summary>
public interface IFilmLengthService
{
    /// <summary>A length that nobody has designed counts as none.</summary>
    FilmLengthModel GetLength(eFilmLengthType lengthType);
}

public sealed class FilmLengthService(IFilmLengthStaticModelsService designs) : IFilmLengthService
{
    public FilmLengthModel GetLength(eFilmLengthType lengthType) => new(designs.FilmLengths.GetValueOrDefault(lengthType.ToString()));
}

/// <summary>Where the designs of the lengths come from.</summary>
public interface IFilmLengthStaticModelsService
{
    /// <summary>By the name of the length.</summary>
    IReadOnlyDictionary<string, FilmLengthStaticModel> FilmLengths { get; }
}

public sealed class FilmLengthStaticModelsService(KinetraGameStaticModel gameData) : IFilmLengthStaticModelsService
{
    public IReadOnlyDictionary<string, FilmLengthStaticModel> FilmLengths => gameData.filmLengths;
}
