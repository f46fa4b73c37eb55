/*
 * Supplies icon, production amount and relation score for film resources. The score combines what
 * the player has unlocked about a resource with the film's genre and theme, and maps the better
 * value to a step from 0 to 3.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Film resources as the screens show them.</summary>
public sealed class UIFilmResourcesAdapter(IAssetProvider assets, IRelationsSystem relations, UIZonesAdapter zonesAdapter)
{
    /// <summary>
    /// The position of a value is its score: 1 gives 0, 1.5 gives 1, 2 gives 2 and 2.5 gives 3.
    /// Reordering or inserting values changes the scores.
    /// </summary>
    static readonly float[] possibleRelationValues = [1, 1.5f, 2, 2.5f];

    public Sprite? GetIconForResource(eFilmResourceType type) => assets.FindSprite("icon_film_resource_", type);

    public int GetProductionAmount(ResourceGeneratorZoneController resourceGenerator) =>
        zonesAdapter.GetCurrentResourcesProduction(resourceGenerator);

    /// <summary>From 0 to 3: the best that the player knows of the resource in a film of this genre or theme.</summary>
    public int GetRelationScore(FilmController film, FilmResourceController filmResource)
    {
        if (film.MainThematic == eThematicType.UNKNOWN || film.Genre == eGenreStat.UNKNOWN)
            return 0;
        var withGenre = relations.FindUnlocked(eRelationType.RESOURCE_GENRE, (int)filmResource.Type, (int)film.Genre);
        var withTheme = relations.FindUnlocked(eRelationType.RESOURCE_THEME, (int)filmResource.Type, (int)film.MainThematic);
        // The better relation counts, not the sum: 1.5 for the genre and 2 for the theme give
        // index 2. A value missing from the table yields -1, which is raised to 0.
        return Math.Max(0, Array.IndexOf(possibleRelationValues, Math.Max(withGenre.value, withTheme.value)));
    }
}
