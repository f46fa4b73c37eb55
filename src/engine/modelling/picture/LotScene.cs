namespace Orvanta.Engine;

/// <summary>All that stands on the lot at one moment, for a picture of it.</summary>
public sealed class LotScene
{
    public LotLight Light { get; init; } = LotLight.Day;

    /// <summary>Streets and lawns. They take the soft shadows and throw none; no piece may be wider than some 60 meters.</summary>
    public List<(Mesh Mesh, Placement Place)> Ground { get; } = [];

    public List<(Mesh Mesh, Placement Place)> Models { get; } = [];

    public List<(Mesh Body, FigureInstance Figure)> Figures { get; } = [];
}
