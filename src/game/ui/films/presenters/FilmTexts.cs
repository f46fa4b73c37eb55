/*
 * Builds translation keys from enum member names and looks them up, so renaming a member changes
 * its key. For example, eGenreStat.UNKNOWN asks for UI_GENRE_UNKNOWN_LABEL. A new member needs a
 * text under the matching key.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>What lengths, genres, themes and film resources are called in the player's language.</summary>
public static class FilmTexts
{
    const string LABEL_SUFFIX = "_LABEL";

    extension(Localization texts)
    {
        // Keys for lengths carry no suffix, unlike those for genres, themes and resources.
        public string NameOf(eFilmLengthType length) => texts.Get("UI_FILM_LENGTH_" + length);

        public string NameOf(eGenreStat genre) => texts.Get("UI_GENRE_" + genre + LABEL_SUFFIX);

        public string NameOf(eThematicType theme) => texts.Get("UI_THEMATIC_" + theme + LABEL_SUFFIX);

        public string NameOf(eFilmResourceType resource) => texts.Get("UI_RESOURCE_" + resource + LABEL_SUFFIX);

        public string MottoOf(eGenreStat genre) => texts.Get("UI_GENRE_" + genre + "_MOTTO");

        // The translated format decides where the level stands, so it needs a {0}.
        public string LevelOf(ThematicController theme) => string.Format(texts.Get("UI_LVL_FORMAT"), theme.Level);
    }
}
