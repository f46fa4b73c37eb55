using System.Numerics;
using Orvanta.Game.Tests.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests;

/// <summary>What a player does with the window: look at it, and find what they want to press.</summary>
static class PlayerExtensions
{
    const int PictureGap = 16;

    static readonly SKColor grass = new(0xFFA8CE66);

    static readonly (int Width, int Height)[] mainShapes = [(1280, 800), (450, 800)];

    /// <summary>Half of a screen, five by four, three by four, and a small one.</summary>
    static readonly (int Width, int Height)[] otherShapes = [(960, 1010), (1280, 1024), (768, 1024), (640, 1010)];

    static readonly bool drawsAllShapes = Environment.GetEnvironmentVariable("KINETRA_SHAPES") == "all";

    extension(GameEngine engine)
    {
        /// <summary>The first active object of that name.</summary>
        public UIObject FindOnScreen(string name) => engine.Scenes.FindObject(name) as UIObject
            ?? throw new InvalidOperationException($"Nothing named {name} is on the screen.");

        /// <summary>The middle of an object; it has to be the one that a finger would meet there.</summary>
        public Vector2 PixelOf(string name) => engine.PixelToPress(engine.FindOnScreen(name));

        /// <inheritdoc cref="PixelOf(GameEngine, string)"/>
        public Vector2 PixelToPress(UIObject target) => engine.IsInReach(target)
            ? engine.PixelOf(target)
            : throw new InvalidOperationException(
                $"A finger on {target.Name} meets {engine.Interface.Pick(engine.PixelOf(target))?.Name ?? "nothing"}.");

        /// <summary>Whether a finger on the middle of an object would meet it.</summary>
        public bool IsInReach(UIObject target)
        {
            for (SceneObject? at = engine.Interface.Pick(engine.PixelOf(target)); at != target; at = at.Parent)
                if (at is null)
                    return false;
            return true;
        }

        /// <summary>The middle of an object, whatever lies over it.</summary>
        public Vector2 PixelOf(UIObject target)
        {
            var bounds = target.Rect.Bounds;
            var middle = target.Rect.ToWorldPoint(new Vector3(bounds.MidX, -bounds.MidY, 0));
            return new Vector2(middle.X, engine.Screen.Height / target.Canvas!.PixelsPerUnit - middle.Y) * target.Canvas.PixelsPerUnit;
        }

        /// <summary>The colors along a vertical line through the middle of an element, as text that can be compared.</summary>
        public string LookOf(string name)
        {
            using var picture = Draw(engine);
            using var pixels = SKBitmap.FromImage(picture);
            var middle = engine.PixelOf(name);
            return string.Concat(Enumerable.Range(-60, 120).Select(down => pixels.GetPixel((int)middle.X, (int)middle.Y + down)));
        }

        /// <summary>Texts that are hard to read: shrunk too much, cut off, or written over something else.</summary>
        /// <param name="leastSize">The part of their size that letters have to keep.</param>
        public IEnumerable<string> FindCrampedTexts(float leastSize = .8f) => new Proofreader(engine, leastSize).FindFaults();

        /// <summary>
        /// Saves what the window would show as artifacts/pictures/NAME.png: the city with the interface over it, or a meadow
        /// where there is no city.
        /// </summary>
        public void SavePicture(string name)
        {
            using var picture = Draw(engine);
            Save(name, picture);
        }

        /// <summary>
        /// Reads the screen in windows of six shapes. Saves the default wide one and a tall one, side by side, as
        /// artifacts/pictures/NAME.png; with KINETRA_SHAPES=all, the others as well. The window has its former size afterwards.
        /// </summary>
        /// <param name="settle">Lets time pass after each resize, for whatever moves to a new place.</param>
        /// <returns>What is hard to read in any of the windows.</returns>
        public List<string> SaveWideAndTall(string name, Action? settle = null)
        {
            var (before, faults, pictures) = (engine.Screen.Size, new List<string>(), new List<SKImage>());
            foreach (var (width, height) in mainShapes)
                ReadAt(width, height, leastSize: .8f, isDrawn: true);
            foreach (var (width, height) in otherShapes)
                ReadAt(width, height, leastSize: 2 / 3f, drawsAllShapes);
            SaveInRow(name, pictures);
            engine.Screen.Resize(before.X, before.Y);
            settle?.Invoke();
            return faults;

            // No time passes for a look at the texts alone.
            void ReadAt(int width, int height, float leastSize, bool isDrawn)
            {
                engine.Screen.Resize(width, height);
                if (isDrawn)
                    settle?.Invoke();
                faults.AddRange(engine.FindCrampedTexts(leastSize).Select(fault => $"{width}x{height}: {fault}"));
                if (isDrawn)
                    pictures.Add(Draw(engine));
            }
        }
    }

    static SKImage Draw(GameEngine engine)
    {
        var (width, height) = ((int)engine.Screen.Width, (int)engine.Screen.Height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(grass);
        if (engine.World.Camera is { IsRendering: true } camera)
        {
            using var lot = LotPicture.Draw(engine.World.Capture(engine.Time.Now), camera.LotView, width, height);
            surface.Canvas.DrawBitmap(lot, 0, 0, SKSamplingOptions.Default);
        }
        engine.Interface.Paint(surface.Canvas);
        return surface.Snapshot();
    }

    static void SaveInRow(string name, List<SKImage> pictures)
    {
        var width = pictures.Sum(picture => picture.Width + PictureGap) - PictureGap;
        using var row = SKSurface.Create(new SKImageInfo(width, pictures.Max(picture => picture.Height)));
        row.Canvas.Clear(SKColors.White);
        var left = 0;
        foreach (var picture in pictures)
        {
            row.Canvas.DrawImage(picture, left, 0, SKSamplingOptions.Default);
            left += picture.Width + PictureGap;
            picture.Dispose();
        }
        using var whole = row.Snapshot();
        Save(name, whole);
    }

    static void Save(string name, SKImage picture)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(PictureSheet.Folder);
        File.WriteAllBytes(Path.Combine(PictureSheet.Folder, name + ".png"), data.ToArray());
    }
}
