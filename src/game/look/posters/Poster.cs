using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>A film's poster: the world it plays in, in the light of its genre, with its title as large as it fits.</summary>
public sealed class Poster
{
    const float Width = 300;
    const float Height = 400;
    const float TitleWidth = 256;
    const float LargestTitle = 62;

    /// <summary>With a title, the scene moves up and darkens from here …</summary>
    const float Dusk = 190;

    /// <summary>… to here.</summary>
    const float Night = 352;

    static readonly SKRect box = new(0, 0, Width, Height);
    static readonly SKColor night = new(0xFF1B0F33);
    static readonly SKColor titleTop = new(0xFFFFF8EC);
    static readonly SKColor titleEnd = new(0xFFFFD056);

    /// <param name="theme">A theme's name in lower case, such as "western".</param>
    /// <param name="genre">A genre's name in lower case, such as "comedy".</param>
    /// <param name="credit">The small line at the foot; empty for none.</param>
    public Poster(string theme, string genre, string title, string credit = "")
    {
        using var recorder = new SKPictureRecorder();
        Record(recorder.BeginRecording(box), theme, genre, title, credit);
        Picture = recorder.EndRecording();
    }

    /// <summary>The poster without frame and shadow.</summary>
    public SKPicture Picture { get; }

    /// <summary>Paints the poster as it hangs on a wall.</summary>
    public void Paint(SKCanvas canvas, SKRect bounds)
    {
        Shadows.Paint(canvas, bounds, Radii.Picture, Shadow.Poster);
        canvas.Cover(Picture, bounds, Radii.Picture);
        canvas.Frame(bounds, Radii.Picture, Palette.White.Fade(.35f), 4);
    }

    static void Record(SKCanvas canvas, string theme, string genre, string title, string credit)
    {
        var hasTitle = title.Length > 0;
        canvas.ClipRect(box);
        canvas.Save();
        canvas.Translate(0, hasTitle ? -44 : 0);
        canvas.DrawPicture(Icons.Get($"scene_{theme}"));
        canvas.Restore();
        using var light = new SKPaint { Color = Light(genre), BlendMode = SKBlendMode.SoftLight };
        canvas.DrawRect(box, light);
        if (hasTitle)
        {
            canvas.Gradient(new SKRect(0, Dusk, Width, Night), night.WithAlpha(0), night);
            canvas.DrawRect(new SKRect(0, Night - 2, Width, Height), Brush.Fill(night));
            PaintTitle(canvas, title.ToUpperInvariant(), credit.Length > 0 ? 356 : 378);
        }
        var line = new TextStyle(15, FontWeight.Bold) { Alignment = TextAlignment.Center };
        var foot = new SKRect(0, 366, Width, 388);
        new TextLayout(credit.ToUpperInvariant(), line, foot.Size).Paint(canvas, foot, titleTop.Fade(.85f));

        var badge = new SKPoint(36, 36);
        canvas.Disc(badge, 25, Palette.Paper);
        Icons.Paint(canvas, Painting.Around(badge, 18), $"genre_{genre}");
    }

    /// <summary>One or two lines, each set as wide as the poster allows. Accents above and tails below the capitals get room.</summary>
    static void PaintTitle(SKCanvas canvas, string title, float foot)
    {
        var lines = Halve(title);
        for (var i = lines.Length - 1; i >= 0; i--)
        {
            var style = new TextStyle(LargestTitle, FontWeight.Black) { Alignment = TextAlignment.Center, LineHeight = .86f };
            var line = new TextLayout(lines[i], style, new SKSize(TitleWidth, LargestTitle));
            var font = Fonts.Get(style.Weight, line.FontSize);
            font.MeasureText(line.Lines[0].Text, out var ink);
            var margin = (line.Size.Height - font.Metrics.CapHeight) / 2;
            foot -= Math.Max(0, ink.Bottom - margin);
            var bounds = new SKRect(0, foot - line.Size.Height, Width, foot);
            line.Paint(canvas, bounds with { Top = bounds.Top + 3, Bottom = bounds.Bottom + 3 }, night.WithAlpha(160));
            line.Paint(canvas, bounds, i == 0 ? titleTop : titleEnd);
            foot = bounds.Top - Math.Max(0, -ink.Top - font.Metrics.CapHeight - margin);
        }
    }

    /// <summary>Breaks a title at the blank that leaves both lines most alike in length.</summary>
    static string[] Halve(string title)
    {
        var middle = title.Length / 2;
        var blanks = Enumerable.Range(0, title.Length).Where(i => title[i] == ' ').ToList();
        if (blanks.Count == 0)
            return [title];
        var cut = blanks.MinBy(blank => Math.Abs(blank - middle));
        return [title[..cut], title[(cut + 1)..]];
    }

    static SKColor Light(string genre) => genre switch
    {
        "action" => new SKColor(0x4CFF7A2E),
        "drama" => new SKColor(0x553A63C4),
        "adventure" => new SKColor(0x40FFC03A),
        "comedy" => new SKColor(0x48FFE070),
        "romance" => new SKColor(0x48FF5C92),
        "thriller" => new SKColor(0x660A3A50),
        "horror" => new SKColor(0x703A0A50),
        _ => SKColors.Transparent,
    };
}
