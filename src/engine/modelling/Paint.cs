namespace Orvanta.Engine;

/// <summary>A color and the surface it is put on. A plain 0xRRGGBB number is matte paint.</summary>
public readonly record struct Paint(byte R, byte G, byte B, Surface Surface = Surface.Matte)
{
    public static implicit operator Paint(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    /// <summary>The color as four bytes R, G, B, 255, the way vertex data and figures carry it.</summary>
    public uint Packed => R | (uint)G << 8 | (uint)B << 16 | 0xFF000000;

    public Paint On(Surface surface) => this with { Surface = surface };

    public Paint Mix(Paint other, float share) =>
        new(Between(R, other.R, share), Between(G, other.G, share), Between(B, other.B, share), Surface);

    /// <summary>Towards sunlit cream, never towards plain white.</summary>
    public Paint Lift(float share) => Mix(new(255, 250, 238), share);

    /// <summary>Towards plum, never towards black: shade in the studio's city is lilac.</summary>
    public Paint Dim(float share) => Mix(new(60, 38, 84), share);

    static byte Between(byte from, byte to, float share) => (byte)Math.Clamp(from + (to - from) * share, 0, 255);
}
