using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>A picture that fits any rectangle: an icon, a portrait, a poster.</summary>
public abstract class Sprite
{
    public string Name { get; init; } = "";

    public virtual Vector2 Size => new(100);

    /// <param name="tint">White leaves the picture as it is; its alpha fades it.</param>
    public abstract void Paint(SKCanvas canvas, SKRect bounds, SKColor tint);
}

/// <summary>A recorded picture, as large as the box it was recorded in.</summary>
public sealed class PictureSprite(SKPicture picture) : Sprite
{
    public override Vector2 Size { get; } = new(picture.CullRect.Width, picture.CullRect.Height);

    public override void Paint(SKCanvas canvas, SKRect bounds, SKColor tint)
    {
        var saved = canvas.Save();
        canvas.Translate(bounds.Left, bounds.Top);
        canvas.Scale(bounds.Width / Size.X, bounds.Height / Size.Y);
        canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
        if (tint == SKColors.White)
        {
            canvas.DrawPicture(picture);
        }
        else
        {
            using var filter = SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.DrawPicture(picture, paint);
        }
        canvas.RestoreToCount(saved);
    }
}
