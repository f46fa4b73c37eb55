using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The few strokes that every control is painted with.</summary>
public static class Painting
{
    extension(SKCanvas canvas)
    {
        public void Box(SKRect bounds, float radius, SKColor color) =>
            canvas.DrawRoundRect(bounds, radius, radius, Brush.Fill(color));

        /// <summary>A frame that lies inside the bounds.</summary>
        public void Frame(SKRect bounds, float radius, SKColor color, float width)
        {
            bounds.Inflate(-width / 2, -width / 2);
            var inner = Math.Max(0, radius - width / 2);
            canvas.DrawRoundRect(bounds, inner, inner, Brush.Stroke(color, width));
        }

        /// <summary>A thick thing whose upper edge catches the sun.</summary>
        public void Raised(SKRect bounds, float radius, SKColor color, float shine, float edge)
        {
            canvas.Box(bounds, radius, color.Lighter(shine));
            canvas.Box(bounds with { Top = bounds.Top + edge }, radius, color);
        }

        public void Disc(SKPoint center, float radius, SKColor color) =>
            canvas.DrawCircle(center, radius, Brush.Fill(color));

        public void Ring(SKPoint center, float radius, SKColor color, float width) =>
            canvas.DrawCircle(center, radius, Brush.Stroke(color, width));

        public void Gradient(SKRect bounds, SKColor top, SKColor bottom)
        {
            using var box = new SKRoundRect(bounds);
            canvas.Gradient(box, top, bottom);
        }

        public void Gradient(SKRoundRect box, SKColor top, SKColor bottom)
        {
            var start = new SKPoint(0, box.Rect.Top);
            var end = new SKPoint(0, box.Rect.Bottom);
            using var shader = SKShader.CreateLinearGradient(start, end, [top, bottom], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            canvas.DrawRoundRect(box, paint);
        }

        /// <summary>Until the canvas is restored, nothing is painted outside the rounded box.</summary>
        public void ClipBox(SKRect bounds, float radius)
        {
            using var box = new SKRoundRect(bounds, radius, radius);
            canvas.ClipRoundRect(box, SKClipOperation.Intersect, true);
        }

        /// <summary>A recorded picture, as large as fits into the bounds.</summary>
        public void Picture(SKPicture picture, SKRect bounds)
        {
            var box = picture.CullRect;
            var scale = Math.Min(bounds.Width / box.Width, bounds.Height / box.Height);
            canvas.Save();
            canvas.Translate(bounds.MidX - box.MidX * scale, bounds.MidY - box.MidY * scale);
            canvas.Scale(scale);
            canvas.DrawPicture(picture);
            canvas.Restore();
        }

        /// <summary>A recorded picture that fills the bounds and stands on their ground; what juts out is cut.</summary>
        public void Cover(SKPicture picture, SKRect bounds, float radius)
        {
            var box = picture.CullRect;
            var scale = Math.Max(bounds.Width / box.Width, bounds.Height / box.Height);
            canvas.Save();
            canvas.ClipBox(bounds, radius);
            canvas.Translate(bounds.MidX - box.MidX * scale, bounds.Bottom - box.Bottom * scale);
            canvas.Scale(scale);
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
    }

    /// <summary>The square around a circle.</summary>
    public static SKRect Around(SKPoint center, float radius) =>
        new(center.X - radius, center.Y - radius, center.X + radius, center.Y + radius);
}
