using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Somebody's head in a round frame. Menus that get people as sprites set them on its <see cref="Image"/>.</summary>
public sealed class Portrait : UIObject
{
    /// <param name="speaker">A name from the dialogs; without one the menu gives the sprite.</param>
    /// <param name="ground">Decides the color behind a head that the menu gives.</param>
    public Portrait(string speaker = "", float size = 120, string? ground = null) : base("Portrait")
    {
        Add(new RoundPicture(Casting.Ground(ground ?? speaker))
        {
            Sprite = speaker == "" ? null : new PictureSprite(Portraits.GetHead(Casting.Speaker(speaker))),
            IsPointerTarget = false,
        });
        this.Wide(size).High(size);
    }

    sealed class RoundPicture(SKColor ground) : Image
    {
        public override void Paint(SKCanvas canvas, SKRect bounds)
        {
            var centre = new SKPoint(bounds.MidX, bounds.MidY);
            var radius = Math.Min(bounds.Width, bounds.Height) / 2;
            var inside = Painting.Around(centre, radius * .9f);
            canvas.Disc(centre, radius, Palette.White);
            canvas.Save();
            canvas.ClipBox(inside, radius * .9f);
            canvas.DrawRect(inside, Brush.Fill(ground));
            Sprite?.Paint(canvas, inside, Color);
            canvas.Restore();
        }
    }
}
