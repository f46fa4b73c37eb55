using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A flat card whose color tells a state; the menu sets it on the card's <see cref="Graphic"/>.</summary>
public class TintedCard : Column
{
    public TintedCard(float gap = Spacing.Gap, float padding = 20, SKColor? color = null) : base(gap, new Padding(padding))
    {
        Name = "TintedCard";
        Add(new Ground { Color = color ?? Palette.Inset });
    }

    sealed class Ground : Graphic
    {
        public override void Paint(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, Radii.Tile, Color);
    }
}

/// <summary>A field of night on paper, for figures in bright colors.</summary>
public sealed class DarkInset() : TintedCard(color: Palette.Midnight);
