using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A line that the player writes, such as a film's title; the menu listens to its <see cref="TextField"/>.</summary>
public sealed class InputField : UIObject
{
    const float PenSpace = 72;

    readonly TextField field;
    readonly string? prompt;

    /// <param name="prompt">The key of what stands in the field while it is empty.</param>
    public InputField(string name, int maximumLength = 40, string? prompt = null) : base(name)
    {
        this.prompt = prompt;
        field = new TextField { MaximumLength = maximumLength };
        Add(field);
        Add(new Painted(Paint));
        this.High(FieldLook.Height);
    }

    void Paint(SKCanvas canvas, SKRect bounds)
    {
        FieldLook.Paint(canvas, bounds, field.IsWriting, field.Interactable);
        var room = new SKRect(bounds.Left + FieldLook.TextMargin, bounds.Top, bounds.Right - PenSpace, bounds.Bottom);
        var text = new TextLayout(field.Text, TextStyles.Strong, room.Size);
        if (field.IsMarked)
            PaintLine(canvas, room, text, 0, field.Cursor, Palette.Teal.Fade(.25f));
        text.Paint(canvas, room, Palette.Ink);
        if (prompt is not null && field is { Text: "", IsWriting: false })
            new TextLayout(field.Engine.Texts.Get(prompt), TextStyles.Body, room.Size).Paint(canvas, room, Palette.SecondInk);
        if (field.IsWriting)
            PaintLine(canvas, room, text, field.Cursor, field.Cursor, Palette.Teal);
        else
            Icons.Paint(canvas, SKRect.Create(bounds.Right - PenSpace, bounds.MidY - 20, 40, 40), "pen", Palette.SecondInk);
    }

    /// <summary>As high as the letters: the cursor, or the mark behind some of them.</summary>
    void PaintLine(SKCanvas canvas, SKRect room, TextLayout text, int from, int to, SKColor color)
    {
        var font = Fonts.Get(TextStyles.Strong.Weight, text.FontSize);
        var (start, end) = (font.MeasureText(field.Text[..from]), font.MeasureText(field.Text[..to]));
        canvas.Box(SKRect.Create(room.Left + start, room.MidY - text.FontSize * .6f, end - start + 4, text.FontSize * 1.2f), 2, color);
    }
}
