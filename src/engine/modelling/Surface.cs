namespace Orvanta.Engine;

/// <summary>How a painted face answers the light. The shaders read these values from the vertex.</summary>
public enum Surface : byte
{
    /// <summary>Painted film scenery: lit flat, so that it keeps its colors.</summary>
    Scenery = 0,

    /// <summary>Foliage: soft light, sways in the wind.</summary>
    Leaf = 64,

    /// <summary>Lamps: bright without any sun.</summary>
    Glow = 128,

    /// <summary>Glass with a room behind it, where the lamps are lit in the evening.</summary>
    Window = 160,

    Glass = 190,

    /// <summary>Matte, with film lamps of its own that make up for the sun.</summary>
    Spotlit = 230,

    Matte = 255,
}
