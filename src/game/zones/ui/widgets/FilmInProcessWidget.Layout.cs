/*
 * Builds the tree of the sign and fills the fields that the other half of the class writes to:
 * poster, title, strip, note and time. Template wraps this construction for the pool. Whatever
 * SetData and Tick touch is created here, so Build has to run before them.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

partial class FilmInProcessWidget
{
    const float StripWidth = 450, StripHeight = 52;
    const float TitleHeight = 72;

    public static Template Template { get; } = new("FilmInProcessWidget", () => new FilmInProcessWidget().Build());

    /// <summary>
    /// The row pool itself is placed in the lower row, so the spheres that SetData renews appear
    /// beside the clock and the remaining time.
    /// </summary>
    SceneObject Build() => new("FilmInProcessWidget")
    {
        this,
        new HangingSign(new Sign(width: 640, height: 226, gap: 18)
        {
            new FilmPoster(width: 144).As(out poster),
            new Column(gap: 6)
            {
                new Row(gap: 16) { Text.Strong().Wrapping().As(out titleLabel).High(TitleHeight).Share(), FinishHint() },
                new RecordingStrip(StripWidth, StripHeight)
                {
                    new UIObject("BuildingNote")
                    {
                        // Fills the whole strip as its child. RefreshStage shows it as long as the
                        // film is not recording.
                        new Canvas(),
                        Text.Small("UI_FILM_BUILDING_SET", Palette.White, TextAlignment.Center).Filling(),
                    }.Filling().Keep(out buildingNote),
                }.Keep(out strip),
                new Row(gap: 10)
                {
                    new Row(gap: 10) { resourceWidgets }.Grow(),
                    Icon.Glyph("clock", Palette.SecondInk, 30),
                    Text.Small().As(out remainingTimeLabel),
                },
            }.Share(),
        }, SignRank.Film, canBeTapped: true),
    };

    /// <summary>Tells that a tap offers to finish the film for gems.</summary>
    static Chip FinishHint() => new(Palette.Teal, margin: 14)
    {
        new Icon("gems", 38),
        new Row(gap: -8) { Icon.Glyph("play", Palette.White, 28), Icon.Glyph("play", Palette.White, 28) },
    };
}
