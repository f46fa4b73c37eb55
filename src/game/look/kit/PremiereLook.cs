/*
 * Paints the separate pieces of a premiere scene, each from its bounds and arguments alone, so the
 * same input gives the same picture in every frame. PaintSeats lays out the grid and passes each
 * place to PaintSeat, with a number for a guest or null. The digits of a wheel belong between
 * PaintWheel, which would cover them, and PaintWheelBlur, which has to lie over them.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The night of a premiere: searchlights, confetti, the seats of the cinema and the wheels of its till.</summary>
public static class PremiereLook
{
    const int FewestSeatRows = 4;
    const float LargestSeat = 76;
    const float SeatStep = 1.12f;

    static readonly SKColor beam = new(0x50FFE2A0);
    static readonly SKColor seat = new(0xFF6A52A8);
    /// <summary>
    /// Shared by confetti and the guests' shirts; both take the array's length into account, so
    /// colors can be added, but that reshuffles who wears what.
    /// </summary>
    static readonly SKColor[] paper = [Palette.Gold, Palette.Exposed, new(0xFF5FD6C2), new(0xFFFF9CC0), new(0xFF8FB8FF)];
    static readonly SKColor[] hair = [new(0xFF6A3A22), new(0xFFE0A03C), new(0xFF1F1436), new(0xFFC9582E)];
    /// <summary>
    /// The first tone stands here twice, so two of the five remainders in PaintSeat choose it.
    /// </summary>
    static readonly SKColor[] skins = [new(0xFFF5CBA4), new(0xFFDDA678), new(0xFFA06A45), new(0xFFF5CBA4), new(0xFF8A5638)];

    /// <summary>A field on a night sheet, to be written on in white.</summary>
    public static void PaintPanel(SKCanvas canvas, SKRect bounds) => canvas.Box(bounds, Radii.Card, Palette.PlumDeep.Fade(.72f));

    /// <summary>Searchlights that fan out from the foot of the bounds and fade towards the top.</summary>
    public static void PaintBeams(SKCanvas canvas, SKRect bounds)
    {
        // The light is strongest three quarters of the way down and gone at both ends, which hides
        // the cut edges of the cones. One gradient in canvas coordinates serves all four.
        using var fade = SKShader.CreateLinearGradient(
            new SKPoint(0, bounds.Top), new SKPoint(0, bounds.Bottom), [beam.WithAlpha(0), beam, beam.WithAlpha(0)], [0, .75f, 1],
            SKShaderTileMode.Clamp);
        using var light = new SKPaint { IsAntialias = true, Shader = fade };
        // Shares of the width at the bottom and the top, in mirrored pairs. A cone widens from .03
        // of the width at its foot to .2 at its head.
        foreach (var (foot, head) in (ReadOnlySpan<(float, float)>)[(.04f, .3f), (.96f, .7f), (.36f, .1f), (.64f, .9f)])
        {
            using var outline = new SKPathBuilder();
            outline.MoveTo(Across(foot - .015f), bounds.Bottom);
            outline.LineTo(Across(head - .1f), bounds.Top);
            outline.LineTo(Across(head + .1f), bounds.Top);
            outline.LineTo(Across(foot + .015f), bounds.Bottom);
            using var cone = outline.Detach();
            canvas.DrawPath(cone, light);
        }

        float Across(float share) => bounds.Left + bounds.Width * share;
    }

    /// <summary>The same number of pieces always lies in the same places.</summary>
    public static void PaintConfetti(SKCanvas canvas, SKRect bounds, int pieces)
    {
        // Seeding with the count keeps the pieces still between repaints. The order of the draws
        // below matters too: x, y, angle, color; swapping them moves everything.
        var luck = new Random(pieces);
        // A piece of 20 by 12 reaches 11.7 from its middle at any angle, so this margin of 12
        // keeps turned pieces inside.
        bounds.Inflate(-12, -12);
        for (var i = 0; i < pieces; i++)
        {
            canvas.Save();
            // Piece i stays within its own slice of the width, which spreads the confetti evenly
            // instead of leaving clumps and gaps.
            canvas.Translate(bounds.Left + bounds.Width * (i + luck.NextSingle()) / pieces, bounds.Top + bounds.Height * luck.NextSingle());
            canvas.RotateDegrees(180 * luck.NextSingle());
            canvas.Box(SKRect.Create(-10, -6, 20, 12), 3, paper[luck.Next(paper.Length)]);
            canvas.Restore();
        }
    }

    /// <summary>Rows of seats that fill from left to right, like a bar.</summary>
    /// <param name="taken">From 0 to 1.</param>
    public static void PaintSeats(SKCanvas canvas, SKRect bounds, float taken)
    {
        // Rounding up keeps seats no larger than LargestSeat. A height of 400 gives 5 rows and
        // seats of about 71; a width of 1000 then holds 12 columns.
        var rows = Math.Max(FewestSeatRows, (int)MathF.Ceiling(bounds.Height / (LargestSeat * SeatStep)));
        var size = Math.Max(1, bounds.Height / rows / SeatStep);
        var columns = Math.Max(1, (int)(bounds.Width / (size * SeatStep)));
        // Columns share out the leftover width, while rows stay SeatStep apart. With 60 places, a
        // taken of .5 seats 30 guests.
        var (step, guests) = (bounds.Width / columns, (int)MathF.Round(taken * columns * rows));
        for (var place = 0; place < columns * rows; place++)
        {
            // Dividing by rows numbers the places down each column before the next, so guests fill
            // whole columns from the left.
            var (column, row) = Math.DivRem(place, rows);
            var box = SKRect.Create(bounds.Left + column * step + (step - size) / 2, bounds.Top + row * size * SeatStep, size, size);
            // The number depends only on the place, so guests keep their looks as more arrive,
            // while the grid stays the same.
            PaintSeat(canvas, box, place < guests ? place * place / 3 + column : null);
        }
    }

    public static void PaintWheel(SKCanvas canvas, SKRect bounds)
    {
        canvas.Box(bounds, Radii.Picture, Palette.Shadow);
        canvas.Frame(bounds, Radii.Picture, Palette.PlumLight, 3);
    }

    /// <summary>Veils the digits of a wheel while it spins.</summary>
    public static void PaintWheelBlur(SKCanvas canvas, SKRect bounds)
    {
        canvas.Gradient(bounds with { Bottom = bounds.MidY }, Palette.Shadow, Palette.Shadow.Fade(.2f));
        canvas.Gradient(bounds with { Top = bounds.MidY }, Palette.Shadow.Fade(.2f), Palette.Shadow);
    }

    /// <param name="guest">Chooses the looks of who sits there; null for an empty seat.</param>
    static void PaintSeat(SKCanvas canvas, SKRect box, int? guest)
    {
        var unit = box.Width / 10;
        canvas.Box(new SKRect(box.Left + unit, box.Top + 2.5f * unit, box.Right - unit, box.Bottom), 2.4f * unit, seat);
        if (guest is { } look)
        {
            var shirt = new SKRect(box.Left + 1.6f * unit, box.Top + 4.6f * unit, box.Right - 1.6f * unit, box.Bottom);
            canvas.Box(shirt, 2.6f * unit, paper[look % paper.Length]);
            // Different divisors keep hair, skin and shirt from changing in step: look 7 gives
            // shirt 2, hair 2 and skin 3. The hair is larger and higher than the face painted over
            // it, so a rim of it remains.
            canvas.Disc(new SKPoint(box.MidX, box.Top + 2.6f * unit), 2.7f * unit, hair[look / 3 % hair.Length]);
            canvas.Disc(new SKPoint(box.MidX, box.Top + 3.3f * unit), 2.2f * unit, skins[look / 2 % skins.Length]);
            foreach (var side in (ReadOnlySpan<float>)[-.85f, .85f])
                canvas.Disc(new SKPoint(box.MidX + side * unit, box.Top + 3.2f * unit), .32f * unit, Palette.Ink);
        }

        // Comes last so that it covers the lower part of the guest, who then sits behind it.
        canvas.Box(box with { Top = box.Bottom - 2.2f * unit }, unit, Palette.PlumLight);
    }
}
