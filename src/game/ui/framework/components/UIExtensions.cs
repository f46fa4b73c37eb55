using System.Numerics;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>Tells where things of the interface are, and moves a list to what the player should see.</summary>
public static class UIExtensions
{
    extension(UIObject element)
    {
        /// <summary>Its middle in the units of the canvas, from the lower left corner of the window.</summary>
        public Vector2 Middle => element.Rect.ToWorldPoint(new Vector3(element.Rect.Bounds.MidX, -element.Rect.Bounds.MidY, 0)).AsVector2();
    }

    /// <summary>The box around an object, in the space of another one, with y upwards.</summary>
    public static SKRect TransformBoundsTo(this UIObject source, UIObject target)
    {
        var bounds = source.Rect.Bounds;
        Vector3[] corners =
        [
            Move(bounds.Left, bounds.Top), Move(bounds.Right, bounds.Top),
            Move(bounds.Left, bounds.Bottom), Move(bounds.Right, bounds.Bottom),
        ];
        return new SKRect(corners.Min(at => at.X), corners.Min(at => at.Y), corners.Max(at => at.X), corners.Max(at => at.Y));

        Vector3 Move(float x, float y) => target.Rect.ToLocalPoint(source.Rect.ToWorldPoint(new Vector3(x, -y, 0)));
    }

    /// <summary>Turns a distance into a part of the whole way that the list can scroll: 0 where it can't.</summary>
    /// <param name="axis">0 to the side, 1 up and down.</param>
    public static float NormalizeScrollDistance(this ScrollView scrollView, int axis, float distance)
    {
        var view = (UIObject)scrollView.Object;
        var hidden = scrollView.Content.TransformBoundsTo(view).Size - view.Rect.Bounds.Size;
        var way = axis == 0 ? hidden.Width : hidden.Height;
        return way > 0 ? distance / way : 0;
    }

    public static void ScrollToCenter(this ScrollView scrollView, UIObject target) =>
        scrollView.NormalizedPosition = scrollView.PositionCenteredOn(target);

    /// <summary>The normalized position that brings the target as near to the middle of the view as the content allows.</summary>
    public static Vector2 PositionCenteredOn(this ScrollView scrollView, UIObject target)
    {
        var view = (UIObject)scrollView.Object;
        var distance = view.TransformBoundsTo(view).MidY - target.TransformBoundsTo(view).MidY;
        var position = scrollView.NormalizedPosition;
        position.Y -= scrollView.NormalizeScrollDistance(1, distance);
        return Vector2.Clamp(position, Vector2.Zero, Vector2.One);
    }
}
