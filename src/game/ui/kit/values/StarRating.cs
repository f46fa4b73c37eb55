/*
 * Paints a rating on a given number of stars, and wraps that graphic in an object of matching
 * size.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Stars, halves and all.</summary>
public sealed class Stars(int count) : Graphic
{
    float rating;

    public float Rating
    {
        get => rating;
        set => Change(ref rating, value);
    }

    public override void Paint(SKCanvas canvas, SKRect bounds) => StarsLook.Paint(canvas, bounds, rating, count);
}

/// <summary>A row of <see cref="Stars"/>.</summary>
public sealed class StarRating : UIObject
{
    public StarRating(float height = 44, int count = 5, float rating = 0) : base("StarRating")
    {
        Add(new Stars(count) { Rating = rating, IsPointerTarget = false });
        // The width comes from the same count that Stars paints with; if the two differed, the
        // stars wouldn't match their box.
        this.Wide(StarsLook.Width(height, count)).High(height);
    }
}
