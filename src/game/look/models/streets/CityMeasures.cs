namespace Orvanta.Kinetra.Look;

/// <summary>
/// The street grid in meters. A block holds two plots side by side between pavements; blocks repeat every
/// <see cref="BlockPitchX"/> by <see cref="BlockPitchZ"/>, with a street in between. Fronts face +z.
/// </summary>
public static class CityMeasures
{
    public const float PlotSize = 16, PavementWidth = 2.5f, StreetWidth = 6;

    public const float BlockWidth = 39, BlockDepth = 21;
    public const float BlockPitchX = BlockWidth + StreetWidth, BlockPitchZ = BlockDepth + StreetWidth;

    /// <summary>From the middle of a block to the middle of its left and right plot.</summary>
    public const float PlotOffset = 9;

    /// <summary>A house of the town and its door, from the middle of their plot. The studio's doors are in the middle.</summary>
    public const float TownHouseOffset = -1, TownDoorOffset = -2.6f;

    /// <summary>Streets lie a kerb's height below everything else.</summary>
    public const float StreetLevel = -.14f;

    /// <summary>The height of the ground under a place of the grid.</summary>
    public static float GroundAt(float x, float z)
    {
        var isOnBlock = MathF.Abs(MathF.IEEERemainder(x, BlockPitchX)) < BlockWidth / 2
            && MathF.Abs(MathF.IEEERemainder(z, BlockPitchZ)) < BlockDepth / 2;
        return isOnBlock ? 0 : StreetLevel;
    }
}
