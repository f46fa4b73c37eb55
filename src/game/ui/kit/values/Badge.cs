using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Counts what waits for the player, on a corner of the way there; the menu writes its label and hides it at 0.</summary>
public sealed class Badge : Row
{
    const float Rim = 16;

    public Badge(string text = "", SKColor? color = null) : base(0, new Padding(13, 0), justify: StackAlign.Center)
    {
        var ground = color ?? Palette.Coral;
        Name = "Badge";
        Add(new Painted((canvas, bounds) => BadgeLook.Paint(canvas, bounds, ground), Rim) { IsPointerTarget = false });
        Add(new FitContent { Width = true });
        var label = new Label { Text = text, Style = TextStyles.Badge, Color = BadgeLook.Ink(ground) };
        Add(new UIObject("Text") { label }.High(BadgeLook.Height));
    }
}
