/*
 * Holds the palette to a contrast of at least 4.5 for each listed pair of text and ground, the
 * ratio that WCAG asks of normal text at level AA.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;
using static Orvanta.Kinetra.Look.Palette;

namespace Orvanta.Game.Tests.Look;

public sealed class PaletteTests
{
    /// <summary>Every color of a text with the grounds that it is written on.</summary>
    static readonly (SKColor Text, SKColor Ground)[] pairs =
    [
        (Ink, Paper), (Ink, Inset), (Ink, White), (Ink, Locked), (Ink, Hint), (HintInk, Hint),
        (SecondInk, Paper), (SecondInk, Inset), (SecondInk, White), (SecondInk, Locked),
        (White, PlumLight), (White, Plum), (OnPlum, PlumLight), (OnPlum, Plum), (White, Ink), (GainOnInk, Ink), (LossOnInk, Ink),
        (White, Coral), (White, Teal), (White, Green), (Ink, Gold), (DisabledInk, Disabled),
        (White, Photo), (White, Sound), (Ink, Script), (White, Effects),
    ];

    [Fact]
    public void Every_text_can_be_read_on_its_ground()
    {
        // Collects the failing pairs instead of stopping at the first, so a failure shows them
        // together; exactly 4.5 passes.
        var faint = pairs.Where(pair => pair.Text.ContrastWith(pair.Ground) < 4.5f);

        Assert.Empty(faint);
    }
}
