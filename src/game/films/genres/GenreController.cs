using Orvanta.Core;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.Modules.Genres;

/// <summary>Whether the studio knows a genre: level 0 or 1.</summary>
public sealed class GenreModel(GenreStaticModel staticModel)
{
    public readonly GenreStaticModel staticModel = staticModel;
    public int level = staticModel.unlockedByDefault ? 1 : 0;
}

/// <summary>One genre. Once it is unlocked it stays so.</summary>
public sealed class GenreController(GenreModel model)
{
    public delegate GenreController Factory(GenreModel model);

    public GenreModel Model => model;

    public GenreStaticModel StaticModel => model.staticModel;

    public string ID => StaticModel.id;

    public eGenreStat Type => ID.ToEnumType<eGenreStat>();

    public bool IsUnlocked => model.level > 0;

    public void UnlockGenre() => model.level = 1;
}
