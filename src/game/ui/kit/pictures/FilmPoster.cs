using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The poster of a film; the menu hands it over and changes it while the film takes shape.</summary>
public sealed class PosterImage : Graphic
{
    Poster? poster;

    public Poster? Poster
    {
        get => poster;
        set => Change(ref poster, value);
    }

    public override float Overflow => Painted.CardShadow;

    public override void Paint(SKCanvas canvas, SKRect bounds) => poster?.Paint(canvas, bounds);
}

/// <summary>A <see cref="PosterImage"/> in its proportions, three by four.</summary>
public sealed class FilmPoster : UIObject
{
    public FilmPoster(float width = 330, Poster? poster = null) : base("FilmPoster")
    {
        Add(new PosterImage { Poster = poster, IsPointerTarget = false });
        this.Wide(width).High(width * 4 / 3);
    }

    /// <summary>A poster that has one width in a tall window, and another in a wide one.</summary>
    public FilmPoster(float inTall, float inWide, Poster? poster = null) : this(inTall, poster) =>
        this.Wide(inTall, inWide).High(inTall * 4 / 3, inWide * 4 / 3);
}
