using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The poster of a film that takes shape: it is painted anew whenever theme, genre, title or director change.</summary>
public sealed class FilmPosterWidget : Component
{
    PosterImage image = null!;
    (string Theme, string Genre, string Title, string Credit) shown;

    public UIObject Build(float inTall, float inWide) => new FilmPoster(inTall, inWide) { this }.As(out image);

    public void Show(FilmController film)
    {
        var credit = film.Director is { } director ? string.Format(Engine.Texts.Get("UI_CREATEAFILM_CREDIT"), director.CompleteName) : "";
        var wanted = (SpriteNames.Of("", film.MainThematic), SpriteNames.Of("", film.Genre), film.Name.Trim(), credit);
        if (wanted == shown)
            return;
        shown = wanted;
        image.Poster = new Poster(shown.Theme, shown.Genre, shown.Title, shown.Credit);
    }
}
