namespace Orvanta.Engine;

/// <summary>How a text is set: its letters, its place in the box, and what gives way when the box is too small.</summary>
public sealed record TextStyle(float Size, FontWeight Weight = FontWeight.Medium)
{
    public TextAlignment Alignment { get; init; } = TextAlignment.Left;
    public VerticalAlignment Vertical { get; init; } = VerticalAlignment.Middle;
    public TextOverflow Overflow { get; init; } = TextOverflow.Shrink;

    /// <summary>Long texts go on in a new line; without it a text has only the lines it is written in.</summary>
    public bool Wraps { get; init; }

    /// <summary>Distance of two lines, in letter sizes.</summary>
    public float LineHeight { get; init; } = 1.25f;
}
