/*
 * Fills the inherited card for a genre. SetData must come first, as IsSelectable reads the genre;
 * Refresh then writes the motto, or the locked text in its place, before the base class draws the
 * card by the same condition.
 */
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of a genre. Research opens it.</summary>
public sealed class GenreSelectableWidget() : PresetSelectableWidget<eGenreStat>(pictureInTall: 220, pictureInWide: 310)
{
    Label mottoLabel = null!;

    GenreController genre = null!;

    protected override bool IsSelectable => genre.IsUnlocked;

    public void SetData(GenreController genre, Sprite? illustration)
    {
        this.genre = genre;
        Present(genre.Type, Engine.Texts.NameOf(genre.Type), illustration);
    }

    public override void Refresh()
    {
        mottoLabel.Text = IsSelectable ? Engine.Texts.MottoOf(genre.Type) : Engine.Texts.Get("UI_CREATEAFILM_LOCKED");
        base.Refresh();
    }

    protected override UIObject BuildDetails() => Text.Small(alignment: TextAlignment.Center).Wrapping().As(out mottoLabel);
}
