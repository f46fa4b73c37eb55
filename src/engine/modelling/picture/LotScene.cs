namespace Orvanta.Engine;

/// <summary>All that stands on the lot at one moment, for a picture of it.</summary>
public sealed class LotScene
{
    /// <summary>Streets and lawns. They take the soft shadows and throw none; no piece may be wider than some 60 metres.</summary>
    public List<(Mesh Mesh, Placement Place)> Ground { get; } = [];

    public List<(Mesh Mesh, Placement Place)> Models { get; } = [];

    public List<(Mesh Body, FigureInstance Figure)> Figures { get; } = [];

    /// <summary>The lot as the loaded scenes have it now.</summary>
    public static LotScene Of(GameEngine engine)
    {
        var scene = new LotScene();
        foreach (var renderer in engine.World.Standing.Concat(engine.World.Moving))
            if (renderer.Mesh is { } mesh)
                (renderer.IsGround ? scene.Ground : scene.Models).Add((mesh, renderer.Place));
        foreach (var renderer in engine.World.Figures)
            scene.Figures.Add((renderer.Body, renderer.At(engine.Time.Now)));
        return scene;
    }
}
