using System.Numerics;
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

/// <summary>A <see cref="PosterImage"/> in its proportions, three by four. In a narrow place it is smaller, but whole.</summary>
public sealed class FilmPoster : UIObject
{
    public FilmPoster(float width = 330, Poster? poster = null) : this(width, width, poster) { }

    /// <summary>A poster that has one width in a tall window, and another in a wide one.</summary>
    public FilmPoster(float inTall, float inWide, Poster? poster = null) : base("FilmPoster")
    {
        Add(new PosterImage { Poster = poster, IsPointerTarget = false });
        Add(new Proportions(inTall, inWide));
        this.Adapting(_ => LayoutChanged());
    }

    sealed class Proportions(float inTall, float inWide) : Component, ILayout
    {
        public Vector2 Measure(UIObject parent, float availableWidth) =>
            new Vector2(1, 4 / 3f) * Math.Min(availableWidth, Engine.Screen.IsLandscape ? inWide : inTall);

        public void Arrange(UIObject parent) { }
    }
}
