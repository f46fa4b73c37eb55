/*
 * Paints one sprite, or a rounded plain area when there is none, and can cut it down to a share of
 * its rectangle. The properties hand each new value to Change, and Paint reads the fields when it
 * draws. Paint asks ClipToFill to narrow the canvas first, so sprite and plain area are cut in the
 * same way.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

public enum ImageFill { Whole, FromLeft, FromRight, FromBottom, Clockwise }

/// <summary>Shows a sprite; without one, a plain area of its color.</summary>
public class Image : Graphic
{
    Sprite? sprite;
    ImageFill fill;
    float fillAmount = 1;
    float radius;

    public Sprite? Sprite
    {
        get => sprite;
        set => Change(ref sprite, value);
    }

    public ImageFill Fill
    {
        get => fill;
        set => Change(ref fill, value);
    }

    /// <summary>How much of the picture is there, 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Change(ref fillAmount, Math.Clamp(value, 0, 1));
    }

    /// <summary>Rounds the corners of a plain area.</summary>
    public float Radius
    {
        get => radius;
        set => Change(ref radius, value);
    }

    /// <summary>Keeps the sprite's proportions, in the middle of the rectangle.</summary>
    public bool PreservesAspect { get; init; } = true;

    public override Vector2? Measure(float availableWidth) => sprite?.Size;

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        // An amount of 0 hides the image in every mode, ImageFill.Whole included.
        if (Color.Alpha == 0 || fillAmount == 0)
            return;
        // The clip has to end with this image, or it would also cut whatever is drawn on the
        // canvas next.
        var saved = canvas.Save();
        if (fill != ImageFill.Whole && fillAmount < 1)
            ClipToFill(canvas, bounds);
        if (sprite is not null)
            sprite.Paint(canvas, PreservesAspect ? bounds.AspectFit(new SKSize(sprite.Size.X, sprite.Size.Y)) : bounds, Color);
        else
            canvas.DrawRoundRect(bounds, radius, radius, Brush.Fill(Color));
        canvas.RestoreToCount(saved);
    }

    void ClipToFill(SKCanvas canvas, SKRect bounds)
    {
        // The share is taken of the bounds: at 200 wide and an amount of .25, FromLeft keeps the
        // 50 units at the left.
        switch (fill)
        {
            case ImageFill.FromLeft:
                canvas.ClipRect(SKRect.Create(bounds.Left, bounds.Top, bounds.Width * fillAmount, bounds.Height));
                break;
            case ImageFill.FromRight:
                canvas.ClipRect(new SKRect(bounds.Right - bounds.Width * fillAmount, bounds.Top, bounds.Right, bounds.Bottom));
                break;
            case ImageFill.FromBottom:
                canvas.ClipRect(new SKRect(bounds.Left, bounds.Bottom - bounds.Height * fillAmount, bounds.Right, bounds.Bottom));
                break;
            case ImageFill.Clockwise:
                // The arc's oval is widened by the longer side so that the wedge reaches past the
                // corners. At 100 by 100 its radius is 150, while a corner is about 71 from the
                // middle.
                var reach = Math.Max(bounds.Width, bounds.Height);
                using (var builder = new SKPathBuilder())
                {
                    builder.MoveTo(bounds.MidX, bounds.MidY);
                    // Starts at the top, so .25 sweeps 90 degrees and leaves the upper right
                    // quarter. Without a forced move, a line joins the middle to the arc, and
                    // closing the path makes the wedge.
                    builder.ArcTo(SKRect.Inflate(bounds, reach, reach), -90, 360 * fillAmount, forceMoveTo: false);
                    builder.Close();
                    using var path = builder.Detach();
                    canvas.ClipPath(path, antialias: true);
                }
                break;
        }
    }
}
