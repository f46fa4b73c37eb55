using System.Numerics;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>Moves a list to what the player should see.</summary>
public static class UIExtensions
{
    /// <summary>The box around an object, in the space of another one, with y upwards.</summary>
    public static SKRect TransformBoundsTo(this UIObject source, UIObject target)
    {
        var bounds = source.Rect.Bounds;
        var corners = new[] { bounds.Location, new(bounds.Right, bounds.Top), new(bounds.Left, bounds.Bottom), new(bounds.Right, bounds.Bottom) }
            .Select(corner => target.Rect.ToLocalPoint(source.Rect.ToWorldPoint(new Vector3(corner.X, -corner.Y, 0)))).ToArray();
        return new SKRect(corners.Min(at => at.X), corners.Min(at => at.Y), corners.Max(at => at.X), corners.Max(at => at.Y));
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

    public static void ScrollToCenter(this ScrollView scrollView, UIObject target)
    {
        var view = (UIObject)scrollView.Object;
        var distance = view.TransformBoundsTo(view).MidY - target.TransformBoundsTo(view).MidY;
        var position = scrollView.NormalizedPosition;
        scrollView.NormalizedPosition = position with { Y = Math.Clamp(position.Y - scrollView.NormalizeScrollDistance(1, distance), 0, 1) };
    }
}
