using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The two halves of a screen, such as a film's poster and the choices that make it: side by side and equally high in a wide window,
/// one above the other in a tall one. It takes all height that is left.
/// </summary>
public sealed class Halves : UIObject
{
    /// <param name="first">At the left, or above.</param>
    /// <param name="second">At the right, or below. There it takes the height that is left, unless one of the two says it grows.</param>
    /// <param name="firstShare">The first half's part of the width in a wide window.</param>
    public Halves(UIObject first, UIObject second, float firstShare = .4f) : base("Halves")
    {
        if (!Grows(first) && !Grows(second))
            second.Grow();
        Add(new SplitLayout(firstShare));
        Add(first);
        Add(second);
        this.Grow().Adapting(_ => LayoutChanged());

        static bool Grows(UIObject half) => half.Get<LayoutElement>() is { Grow: > 0 };
    }

    sealed class SplitLayout(float firstShare) : Component, ILayout
    {
        const float Gutter = 56;

        readonly StackLayout column = new() { Spacing = 24 };

        public Vector2 Measure(UIObject parent, float availableWidth)
        {
            if (SideBySide(parent) is not [var first, var second])
                return column.Measure(parent, availableWidth);
            var (left, right) = Divide(availableWidth);
            return new Vector2(availableWidth, Math.Max(LayoutPass.Measure(first, left).Y, LayoutPass.Measure(second, right).Y));
        }

        public void Arrange(UIObject parent)
        {
            if (SideBySide(parent) is not [var first, var second])
            {
                column.Arrange(parent);
                return;
            }
            var (left, right) = Divide(parent.Rect.Width);
            LayoutPass.Place(first, Vector2.Zero, new Vector2(left, parent.Rect.Height));
            LayoutPass.Place(second, new Vector2(left + Gutter, 0), new Vector2(right, parent.Rect.Height));
        }

        UIObject[] SideBySide(UIObject parent) => Engine.Screen.IsLandscape ? LayoutPass.Arranged(parent).Release() : [];

        (float Left, float Right) Divide(float width) => ((width - Gutter) * firstShare, (width - Gutter) * (1 - firstShare));
    }
}

/// <summary>
/// A picture with its summary, made for the first of two <see cref="Halves"/>: the picture stands above the summary where that half is
/// high, and at its left where it is low.
/// </summary>
public sealed class Showcase : UIObject
{
    public Showcase(UIObject picture, UIObject summary) : base("Showcase")
    {
        Add(new TurningLayout(
            inTall: new StackLayout { Direction = StackDirection.Right, Spacing = 2 * Spacing.Gap, Align = StackAlign.Start },
            inWide: new StackLayout { Spacing = 2 * Spacing.Gap }));
        Add(new Row(justify: StackAlign.Center) { picture });
        Add(summary.Grow());
        this.Adapting(_ => LayoutChanged());
    }
}
