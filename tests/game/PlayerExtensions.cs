using System.Numerics;
using Orvanta.Game.Tests.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests;

/// <summary>What a player does with the window: look at it, and find what they want to press.</summary>
static class PlayerExtensions
{
    const int PictureGap = 16;

    static readonly SKColor grass = new(0xFFA8CE66);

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

        /// <summary>Texts that are hard to read, because they had to shrink much to fit their place.</summary>
        public IEnumerable<string> FindCrampedTexts()
        {
            foreach (var label in engine.Scenes.FindAll<Label>())
            {
                var layout = new TextLayout(label.Text, label.Style, ((UIObject)label.Object).Rect.Bounds.Size);
                if (label.Text != "" && layout.FontSize < Math.Max(label.Style.Size * .8f, Math.Min(label.Style.Size, 28)))
                    yield return $"\"{label.Text}\" at {layout.FontSize} of {label.Style.Size}";
            }
        }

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
        /// Saves the screen in the default wide window and in a tall one, side by side, as artifacts/pictures/NAME.png. The window has
        /// its former size afterwards.
        /// </summary>
        /// <param name="settle">Lets time pass after each resize, for whatever moves to a new place.</param>
        /// <returns>The texts that are hard to read in either window.</returns>
        public List<string> SaveWideAndTall(string name, Action? settle = null)
        {
            var (before, cramped) = (engine.Screen.Size, new List<string>());
            using var wide = DrawAt(1280, 800);
            using var tall = DrawAt(450, 800);
            using var both = SKSurface.Create(new SKImageInfo(wide.Width + PictureGap + tall.Width, wide.Height));
            both.Canvas.Clear(SKColors.White);
            both.Canvas.DrawImage(wide, 0, 0, SKSamplingOptions.Default);
            both.Canvas.DrawImage(tall, wide.Width + PictureGap, 0, SKSamplingOptions.Default);
            using var picture = both.Snapshot();
            Save(name, picture);
            Resize(before.X, before.Y);
            return cramped;

            SKImage DrawAt(float width, float height)
            {
                Resize(width, height);
                cramped.AddRange(engine.FindCrampedTexts());
                return Draw(engine);
            }

            void Resize(float width, float height)
            {
                engine.Screen.Resize(width, height);
                settle?.Invoke();
                engine.Interface.UpdateLayouts();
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

    static void Save(string name, SKImage picture)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(PictureSheet.Folder);
        File.WriteAllBytes(Path.Combine(PictureSheet.Folder, name + ".png"), data.ToArray());
    }
}
