using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A few words or a figure on a pill of any color; the menu may change that of its <see cref="Image"/>.</summary>
public sealed class Chip : Row
{
    public Chip(SKColor ground, float height = 52, float margin = 18) : base(8, new Padding(margin, 0), justify: StackAlign.Center)
    {
        Name = "Chip";
        Add(new Pill { Color = ground, IsPointerTarget = false });
        this.High(height);
    }

    sealed class Pill : Image
    {
        public override void Paint(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, bounds.Height / 2, Color);
    }
}
