/*
 * Draws a person's four colors from fixed lists, each picked apart from the others, so any skin
 * can meet any hair.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The four colors that make one person.</summary>
public readonly record struct FigureLook(Paint Skin, Paint Top, Paint Bottom, Paint Hair)
{
    public static readonly IReadOnlyList<Paint> Skins = [0xF9D3B0, 0xEDB88B, 0xD09468, 0x9E6642, 0x74462E, 0xFFDFC4];

    static readonly Paint[] tops = [Coral, Teal, Gold, Violet, Blue, White, Rose, 0x6DB04C, Magenta];
    static readonly Paint[] bottoms = [Plum, 0x3D5A8C, 0xE9D6B8, 0x6E4A3A, 0x2F6E70];
    static readonly Paint[] hairs = [Ink, 0x5B3A2A, 0x9C5A2E, 0xE8B04A, 0xC4482E, 0xE9E2EE];

    /// <summary>
    /// Arguments run left to right, so a seeded random gives skin, top, bottom, then hair; a list
    /// of another length changes who comes out.
    /// </summary>
    public static FigureLook Any(Random random) =>
        new(Skins[random.Next(Skins.Count)], Pick(random, tops), Pick(random, bottoms), Pick(random, hairs));

    static Paint Pick(Random random, Paint[] paints) => paints[random.Next(paints.Length)];
}
