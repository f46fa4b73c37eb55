/*
 * Gives screens a film's genre icon, remaining recording time and the gem price of finishing it
 * now.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>Films as the screens show them.</summary>
public sealed class UIFilmsAdapter(TimeToPremiumCurrencyService timePrices, IAssetProvider assets)
{
    public Sprite? GetGenreSimpleIcon(eGenreStat genre) => assets.FindSprite("icon_genre_", genre);

    public int GetFilmRemainingRecordingTime(FilmController film) => film.RemainingRecordingTime;

    /// <summary>
    /// The length's numeric value is passed less one, so a length of 1 becomes 0.
    /// </summary>
    public int GetFinishMovieGemsCost(FilmController film) =>
        timePrices.GetFilmFinishHardCurrencyPrice(film.RemainingRecordingTime, (int)film.LengthType - 1);
}
