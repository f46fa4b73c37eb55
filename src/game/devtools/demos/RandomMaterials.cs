namespace Orvanta.Kinetra.DevTools;

static class RandomMaterials
{
    /// <summary>A random color, by which a model's own colors are multiplied.</summary>
    public static Material NextMaterial(this Random random)
    {
        var (red, green, blue) = (random.NextSingle(), random.NextSingle(), random.NextSingle());
        return new Material("Random", own => own with { R = (byte)(own.R * red), G = (byte)(own.G * green), B = (byte)(own.B * blue) });
    }
}
