/*
 * Writes a film's title, length, genre and theme into labels, the last three each on a Line with
 * an icon. Build must come before Refresh because it fills the label and icon fields, and so must
 * SetData because the film is read unchecked. A change to the film shows only at the next Refresh.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>A film in a few words: its title, length, genre and theme. What isn't chosen yet is asked for.</summary>
public sealed class FilmSummaryWidget : Component
{
    readonly Line length = new("icon_length_"), genre = new("icon_genre_"), theme = new("icon_theme_");

    Label nameLabel = null!;

    FilmController film = null!;

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    public UIObject Build() => new Column(12)
    {
        this,
        Text.Head().As(out nameLabel).High(56),
        new Inset(padding: 20) { length.Build(), genre.Build(), theme.Build() },
    };

    public void SetData(FilmController film) => this.film = film;

    public void Refresh()
    {
        var texts = Engine.Texts;
        nameLabel.Text = film.Name == "" ? texts.Get("UI_CREATEAFILM_UNTITLED") : film.Name;
        length.Show(assetProvider, film.LengthType, texts.NameOf(film.LengthType));
        genre.Show(assetProvider, film.Genre, texts.NameOf(film.Genre));
        theme.Show(assetProvider, film.MainThematic, texts.NameOf(film.MainThematic));
    }

    sealed class Line(string iconPrefix)
    {
        Image icon = null!;
        Label label = null!;

        public Row Build() => new(20) { new Icon(size: 68).As(out icon), Text.Strong().As(out label).Grow() };

        public void Show<T>(IAssetProvider assets, T choice, string name) where T : struct, Enum
        {
            icon.Sprite = assets.FindSprite(iconPrefix, choice);
            label.Text = name;
            // The enum's zero value counts as nothing chosen, so the colour is right only while
            // each enum passed in keeps its unknown member at zero.
            label.Color = choice.Equals(default(T)) ? Palette.SecondInk : Palette.Ink;
        }
    }
}
