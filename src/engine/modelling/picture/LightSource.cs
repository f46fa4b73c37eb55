namespace Orvanta.Engine;

/// <summary>Where the pixels of a model learn whether the sun reaches them.</summary>
enum LightSource
{
    /// <summary>From the shadow map, with a hard edge.</summary>
    Sun,

    /// <summary>From the light that was worked out for the ground, with soft shadows.</summary>
    Ground,

    /// <summary>From the ground under their feet, once for a whole figure.</summary>
    Feet,
}
