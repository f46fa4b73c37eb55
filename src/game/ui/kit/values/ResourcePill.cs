using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>What the studio has of something, over the city; where a plus stands on it, a click offers more.</summary>
public sealed class ResourcePill : Row
{
    public ResourcePill(string name, string icon, bool hasPlus = false, float width = 220)
        : base(0, new Padding(78, 0, hasPlus ? 66 : 20, 0))
    {
        Name = name;
        var picture = Sprites.Get(icon);
        Add(new Painted((canvas, bounds) => PillLook.Paint(canvas, bounds, picture, hasPlus), Painted.CardShadow));
        Add(new KinetraButtonBase());
        Add(Text.Number("", SKColors.White).Grow());
        this.Wide(width).High(PillLook.Height);
    }
}
