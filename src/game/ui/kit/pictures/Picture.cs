using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A scene that fills its frame: a theme on its tile, a building on its menu. What juts out is cut.</summary>
public sealed class Picture : UIObject
{
    /// <param name="name">That of a drawing; without one the menu gives the sprite.</param>
    public Picture(string name = "", float height = 200) : base("Picture")
    {
        Add(new Cover { Sprite = name == "" ? null : new PictureSprite(Sprites.Get(name)), IsPointerTarget = false });
        this.High(height);
    }

    sealed class Cover : Image
    {
        public override void Paint(SKCanvas canvas, SKRect bounds)
        {
            if (Sprite is null)
                return;
            var scale = Math.Max(bounds.Width / Sprite.Size.X, bounds.Height / Sprite.Size.Y);
            var (width, height) = (Sprite.Size.X * scale, Sprite.Size.Y * scale);
            canvas.Save();
            canvas.ClipBox(bounds, Radii.Picture);
            Sprite.Paint(canvas, SKRect.Create(bounds.MidX - width / 2, bounds.Bottom - height, width, height), Color);
            canvas.Restore();
        }
    }
}
