using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Somebody's head and shoulders before a ground; the menu gives both sprites. What is added lies over them.</summary>
public sealed class Bust : UIObject
{
    public Bust(out Image ground, out Image person) : base("Bust")
    {
        Add(new UIObject("Ground") { (ground = new PictureImage { IsPointerTarget = false }) }.Filling());
        Add(new UIObject("Person") { (person = new BustImage { IsPointerTarget = false }) }.Filling());
    }

    /// <summary>Stands on the lower edge. In a low frame it loses shoulders, never its hair.</summary>
    sealed class BustImage : Image
    {
        const float LeastShown = .8f;

        public override void Paint(SKCanvas canvas, SKRect bounds)
        {
            if (Sprite is null)
                return;
            var size = Sprite.Size * Math.Min(1.1f * bounds.Width / Sprite.Size.X, bounds.Height / (LeastShown * Sprite.Size.Y));
            var top = Math.Max(bounds.Top, bounds.Bottom - size.Y);
            canvas.Save();
            canvas.ClipBox(bounds, Radii.Picture);
            Sprite.Paint(canvas, SKRect.Create(bounds.MidX - size.X / 2, top, size.X, size.Y), Color);
            canvas.Restore();
        }
    }
}
