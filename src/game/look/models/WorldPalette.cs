/*
 * Holds the shared paints as static fields, which the model builders import with "using static"
 * and use by bare name. Changing one recolors everything that uses it, though some builders also
 * mix in literals of their own, such as the blossom in ModelRecipes.
 */
namespace Orvanta.Kinetra.Look;

/// <summary>The colors of the sunlit toy studio. Every model takes its paint from here.</summary>
public static class WorldPalette
{
    public static readonly Paint Cream = 0xFFF0D8;
    public static readonly Paint Sand = 0xF3DDBD;
    public static readonly Paint Peach = 0xFFCF9F;
    public static readonly Paint White = 0xFFFBF2;

    public static readonly Paint Coral = 0xF0624A;
    public static readonly Paint Red = 0xE0453C;
    public static readonly Paint Brick = 0xC9553F;
    public static readonly Paint Rose = 0xF58FA3;
    /// <summary>
    /// Used by both the effects house and its outdoor workplace, so the two change together.
    /// </summary>
    public static readonly Paint Magenta = 0xE2447E;
    public static readonly Paint Gold = 0xFFB52E;
    public static readonly Paint Amber = 0xF39A1F;
    public static readonly Paint Teal = 0x1E9C97;
    public static readonly Paint Mint = 0x9ADBC4;
    public static readonly Paint SkyBlue = 0x5DB1E8;
    public static readonly Paint Blue = 0x3277D6;
    public static readonly Paint Violet = 0x8E5BD0;
    public static readonly Paint Plum = 0x4B3470;
    public static readonly Paint Ink = 0x33264F;

    public static readonly Paint Wood = 0xCB8E58;
    public static readonly Paint DarkWood = 0xA66B3E;
    public static readonly Paint Steel = 0xB9B6CC;
    public static readonly Paint DarkSteel = 0x8A86A6;
    public static readonly Paint Dirt = 0xD9AE7C;
    public static readonly Paint Rock = 0xA89FB8;

    public static readonly Paint Road = 0xA9A3AE;
    public static readonly Paint RoadMark = 0xFFF3DC;
    public static readonly Paint Kerb = 0xFFF4E0;
    public static readonly Paint Pavement = 0xEFDCC2;

    public static readonly Paint Grass = 0xA8CE66;
    public static readonly Paint MownGrass = 0x9DC65D;
    public static readonly Paint Leaf = 0x7CC04F;
    public static readonly Paint DarkLeaf = 0x55AC62;

    /// <summary>
    /// The cast is needed because On belongs to Paint, and a bare number is not converted for a
    /// member call.
    /// </summary>
    public static readonly Paint LowGlass = ((Paint)0x63B5DC).On(Surface.Window);
    public static readonly Paint HighGlass = ((Paint)0xD9F6FA).On(Surface.Window);
    /// <summary>
    /// Must stay below the two paints it mixes: static fields are initialized in the order they are
    /// written, and higher up it would read them unset.
    /// </summary>
    public static readonly Paint TintedGlass = LowGlass.Mix(HighGlass, .35f);

    public static readonly Paint WarmLight = ((Paint)0xFFF4C8).On(Surface.Glow);
    public static readonly Paint SignLight = ((Paint)0xFFFAEC).On(Surface.Glow);
}
