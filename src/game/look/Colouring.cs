using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>How colours of the lot turn in light and shade: shade is always plum, never grey.</summary>
public static class Colouring
{
    static readonly SKColor shade = new(0xFF2B1650);

    extension(SKColor colour)
    {
        public SKColor Mix(SKColor other, float share) => new(
            Between(colour.Red, other.Red, share),
            Between(colour.Green, other.Green, share),
            Between(colour.Blue, other.Blue, share),
            colour.Alpha);

        public SKColor Darker(float share = .22f) => colour.Mix(shade, share);

        public SKColor Lighter(float share = .3f) => colour.Mix(SKColors.White, share);

        /// <summary>The same colour, only as opaque as the share says.</summary>
        public SKColor Fade(float share) => colour.WithAlpha((byte)(colour.Alpha * share));

        /// <summary>How well this colour is read on the other, from 1 (not at all) to 21; a text needs 4.5.</summary>
        public float ContrastWith(SKColor ground)
        {
            var first = Luminance(colour);
            var second = Luminance(ground);
            return (Math.Max(first, second) + .05f) / (Math.Min(first, second) + .05f);
        }
    }

    static byte Between(byte from, byte to, float share) => (byte)MathF.Round(from + (to - from) * share);

    static float Luminance(SKColor colour) =>
        .2126f * Linear(colour.Red) + .7152f * Linear(colour.Green) + .0722f * Linear(colour.Blue);

    static float Linear(byte channel)
    {
        var value = channel / 255f;
        return value <= .03928f ? value / 12.92f : MathF.Pow((value + .055f) / 1.055f, 2.4f);
    }
}
