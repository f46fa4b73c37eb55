using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

partial class FilmInProcessWidget
{
    const float StripWidth = 350;
    const float StripHeight = 60;

    public static Template Template { get; } = new("FilmInProcessWidget", () => new FilmInProcessWidget().Build());

    SceneObject Build() => new("FilmInProcessWidget")
    {
        this,
        new HangingSign(new Sign(width: 540, height: 210, gap: 18)
        {
            new FilmPoster(width: 132).As(out poster),
            new Column(gap: 10)
            {
                new Row(gap: 10)
                {
                    Text.Strong().As(out titleLabel).Grow(),
                    Icon.Glyph("clock", Palette.SecondInk, 30),
                    Text.Small().As(out remainingTimeLabel),
                },
                new RecordingStrip(StripWidth, StripHeight).Keep(out strip),
                new Row(gap: 14) { resourceWidgets },
            }.Grow(),
        }, canBeTapped: true),
    };
}
