/*
 * Binds the genre system, its saving and its designs for Autofac, and holds the two small services
 * behind the latter. Both only pass data on: designs come from the game data, saves go to and from
 * IGenresSystem.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Genres;

public sealed class GenresGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IGenresSystem, GenreSystem>();
        builder.BindSingle<IGenrePersistenceService, GenrePersistenceService>();
        builder.BindSingle<IGenresStaticModelsService, GenreStaticModelsService>();
        // GenreSystem makes its controllers through GenreController.Factory, which Autofac derives
        // from this registration.
        builder.BindNew<GenreController>();
    }
}

public sealed class GenreStaticModelsService(KinetraGameStaticModel gameData) : IGenresStaticModelsService
{
    public Dictionary<string, GenreStaticModel> Genres => gameData.genres;
}

public sealed class GenrePersistenceService(IGenresSystem system) : IGenrePersistenceService
{
    /// <summary>
    /// Locked genres are written too, with level 0.
    /// </summary>
    public GenreSystemPersistentModel GeneratePersistentData() =>
        new() { genres = system.Genres.Values.ToDictionary(genre => genre.ID, genre => new GenrePersistentModel(genre)) };

    public void LoadPersistentData(GenreSystemPersistentModel? saved) => system.Load(saved);
}
