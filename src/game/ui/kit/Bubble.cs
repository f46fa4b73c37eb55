/*
 * Builds an inactive, empty bubble with a fixed width of 420. Its height is given as 0 because the
 * stack layout and FitContent derive it from the wrapped text and its padding. The widget receives
 * the label, the arrow, the bubble and the element it points at.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A dark bubble that explains something; the menu shows and hides its <see cref="InfoBubbleWidget"/>.</summary>
public sealed class Bubble : UIObject
{
    const float Width = 420;

    /// <param name="over">What it points at.</param>
    public Bubble(UIObject over, eInfoBubbleAnchor anchor = eInfoBubbleAnchor.SOUTH) : base("Bubble", size: new Vector2(Width, 0))
    {
        var text = Text.Small("", SKColors.White, alignment: TextAlignment.Center).Wrapping().As(out Label label);
        var arrow = new UIObject("Arrow", size: new Vector2(48, BubbleLook.TipLength)).On(Anchors.Top);
        Add(new Canvas { OverridesSorting = false });
        Add(new Painted(PaintHint, Painted.CardShadow));
        Add(new StackLayout { Padding = new Padding(28, 20) });
        Add(new FitContent());
        // Keeps a layout around the bubble from giving it a place among its neighbours.
        Add(new LayoutElement { IsIgnored = true });
        Add(new InfoBubbleWidget { anchor = anchor, textLabel = label, arrow = arrow, contentRectTransform = this, parent = over });
        Add(text);
        Add(arrow);
        IsActive = false;

        void PaintHint(SKCanvas canvas, SKRect bounds) =>
            BubbleLook.PaintHint(canvas, bounds, anchor == eInfoBubbleAnchor.SOUTH ? BubbleSide.Below : BubbleSide.Above);
    }
}
