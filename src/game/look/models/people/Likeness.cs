using SkiaSharp;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Makes the figure of a director or an actor after their portrait: the same skin, hair, hat, glasses and clothes.</summary>
public static class Likeness
{
    static readonly Action<MeshBuilder>[] heads =
    [
        Headwear.ShortHair, Headwear.LongHair, Headwear.Bun, Headwear.Curls, _ => { },
        mesh => Headwear.Beret(mesh, Red), mesh => Headwear.BaseballCap(mesh, Teal), mesh => Headwear.BrimmedHat(mesh, Plum, Red, .5f),
    ];

    enum Head { Short, Long, Bun, Curls, Bald, Beret, Cap, Fedora }

    /// <summary>How many models there are of an outfit: every head, with and without glasses.</summary>
    internal static int Variants => heads.Length * 2;

    /// <summary>The level in the catalogue at which an outfit has this face's head.</summary>
    public static int VariantOf(Face face) =>
        1 + (int)HeadOf(face) * 2 + ((face.Extras & (Extras.Glasses | Extras.Sunglasses)) == 0 ? 0 : 1);

    public static FigureLook LookOf(Face face)
    {
        var cloth = ToPaint(face.ClothTint);
        return new FigureLook(ToPaint(face.SkinTint), cloth, face.Outfit == Outfit.Gown ? cloth : Ink, ToPaint(face.HairTint));
    }

    public static Paint SkinOf(SkinTone tone) => ToPaint(new Face(tone, default, default, default, default).SkinTint);

    internal static Costume Vary(Costume outfit, int variant) =>
        outfit with { Head = heads[(variant - 1) / 2], Glasses = variant % 2 == 0 ? Ink : default(Paint?) };

    static Head HeadOf(Face face) => face switch
    {
        _ when face.Extras.HasFlag(Extras.Beret) => Head.Beret,
        _ when face.Extras.HasFlag(Extras.Cap) => Head.Cap,
        _ when face.Extras.HasFlag(Extras.Fedora) => Head.Fedora,
        { Hair: HairStyle.Long or HairStyle.Bob or HairStyle.Braids or HairStyle.Waves } => Head.Long,
        { Hair: HairStyle.Bun or HairStyle.Ponytail } => Head.Bun,
        { Hair: HairStyle.Curls or HairStyle.Afro } => Head.Curls,
        { Hair: HairStyle.Bald } => Head.Bald,
        _ => Head.Short,
    };

    static Paint ToPaint(SKColor color) => new(color.Red, color.Green, color.Blue);
}
