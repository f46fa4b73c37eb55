using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A red card with rays, for a prize that stands in its middle. Write on it in white.</summary>
public sealed class Spotlight : Column
{
    public Spotlight() : base(Spacing.Gap, new Padding(32), StackAlign.Center)
    {
        Name = "Spotlight";
        Add(new Painted((canvas, bounds) => CardLook.PaintBanner(canvas, bounds, Palette.Coral, bounds.Width / 2), Painted.CardShadow));
    }
}
