using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows the player what is still missing: it lights up at once, and fades away.</summary>
public sealed class Warning(CanvasGroup group) : Component
{
    const float FadeDuration = 2;

    Sequence? sequence;

    public Sequence Highlight()
    {
        sequence?.Complete();
        return sequence = Engine.Tweens.Sequence().Append(LightUp).Append(group.FadeOut(FadeDuration));
    }

    void LightUp() => (Object.IsActive, group.Alpha) = (true, 1);
}

/// <summary>A <see cref="Warning"/> around all of what holds it. Clicks go through it.</summary>
public sealed class WarningFrame : UIObject
{
    const float Width = 8;

    public WarningFrame() : base("WarningFrame")
    {
        var group = new CanvasGroup { Alpha = 0, BlocksPointer = false };
        Add(new Canvas());
        Add(group);
        Add(new Painted(Paint) { IsPointerTarget = false });
        Add(new Warning(group));
        this.Filling().Hidden();
    }

    static void Paint(SKCanvas canvas, SKRect bounds)
    {
        canvas.Box(bounds, Radii.Tile, Palette.Coral.Fade(.2f));
        canvas.Frame(bounds, Radii.Tile, Palette.Coral, Width);
    }
}
