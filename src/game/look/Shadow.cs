namespace Orvanta.Kinetra.Look;

/// <summary>A soft plum shadow, by the height at which a thing floats above the menu.</summary>
public readonly record struct Shadow(float Blur, float Drop, float Opacity)
{
    public static readonly Shadow Tile = new(16, 8, .26f);
    public static readonly Shadow Button = new(14, 8, .26f);
    public static readonly Shadow LiftedButton = new(14, 12, .26f);
    public static readonly Shadow Card = new(20, 8, .24f);
    public static readonly Shadow Pill = new(16, 7, .34f);
    public static readonly Shadow Bubble = new(22, 10, .38f);
    public static readonly Shadow Poster = new(26, 12, .36f);
    public static readonly Shadow Sheet = new(40, 16, .45f);
}
