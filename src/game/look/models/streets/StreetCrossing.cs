using static Orvanta.Kinetra.Look.CityMeasures;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// The streets that belong to one block: the one east of it, the one south of it and the crossing in between. Laid out with
/// the same pitch as the blocks, they make the whole grid.
/// </summary>
static class StreetCrossing
{
    /// <summary>Markings lie so little above the street that nobody sees it.</summary>
    const float MarkingLevel = StreetLevel + .015f;

    public static void Build(MeshBuilder mesh)
    {
        const float x = BlockPitchX / 2, z = BlockPitchZ / 2;
        mesh.Floor(x, StreetLevel, StreetWidth / 2, StreetWidth, BlockPitchZ, Road);
        mesh.Floor(0, StreetLevel, z, BlockWidth, StreetWidth, Road);

        for (var dash = -6f; dash <= 6; dash += 4)
            mesh.Floor(x, MarkingLevel, dash, .22f, 2, RoadMark);
        for (var dash = -14f; dash <= 14; dash += 4)
            mesh.Floor(dash, MarkingLevel, z, 2, .22f, RoadMark);

        using var middle = mesh.At(x, 0, z);
        for (var stripe = 0; stripe < 6; stripe++)
        {
            var offset = Spread(stripe, 6, 4.9f);
            foreach (var side in Sides)
            {
                mesh.Floor(offset, MarkingLevel, side * 4.2f, .62f, 2.2f, RoadMark);
                mesh.Floor(side * 4.2f, MarkingLevel, offset, 2.2f, .62f, RoadMark);
            }
        }
    }

    /// <summary>The street east of a block, where it leaves the town for the hills in the north and south.</summary>
    public static void BuildRoadNorth(MeshBuilder mesh)
    {
        const float x = BlockPitchX / 2;
        mesh.Floor(x, StreetLevel, StreetWidth / 2, StreetWidth, BlockPitchZ, Road);
        for (var dash = -6f; dash < BlockPitchZ - 6; dash += 4.5f)
            mesh.Floor(x, MarkingLevel, dash, .22f, 2, RoadMark);
    }

    /// <summary>The street south of a block, where it leaves the town for the sea in the west and east.</summary>
    public static void BuildRoadEast(MeshBuilder mesh)
    {
        const float z = BlockPitchZ / 2;
        mesh.Floor(StreetWidth / 2, StreetLevel, z, BlockPitchX, StreetWidth, Road);
        for (var dash = -14f; dash < BlockPitchX - 14; dash += 4.5f)
            mesh.Floor(dash, MarkingLevel, z, 2, .22f, RoadMark);
    }

    /// <summary>Open land around the town, as large as a block with its streets.</summary>
    public static void BuildMeadow(MeshBuilder mesh) =>
        mesh.Floor(0, StreetLevel - .3f, 0, BlockPitchX, BlockPitchZ, MownGrass.Mix(Leaf, .15f));
}
