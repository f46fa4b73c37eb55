/*
 * Lays the ground of one block around the origin: kerb, pavement, striped lawn and a path or
 * forecourt for each of the two plots. Build runs the steps, and the sizes come from CityMeasures,
 * so that the pieces meet edge to edge. Kerb, pavement and lawn share height 0 and therefore must
 * not overlap, while paths lie .02 higher and may cover lawn and pavement.
 */
using static Orvanta.Kinetra.Look.CityMeasures;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The ground of one block: kerb, paving slabs, a mown lawn and the paths to both doors.</summary>
static class CityBlock
{
    /// <summary>
    /// Half sizes give the block's edges, here 19.5 and 10.5 from its middle.
    /// </summary>
    const float Kerbstone = .28f, HalfWidth = BlockWidth / 2, HalfDepth = BlockDepth / 2;

    /// <summary>Paths reach so far onto the pavement, or a thread of lawn would shine through between them.</summary>
    const float PathOverlap = .04f;

    /// <param name="isStudio">The studio's own blocks have finer paving and a chequered forecourt.</param>
    public static void Build(MeshBuilder mesh, bool isStudio)
    {
        AddKerb(mesh);
        AddPavement(mesh, isStudio);
        AddLawn(mesh);
        foreach (var side in Sides)
        {
            if (isStudio)
                AddForecourt(mesh, side * PlotOffset);
            else
                mesh.Floor(side * PlotOffset + TownDoorOffset, .02f, 5 + PathOverlap, 1.2f, 6, Sand);
        }
    }

    /// <summary>A light rim whose two visible faces stand on the street.</summary>
    static void AddKerb(MeshBuilder mesh)
    {
        foreach (var side in Sides)
        {
            mesh.Floor(0, 0, side * (HalfDepth - Kerbstone / 2), BlockWidth, Kerbstone, Kerb);
            // Shorter by a kerbstone at both ends, because the strips along x already fill the
            // corners.
            mesh.Floor(side * (HalfWidth - Kerbstone / 2), 0, 0, Kerbstone, BlockDepth - Kerbstone * 2, Kerb);
        }

        // The upright face fills the .14 from street to kerb. StreetLevel is negative, so its
        // negation is the height.
        mesh.Panel(0, StreetLevel, HalfDepth, BlockWidth, -StreetLevel, Kerb.Dim(.12f));
        using var east = mesh.At(HalfWidth, 0, 0, 90);
        mesh.Panel(0, StreetLevel, 0, BlockDepth, -StreetLevel, Kerb.Dim(.2f));
    }

    static void AddPavement(MeshBuilder mesh, bool isStudio)
    {
        // A fixed seed gives the same paving on each build. Slab draws two numbers per slab, so a
        // change to the loops or to the draws recolours the slabs that follow.
        var random = new Random(11);
        var lanes = isStudio ? 2 : 1;
        float width = (PavementWidth - Kerbstone) / lanes, length = BlockWidth - Kerbstone * 2, depth = BlockDepth - PavementWidth * 2;
        // Counts chosen for nearly square slabs: 38.44 / 17 is about 2.26 against a width of 2.22,
        // and in the studio 38.44 / 35 is about 1.1 against 1.11.
        int across = isStudio ? 35 : 17, down = isStudio ? 14 : 7;
        foreach (var side in Sides)
        {
            for (var lane = 0; lane < lanes; lane++)
            {
                var inwards = Kerbstone + width * (lane + .5f);
                for (var slab = 0; slab < across; slab++)
                {
                    var x = ((slab + .5f) / across - .5f) * length;
                    mesh.Floor(x, 0, side * (HalfDepth - inwards), length / across, width, Slab(random));
                }

                // Runs between the two strips above, which own the corners, so its length leaves
                // out both pavements.
                for (var slab = 0; slab < down; slab++)
                {
                    var z = ((slab + .5f) / down - .5f) * depth;
                    mesh.Floor(side * (HalfWidth - inwards), 0, z, width, depth / down, Slab(random));
                }
            }
        }
    }

    static Paint Slab(Random random) => Pavement.Mix(random.Next(3) == 0 ? White : Sand, random.NextSingle() * .45f);

    static void AddLawn(MeshBuilder mesh)
    {
        const int stripes = 20;
        const float width = (BlockWidth - PavementWidth * 2) / stripes;
        for (var i = 0; i < stripes; i++)
            mesh.Floor((i + .5f - stripes / 2f) * width, 0, 0, width, BlockDepth - PavementWidth * 2, i % 2 == 0 ? Grass : MownGrass);
    }

    static void AddForecourt(MeshBuilder mesh, float middle)
    {
        const float slab = 1.2f;
        for (var column = 0; column < 3; column++)
        {
            for (var row = 0; row < 4; row++)
            {
                var paint = (column + row) % 2 == 0 ? Peach.Lift(.25f) : Sand;
                // Four rows from 3.84 on end at 8.04, just past the lawn's edge at 8.
                mesh.Floor(middle + (column - 1) * slab, .02f, 3.8f + PathOverlap + row * slab, slab, slab, paint);
            }
        }
    }
}
