using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A paper card whose tip points at a place in the city. A <see cref="HangingSign"/> keeps it there.</summary>
public sealed class Sign : UIObject
{
    /// <param name="width">Without one the sign is as wide as what is written on it.</param>
    public Sign(float? width = null, float height = 108, float gap = 12)
        : base("Sign", Anchors.BottomLeft, new Vector2(width ?? 0, height), pivot: new Vector2(.5f, -BubbleLook.TipLength / height))
    {
        Add(new Canvas { SortingLayer = "World" });
        Add(new Painted((canvas, bounds) => BubbleLook.Paint(canvas, bounds), Painted.CardShadow) { IsPointerTarget = false });
        Add(new StackLayout
        {
            Direction = StackDirection.Right, Spacing = gap, Padding = new Padding(16, 12, 24, 12), Align = StackAlign.Center,
        });
        if (width is null)
            Add(new FitContent { Width = true, Height = false });
    }
}
