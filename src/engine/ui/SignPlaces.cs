using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>The areas of the window that signs over the world occupy, so that no two of them show in the same place.</summary>
public sealed class SignPlaces
{
    readonly Dictionary<object, (SKRect Pixels, int Rank)> places = [];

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
    public void Reserve(object owner, SKRect pixels) => places[owner] = (pixels, int.MaxValue);

    public void Leave(object sign) => places.Remove(sign);

    /// <summary>Whether a sign of this rank or a higher one shows on any of these pixels.</summary>
    public bool IsTaken(SKRect pixels, int rank)
    {
        foreach (var place in places.Values)
            if (place.Rank >= rank && place.Pixels.IntersectsWith(pixels))
                return true;
        return false;
    }
}
