using System.Numerics;

namespace Orvanta.Engine;

/// <summary>The part of the parent that a rectangle holds on to: 0 is left and bottom, 1 is right and top.</summary>
public readonly record struct Anchors(Vector2 Min, Vector2 Max)
{
    public static readonly Anchors Fill = new(Vector2.Zero, Vector2.One);
    public static readonly Anchors Center = At(.5f, .5f);
    public static readonly Anchors Top = At(.5f, 1);
    public static readonly Anchors Bottom = At(.5f, 0);
    public static readonly Anchors Left = At(0, .5f);
    public static readonly Anchors Right = At(1, .5f);
    public static readonly Anchors TopLeft = At(0, 1);
    public static readonly Anchors TopRight = At(1, 1);
    public static readonly Anchors BottomLeft = At(0, 0);
    public static readonly Anchors BottomRight = At(1, 0);
    public static readonly Anchors FillTop = new(new(0, 1), Vector2.One);
    public static readonly Anchors FillBottom = new(Vector2.Zero, new(1, 0));
    public static readonly Anchors FillLeft = new(Vector2.Zero, new(0, 1));

    public static Anchors At(float x, float y) => new(new(x, y), new(x, y));

    /// <summary>The point of a rectangle that lies on its anchors: the corner, edge or middle that they name.</summary>
    public Vector2 NaturalPivot => (Min + Max) / 2;
}
