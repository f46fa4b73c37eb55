using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A bar that fills; the menu moves its <see cref="Slider"/>.</summary>
public sealed class ProgressBar : UIObject
{
    public ProgressBar(SKColor? color = null, float height = 32) : base("ProgressBar")
    {
        var slider = new Slider { IsReadOnly = true };
        Add(slider);
        Add(new Painted(Paint) { IsPointerTarget = false });
        this.High(height);

        void Paint(SKCanvas canvas, SKRect bounds) => ProgressLook.Paint(canvas, bounds, slider.NormalizedValue, color ?? Palette.Teal);
    }
}

/// <summary>The strip of a film whose frames are shot one by one; the menu moves its <see cref="Slider"/>.</summary>
public sealed class FilmStrip : UIObject
{
    readonly Frames picture;

    public FilmStrip(int frames = 8, float height = 66) : base("FilmStrip")
    {
        var slider = new Slider { IsReadOnly = true };
        Add(slider);
        Add(picture = new Frames(slider, frames) { Color = Palette.Exposed, IsPointerTarget = false });
        this.High(height);
    }

    /// <summary>That of the frames which have been shot.</summary>
    public SKColor Color
    {
        get => picture.Color;
        set => picture.Color = value;
    }

    sealed class Frames(Slider slider, int count) : Graphic
    {
        public override void Paint(SKCanvas canvas, SKRect bounds) =>
            ProgressLook.PaintFilmStrip(canvas, bounds, slider.NormalizedValue, count, Color);
    }
}
