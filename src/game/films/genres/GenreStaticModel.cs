namespace Orvanta.Kinetra.Modules.Genres;

/// <summary>A genre, and whether new studios know it.</summary>
public sealed class GenreStaticModel
{
    public string id = "";
    public bool unlockedByDefault;
}
