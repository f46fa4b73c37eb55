using System.Numerics;

namespace Orvanta.Kinetra.Look;

/// <summary>Distances on the reference canvas, 1080 wide.</summary>
public static class Spacing
{
    public const float Gap = 16;
    public const float Section = 76;

    /// <summary>The width of a tall window. In a wider one, the header, the bar and a drawer stay this wide.</summary>
    public const float ColumnWidth = 1080;

    static readonly Vector2 oneColumn = new(ColumnWidth, 1920), twoColumns = new(2000, 1600);

    /// <summary>From the window's edge to a sheet.</summary>
    public const float SheetMargin = 20;

    /// <summary>From the window's edge to what a sheet holds.</summary>
    public const float ContentMargin = 56;

    /// <summary>What a window shows at least: one column where it is tall, two side by side where it isn't.</summary>
    public static Vector2 LeastRoom(Screen screen) => screen.IsLandscape ? twoColumns : oneColumn;

    /// <summary>Pixels of the window for one unit of the interface.</summary>
    public static float Scale(Screen screen)
    {
        var ratio = screen.Size / LeastRoom(screen);
        return Math.Min(ratio.X, ratio.Y);
    }

    /// <summary>The window's width in units of the interface.</summary>
    public static float WidthOf(Screen screen) => screen.Width / Scale(screen);
}

/// <summary>How round the corners are.</summary>
public static class Radii
{
    public const float Picture = 16;
    public const float Tile = 24;
    public const float Card = 28;
    public const float Sheet = 44;
}
