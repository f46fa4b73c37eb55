using System.Drawing;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The part of a monitor in which a window is seen whole, with its title bar and beside taskbar and panels.</summary>
/// <param name="Area">In pixels of the whole desktop, for the window without its frame.</param>
/// <param name="Scale">How much larger than usual the monitor shows things: 1.5 for 150 %.</param>
readonly record struct ScreenRoom(Rectangle Area, float Scale)
{
    public const int LeastWidth = 360, LeastHeight = 480;

    /// <summary>Where a new window stands: in the middle. One that is too large shrinks and keeps its shape.</summary>
    /// <param name="size">In pixels; null for the usual size, which follows the scale.</param>
    public Rectangle Fit((int Width, int Height)? size)
    {
        var (width, height) = size ?? LaunchOptions.UsualSize;
        var zoom = Math.Min(size is null ? Math.Max(1, Scale) : 1, Math.Min((float)Area.Width / width, (float)Area.Height / height));
        width = Math.Max(LeastWidth, (int)(width * zoom));
        height = Math.Max(LeastHeight, (int)(height * zoom));
        return new Rectangle(Area.X + (Area.Width - width) / 2, Area.Y + (Area.Height - height) / 2, width, height);
    }
}
