/*
 * Offers the choices for a new film as lists and finds the pictures that go with them. Sprite
 * names join a prefix to the enum member in small letters, so eGenreStat.UNKNOWN becomes
 * button_genre_unknown for a tab.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>The lengths, genres and themes that a player chooses from, with their pictures.</summary>
public sealed class UIStatsAdapter(
    IAssetProvider assets, IGenresSystem genres, IThematicSystem thematics, IFilmLengthStaticModelsService lengths)
{
    const string BUTTON_TYPE_PREFIX = "button_type_";
    const string BUTTON_GENRE_PREFIX = "button_genre_";
    const string BUTTON_THEME_PREFIX = "button_theme_";

    /// <summary>
    /// The spread makes a new list, as in the two methods below, so callers can sort or filter it
    /// without disturbing the service. The elements themselves are shared.
    /// </summary>
    public List<FilmLengthStaticModel> GetAllLengths() => [.. lengths.FilmLengths.Values];

    public List<GenreController> GetAllGenres() => [.. genres.Genres.Values];

    public List<ThematicController> GetAllThematics() => [.. thematics.Thematics.Values];

    public Sprite? GetLengthTabIllustration(eFilmLengthType lengthType) => assets.FindSprite(BUTTON_TYPE_PREFIX, lengthType);

    public Sprite? GetGenreTabIllustration(eGenreStat genre) => assets.FindSprite(BUTTON_GENRE_PREFIX, genre);

    public Sprite? GetThematicTabIllustration(eThematicType thematic) => assets.FindSprite(BUTTON_THEME_PREFIX, thematic);

    public Sprite? GetIconForGenre(eGenreStat genre) => assets.FindSprite("icon_genre_", genre);

    /// <summary>
    /// Themes have two sets of icons: these, and the icon_theme_ ones from UIThematicsAdapter.
    /// </summary>
    public Sprite? GetIconForTheme(eThematicType theme) => assets.FindSprite("icon_i_unlock_thematic_", theme);
}
