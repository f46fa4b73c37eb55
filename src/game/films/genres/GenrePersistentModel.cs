namespace Orvanta.Kinetra.Modules.Genres;

/// <summary>One genre in the save.</summary>
public sealed class GenrePersistentModel
{
    public string id = "";
    public int level;

    public GenrePersistentModel() { }

    public GenrePersistentModel(GenreController genre) => (id, level) = (genre.ID, genre.Model.level);
}

/// <summary>All genres in the save, by id.</summary>
public sealed class GenreSystemPersistentModel
{
    public Dictionary<string, GenrePersistentModel>? genres = [];
}
