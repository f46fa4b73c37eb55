/*
 * Shows one menu in a real window and paints the same interface into a bitmap, then compares the
 * two pixel by pixel. The menu combines what the window's renderer could treat differently:
 * canvases in canvases, a translucent group, a shadow and a mask.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Desktop.Tests.Rendering;

[Collection("Window")]
public sealed class MenuPictureTests
{
    /// <summary>All tests of menus look at pictures painted without a window: what the player sees has to be the same.</summary>
    [Fact]
    public void The_window_shows_a_menu_as_its_picture_does()
    {
        using var window = new TestWindow();
        window.Scene.Add(new RootCanvas { BuildMenu() });
        window.Draw(4);

        var (width, height) = ((int)window.Engine.Screen.Width, (int)window.Engine.Screen.Height);
        using var picture = new SKBitmap(width, height);
        using (var canvas = new SKCanvas(picture))
        {
            // The window is black where nothing is drawn, so the bitmap has to start out black
            // too.
            canvas.Clear(SKColors.Black);
            window.Engine.Interface.Paint(canvas);
        }

        var difference = 0;
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                // Bitmap rows count from above, those of ColorAt from below.
                var (expected, shown) = (picture.GetPixel(x, height - 1 - y), window.ColorAt(x, y));
                difference += Math.Abs(expected.Red - shown.R) + Math.Abs(expected.Green - shown.G) + Math.Abs(expected.Blue - shown.B);
            }
        }
        // The mean difference per color channel may be 1 of 255; for 400 by 600 pixels that is a
        // sum of 720000.
        Assert.InRange(difference / (width * height * 3f), 0, 1);
    }

    /// <summary>
    /// The poster is 640 high and its room only 500, so the mask has something to cut off.
    /// </summary>
    static UIObject BuildMenu() => new("Menu", Anchors.Fill)
    {
        new Canvas(),
        new Backdrop(),
        new UIObject("Sheet", size: new Vector2(900, 1200))
        {
            new Canvas(),
            new CanvasGroup { Alpha = .8f },
            new Painted(SheetLook.Paint, Painted.SheetShadow),
            new UIObject("Room", size: new Vector2(600, 500))
            {
                new Mask(),
                new UIObject("Poster", size: new Vector2(480, 640), position: new Vector2(120, 60))
                {
                    new Canvas(),
                    new PosterImage { Poster = new Poster("western", "action", "Dust & Dynamite") },
                },
            },
        },
    };
}
