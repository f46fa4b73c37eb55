using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>The areas of the window that signs over the world occupy, so that no two of them show in the same place.</summary>
public sealed class SignPlaces
{
    const int Reserved = int.MaxValue;

    readonly Dictionary<object, (SKRect Pixels, int Rank)> places = [];
    readonly List<SKPoint> steps = [];

    /// <summary>
    /// Gives a sign its place, unless one of the same or a higher rank is in the way. A lower sign learns at its next call that it
    /// has lost its own.
    /// </summary>
    /// <param name="margin">Free pixels that a sign without a place needs around it, so that a hopping one doesn't flicker.</param>
    public bool TryTake(object sign, SKRect pixels, int rank, float margin)
    {
        var needed = places.Remove(sign) ? pixels : SKRect.Inflate(pixels, margin, margin);
        if (IsTaken(needed, rank))
            return false;
        places[sign] = (pixels, rank);
        return true;
    }

    /// <summary>Keeps an area free of all signs.</summary>
    public void Reserve(object owner, SKRect pixels) => places[owner] = (pixels, Reserved);

    /// <summary>
    /// The shortest step that brings a sign into the window and clear of all reserved areas. Where there is no such place, it only
    /// comes into the window.
    /// </summary>
    public SKPoint FindStepAside(SKRect sign, SKRect window)
    {
        var inside = new SKPoint(
            Math.Max(0, window.Left - sign.Left) + Math.Min(0, window.Right - sign.Right),
            Math.Max(0, window.Top - sign.Top) + Math.Min(0, window.Bottom - sign.Bottom));
        steps.Clear();
        steps.Add(inside);
        foreach (var (area, rank) in places.Values)
            if (rank == Reserved)
            {
                steps.Add(new SKPoint(area.Left - sign.Right, area.Top - sign.Bottom));
                steps.Add(new SKPoint(area.Right - sign.Left, area.Bottom - sign.Top));
            }
        var (best, shortest) = (inside, float.MaxValue);
        foreach (var across in steps)
            foreach (var down in steps)
            {
                var step = new SKPoint(across.X, down.Y);
                if (step.LengthSquared < shortest && IsFree(step))
                    (best, shortest) = (step, step.LengthSquared);
            }
        return best;

        // Edges may touch, whatever the rounding.
        bool IsFree(SKPoint step)
        {
            var place = SKRect.Inflate(sign, -1, -1);
            place.Offset(step);
            return window.Contains(place) && !IsTaken(place, Reserved);
        }
    }

    public void Leave(object sign) => places.Remove(sign);

    /// <summary>The place of a sign of exactly this rank that shows on any of these pixels.</summary>
    public SKRect? Find(int rank, SKRect pixels)
    {
        foreach (var place in places.Values)
            if (place.Rank == rank && place.Pixels.IntersectsWith(pixels))
                return place.Pixels;
        return null;
    }

    /// <summary>Whether a sign of this rank or a higher one shows on any of these pixels.</summary>
    bool IsTaken(SKRect pixels, int rank)
    {
        foreach (var place in places.Values)
            if (place.Rank >= rank && place.Pixels.IntersectsWith(pixels))
                return true;
        return false;
    }
}
