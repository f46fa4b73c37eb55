using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>How colors of the lot turn in light and shade: shade is always plum, never grey.</summary>
public static class Coloring
{
    static readonly SKColor shade = new(0xFF2B1650);

    extension(SKColor color)
    {
        public SKColor Mix(SKColor other, float share) => new(
            Between(color.Red, other.Red, share),
            Between(color.Green, other.Green, share),
            Between(color.Blue, other.Blue, share),
            color.Alpha);

        public SKColor Darker(float share = .22f) => color.Mix(shade, share);

        public SKColor Lighter(float share = .3f) => color.Mix(SKColors.White, share);

        /// <summary>The same color, only as opaque as the share says.</summary>
        public SKColor Fade(float share) => color.WithAlpha((byte)(color.Alpha * share));

        /// <summary>How well this color is read on the other, from 1 (not at all) to 21; a text needs 4.5.</summary>
        public float ContrastWith(SKColor ground)
        {
            var first = Luminance(color);
            var second = Luminance(ground);
            return (Math.Max(first, second) + .05f) / (Math.Min(first, second) + .05f);
        }
    }

    static byte Between(byte from, byte to, float share) => (byte)MathF.Round(from + (to - from) * share);

    static float Luminance(SKColor color) =>
        .2126f * Linear(color.Red) + .7152f * Linear(color.Green) + .0722f * Linear(color.Blue);

    static float Linear(byte channel)
    {
        var value = channel / 255f;
        return value <= .03928f ? value / 12.92f : MathF.Pow((value + .055f) / 1.055f, 2.4f);
    }
}
