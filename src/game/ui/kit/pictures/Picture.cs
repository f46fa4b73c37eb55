using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A picture that fills its frame: what juts out is cut.</summary>
public sealed class PictureImage : Image
{
    bool isLocked;

    /// <summary>Veils the picture and lays a lock over it.</summary>
    public bool IsLocked
    {
        get => isLocked;
        set => Change(ref isLocked, value);
    }

    /// <summary>How much of what a high picture loses in a low frame is cut from its top: 1 for all of it, 0 for none.</summary>
    public float TopCut { get; set; } = 1;

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        if (Sprite is null)
            return;
        var scale = Math.Max(bounds.Width / Sprite.Size.X, bounds.Height / Sprite.Size.Y);
        var (width, height) = (Sprite.Size.X * scale, Sprite.Size.Y * scale);
        canvas.Save();
        canvas.ClipBox(bounds, Radii.Picture);
        Sprite.Paint(canvas, SKRect.Create(bounds.MidX - width / 2, bounds.Top - (height - bounds.Height) * TopCut, width, height), Color);
        canvas.Restore();
        if (isLocked)
            TileLook.PaintLock(canvas, bounds);
    }
}

/// <summary>A scene in its frame, such as a theme on its tile.</summary>
public sealed class Picture : UIObject
{
    /// <param name="name">That of a drawing; without one the menu gives the sprite.</param>
    public Picture(string name = "", float height = 200, bool isLocked = false, float topCut = 1) : base("Picture")
    {
        var sprite = name == "" ? null : new PictureSprite(Sprites.Get(name)) { Name = name };
        Add(new PictureImage { Sprite = sprite, IsLocked = isLocked, TopCut = topCut, IsPointerTarget = false });
        this.High(height);
    }
}

/// <summary>Veils a picture with all that stands on it, and lays a lock over it.</summary>
public sealed class LockVeil : UIObject
{
    public LockVeil() : base("LockVeil")
    {
        Add(new Painted(TileLook.PaintLock) { IsPointerTarget = false });
        this.Filling();
    }
}
