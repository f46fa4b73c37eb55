using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A paper card whose tip points at a place in the city. A <see cref="HangingSign"/> keeps it there.</summary>
public sealed class Sign : UIObject
{
    public Sign(float width, float height = 108, float gap = 12)
        : base("Sign", Anchors.BottomLeft, new Vector2(width, height), pivot: new Vector2(.5f, -BubbleLook.TipLength / height))
    {
        Add(new Canvas { SortingLayer = "World" });
        Add(new Painted((canvas, bounds) => BubbleLook.Paint(canvas, bounds), Painted.CardShadow) { IsPointerTarget = false });
        Add(new StackLayout
        {
            Direction = StackDirection.Right, Spacing = gap, Padding = new Padding(16, 12, 24, 12), Align = StackAlign.Center,
        });
    }
}
