namespace Orvanta.Kinetra.Look;

/// <summary>Distances on the reference canvas, 1080 wide.</summary>
public static class Spacing
{
    public const float Gap = 16;
    public const float Section = 76;

    /// <summary>The width of a tall window. In a wider one, the header, the bar and a drawer stay this wide.</summary>
    public const float ColumnWidth = 1080;

    /// <summary>The height of a wide window.</summary>
    public const float ReferenceHeight = 1600;

    /// <summary>From the window's edge to a sheet.</summary>
    public const float SheetMargin = 20;

    /// <summary>From the window's edge to what a sheet holds.</summary>
    public const float ContentMargin = 56;
}

/// <summary>How round the corners are.</summary>
public static class Radii
{
    public const float Picture = 16;
    public const float Tile = 24;
    public const float Card = 28;
    public const float Sheet = 44;
}
