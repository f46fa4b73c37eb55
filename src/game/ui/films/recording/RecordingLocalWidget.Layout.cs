/*
 * Lays out the card and hands its elements to the fields that SetData and Refresh write to, so
 * Build has to precede both. The strip is kept twice: strip takes its colour, progressSlider its
 * filled share.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class RecordingLocalWidget
{
    public UIObject Build() => new Card(padding: 16)
    {
        this,
        (button = new KinetraButtonBase()),
        new Row(20, new Padding(0, 0, 12, 0))
        {
            new FilmPoster(width: 108) { new Badge(color: Palette.Plum).On(Anchors.BottomLeft, 22, 14).As(out localLabel) }.As(out poster),
            new Column(6)
            {
                Text.Strong().Wrapping().As(out nameLabel),
                new FilmStrip(frames: 10, height: 52).Keep(out strip).As(out progressSlider),
                new Row(8)
                {
                    Icon.Glyph("check", Palette.Green, 30).Keep(out checkImage),
                    Text.Small().As(out statusLabel).Grow(),
                },
            }.Share(),
        },
    };
}
