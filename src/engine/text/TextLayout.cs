using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>
/// A text set into a box: broken into lines, shrunk or cut where the box is too small, ready to be painted every frame.
/// It never changes; a label makes a new one when its text, its style or its box does.
/// </summary>
public sealed class TextLayout
{
    const float SmallestSize = 8;
    const float Tolerance = .5f;

    /// <summary>Height of a capital in letter sizes: lines stand by their capitals, as the eye sees them.</summary>
    const float CapitalHeight = .711f;

    readonly RichText text;
    readonly TextStyle style;
    readonly SKSize room;
    readonly List<TextLine> lines;

    /// <param name="text">May hold <c>&lt;color=#RRGGBB&gt;</c> tags.</param>
    /// <param name="room">The box; infinite where nothing bounds the text.</param>
    public TextLayout(string text, TextStyle style, SKSize room)
    {
        this.text = RichText.Parse(text);
        this.style = style;
        this.room = room;
        FontSize = style.Size;
        lines = SetLines();
        if (style.Overflow == TextOverflow.Shrink)
            Shrink();
        else
            CutOff();
    }

    /// <summary>A text without bounds, set in the lines it is written in.</summary>
    public TextLayout(string text, TextStyle style) : this(text, style, new SKSize(float.PositiveInfinity, float.PositiveInfinity))
    {
    }

    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>Size of the letters after shrinking.</summary>
    public float FontSize { get; private set; }

    /// <summary>What the lines take of the box.</summary>
    public SKSize Size => new(lines.Max(line => line.Width), lines.Count * LineHeight);

    /// <summary>The characters a reader sees, tags left out: a typing effect counts up to it.</summary>
    public int Length => text.Plain.Length;

    /// <summary>False when even the smallest letters run out of the box.</summary>
    public bool Fits => Size.Width <= room.Width + Tolerance && Size.Height <= room.Height + Tolerance;

    float LineHeight => FontSize * style.LineHeight;

    /// <param name="bounds">The box that the text is aligned in; as a rule the one it was set for.</param>
    /// <param name="visible">Only so many characters are painted; none of them moves when more appear.</param>
    public void Paint(SKCanvas canvas, SKRect bounds, SKColor color, int visible = int.MaxValue)
    {
        var paint = Brush.Fill(color);
        var baseline = Top(bounds) + (LineHeight + FontSize * CapitalHeight) / 2;
        foreach (var line in lines)
        {
            line.Paint(canvas, Left(bounds, line.Width), baseline, paint, color, visible - line.Start);
            baseline += LineHeight;
        }
    }

    float Left(SKRect bounds, float width) => style.Alignment switch
    {
        TextAlignment.Center => bounds.MidX - width / 2,
        TextAlignment.Right => bounds.Right - width,
        _ => bounds.Left,
    };

    float Top(SKRect bounds) => style.Vertical switch
    {
        VerticalAlignment.Middle => bounds.MidY - lines.Count * LineHeight / 2,
        VerticalAlignment.Bottom => bounds.Bottom - lines.Count * LineHeight,
        _ => bounds.Top,
    };

    List<TextLine> SetLines()
    {
        var font = Fonts.Get(style.Weight, FontSize);
        var ranges = LineBreaker.Break(text.Plain, font, style.Wraps ? room.Width : float.PositiveInfinity);
        return ranges.ConvertAll(range => new TextLine(text, range, font));
    }

    void Shrink()
    {
        while (!Fits && FontSize > SmallestSize)
        {
            FontSize = Math.Max(SmallestSize, MathF.Floor(FontSize * ShrinkStep()));
            lines.Clear();
            lines.AddRange(SetLines());
        }
    }

    /// <summary>A single line goes to the right size at once; a paragraph breaks anew at each size, so it nears it in steps.</summary>
    float ShrinkStep() =>
        style.Wraps ? .97f : Math.Min(.99f, Math.Min(room.Width / Size.Width, room.Height / Size.Height));

    void CutOff()
    {
        var shown = Math.Clamp((int)((room.Height + Tolerance) / LineHeight), 1, lines.Count);
        var hidesLines = shown < lines.Count;
        lines.RemoveRange(shown, lines.Count - shown);
        for (var i = 0; i < lines.Count; i++)
        {
            if (lines[i].Width > room.Width + Tolerance || hidesLines && i == lines.Count - 1)
                lines[i] = EndWithDots(lines[i]);
        }
    }

    TextLine EndWithDots(TextLine line)
    {
        const string Dots = "…";
        var font = Fonts.Get(style.Weight, FontSize);
        var kept = line.Length;
        while (kept > 0 && font.MeasureText(line.Text[..kept].TrimEnd() + Dots) > room.Width)
            kept--;
        kept = line.Text[..kept].TrimEnd().Length;
        return new TextLine(text, line.Start..(line.Start + kept), font, Dots);
    }
}
