/*
 * Lists the resource types that get a queue and turns a type into its design's key.
 */
using static Orvanta.Kinetra.Modules.FilmResources.eFilmResourceType;

namespace Orvanta.Kinetra.Modules.FilmResources;

public static class FilmResourcesExtensions
{
    /// <summary>Those that the studio has departments for.</summary>
    public static List<eFilmResourceType> GetAllFilmResourcesTypes() => [PHOTO, SOUND, SCRIPT, FX];

    /// <summary>
    /// The enum member's name is the key, so renaming a member breaks the lookup of its design.
    /// </summary>
    public static string ToStaticModelID(this eFilmResourceType type) => type.ToString();
}
