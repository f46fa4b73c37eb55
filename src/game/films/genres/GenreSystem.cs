/*
 * Holds a controller for each designed genre and unlocks them on request or from a save.
 * Initialize builds the controllers from the designs through the injected factory, each at its
 * default level. It has to run before Load or UnlockGenre, which only touch genres that are
 * already there.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Genres;

/// <summary>The genres of films. A new studio knows some, research brings the others.</summary>
public interface IGenresSystem
{
    /// <summary>In the designers' order.</summary>
    IReadOnlyDictionary<eGenreStat, GenreController> Genres { get; }

    void Initialize();

    void Dispose();

    void UnlockGenre(eGenreStat genre);

    /// <summary>A save only ever unlocks.</summary>
    void Load(GenreSystemPersistentModel? saved);
}

public interface IGenresStaticModelsService
{
    Dictionary<string, GenreStaticModel> Genres { get; }
}

public interface IGenrePersistenceService
{
    GenreSystemPersistentModel GeneratePersistentData();

    void LoadPersistentData(GenreSystemPersistentModel? saved);
}

public sealed class GenreSystem(IGenresStaticModelsService staticModels, GenreController.Factory createController) : IGenresSystem
{
    /// <summary>
    /// Ordered, because the interface promises the designers' order.
    /// </summary>
    readonly OrderedDictionary<eGenreStat, GenreController> genres = [];

    public IReadOnlyDictionary<eGenreStat, GenreController> Genres => genres;

    public void Initialize()
    {
        genres.Clear();
        // If two ids stand for the same genre, TryAdd keeps the first.
        foreach (var (id, design) in staticModels.Genres)
            genres.TryAdd(id.ToEnumType<eGenreStat>(), createController(new GenreModel(design)));
    }

    public void Dispose() => genres.Clear();

    /// <summary>
    /// A genre without a design is passed over silently.
    /// </summary>
    public void UnlockGenre(eGenreStat genre) => Genres.GetValueOrDefault(genre)?.UnlockGenre();

    public void Load(GenreSystemPersistentModel? saved)
    {
        // Level 0 is skipped rather than applied, so a genre unlocked by default stays unlocked.
        // Ids that name no known genre are ignored.
        foreach (var (id, record) in saved?.genres ?? [])
            if (record.level > 0 && Enum.TryParse<eGenreStat>(id, out var genre))
                UnlockGenre(genre);
    }
}
