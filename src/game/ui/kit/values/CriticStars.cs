using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The whole stars of a critic; the menu sets them through their <see cref="RatingStarsWidget"/>.</summary>
public sealed class CriticStars : Row
{
    public CriticStars(float size = 44, int count = 5) : base(4)
    {
        var stars = Enumerable.Range(0, count).Select(_ => Icon.Glyph("star_glyph", SKColors.White, size)).ToArray();
        Add(new RatingStarsWidget { stars = [.. stars.Select(star => star.Get<Image>()!)] });
        this.Holding(stars);
    }
}
