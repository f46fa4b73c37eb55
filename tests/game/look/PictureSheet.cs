/*
 * Arranges pictures in a grid and writes them to a PNG file for people to look at. The static Save
 * computes the grid, opens a sheet of fitting size and lets the caller paint each cell; callers
 * with a layout of their own use Canvas directly. The file is written only in Dispose, so a sheet
 * must be disposed to be seen.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

/// <summary>A sheet of paper with pictures in rows and their names below, saved for a look at them.</summary>
sealed class PictureSheet : IDisposable
{
    const int Margin = 40;

    readonly string name;
    readonly SKSurface surface;

    public PictureSheet(string name, int width, int height)
    {
        this.name = name;
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Canvas.Clear(new SKColor(0xFFFFF3E0));
    }

    public SKCanvas Canvas => surface.Canvas;

    /// <summary>Where the pictures lie; git does not keep them.</summary>
    public static string Folder { get; } = Path.Combine(Repository.Root, "artifacts", "pictures");

    /// <summary>One cell for each item, as many columns as the width holds.</summary>
    public static void Save<T>(string name, IReadOnlyList<T> items, SKSize cell, Func<T, string> label, Action<SKCanvas, SKRect, T> paint)
    {
        // Rounds down, so cells 220 wide give 8 columns. There must be at least one item and no
        // cell wider than 1800, since the next line divides by this.
        int columns = (int)Math.Min(items.Count, 1800 / cell.Width);
        // Rounds up: 24 items in 8 columns take 3 rows, 25 take 4.
        int rows = (items.Count + columns - 1) / columns;
        using var sheet = new PictureSheet(name, (int)(columns * cell.Width) + Margin * 2, (int)(rows * (cell.Height + 30)) + Margin * 2);
        for (int i = 0; i < items.Count; i++)
        {
            float left = Margin + i % columns * cell.Width;
            // The whole division gives the row: item 9 of 8 columns lies in row 1, column 1. The
            // extra 30 holds the name.
            float top = Margin + i / columns * (cell.Height + 30);
            var bounds = SKRect.Create(left + 8, top, cell.Width - 16, cell.Height);
            paint(sheet.Canvas, bounds, items[i]);
            sheet.Write(label(items[i]), new SKRect(bounds.Left, bounds.Bottom, bounds.Right, bounds.Bottom + 26));
        }
    }

    public void Write(string text, SKRect bounds)
    {
        var style = TextStyles.Small with { Size = 18, Alignment = TextAlignment.Center };
        new TextLayout(text, style, bounds.Size).Paint(Canvas, bounds, Palette.SecondInk);
    }

    public void Dispose()
    {
        // The surface has to live until its snapshot is encoded. A file of the same name is
        // replaced.
        Directory.CreateDirectory(Folder);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(Path.Combine(Folder, name + ".png"));
        data.SaveTo(file);
        surface.Dispose();
    }
}
