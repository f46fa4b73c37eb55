/*
 * Holds one line ready for repeated painting. The constructor cuts its characters from the plain
 * text, adds the ending, measures the result and splits it into pieces of one color each, with
 * their letters prepared. Paint walks these pieces in text order and builds new letters only for a
 * piece that is visible in part.
 */
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>One set line: which characters of the plain text it holds and how wide they are.</summary>
public sealed class TextLine
{
    readonly SKFont font;
    readonly List<Piece> pieces = [];

    internal TextLine(RichText text, Range range, SKFont font, string ending = "")
    {
        this.font = font;
        (Start, Length) = range.GetOffsetAndLength(text.Plain.Length);
        Text = string.Concat(text.Plain.AsSpan(Start, Length), ending);
        Width = font.MeasureText(Text);
        SetPieces(text.Colors);
    }

    public string Text { get; }

    /// <summary>Place of the first character in the plain text.</summary>
    public int Start { get; }

    public int Length { get; }

    public float Width { get; }

    /// <summary>Paints the line's first characters, as many as are visible.</summary>
    internal void Paint(SKCanvas canvas, float x, float baseline, SKPaint paint, SKColor color, int visible)
    {
        foreach (var piece in pieces)
        {
            // Pieces stand in text order, so the first hidden one ends the line; visible counts
            // from the line's start and is zero or less for a line not yet reached.
            if (piece.Start >= visible)
                return;

            // A tag's alpha is scaled by the label's, so both fade together: 128 with 128 gives
            // 64.
            paint.Color = piece.Color?.WithAlpha((byte)(piece.Color.Value.Alpha * color.Alpha / 255)) ?? color;
            if (piece.Start + piece.Length <= visible)
            {
                canvas.DrawText(piece.Letters, x + piece.X, baseline, paint);
                continue;
            }
            using var part = SKTextBlob.Create(Text.AsSpan(piece.Start, visible - piece.Start), font);
            if (part != null)
                canvas.DrawText(part, x + piece.X, baseline, paint);
        }
    }

    void SetPieces(IReadOnlyList<ColorChange> changes)
    {
        var at = 0;
        SKColor? color = null;
        foreach (var change in changes)
        {
            // Changes count in the whole text; one before the line lands on 0 and only sets the
            // color, as change 4 does for a line starting at 10.
            var next = Math.Clamp(change.Start - Start, 0, Text.Length);
            AddPiece(at, next, color);
            (at, color) = (next, change.Color);
        }
        AddPiece(at, Text.Length, color);
    }

    void AddPiece(int from, int to, SKColor? color)
    {
        if (to > from && SKTextBlob.Create(Text.AsSpan(from, to - from), font) is { } letters)
            pieces.Add(new Piece(letters, from, to - from, font.MeasureText(Text.AsSpan(0, from)), color));
    }

    sealed record Piece(SKTextBlob Letters, int Start, int Length, float X, SKColor? Color);
}
