using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The steps of a wizard; the menu says which one the player is at, counted from 0.</summary>
public sealed class Steps(int count) : Graphic
{
    int current;

    public int Current
    {
        get => current;
        set => Change(ref current, value);
    }

    public override void Paint(SKCanvas canvas, SKRect bounds) => StepsLook.Paint(canvas, bounds, count, current);
}

/// <summary>Shows <see cref="Steps"/> in a title bar.</summary>
public sealed class StepMarks : UIObject
{
    public StepMarks(int count) : base("Steps")
    {
        Add(new Steps(count) { IsPointerTarget = false });
        this.Wide(StepsLook.Width(count)).High(StepsLook.Height);
    }
}
