using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Everything visible that stands, drives and walks in the loaded scenes, kept ready for whoever draws it.</summary>
public sealed class World
{
    /// <summary>Models that never move by themselves: their light is worked out once, when one comes or goes.</summary>
    public List<ModelRenderer> Standing { get; } = [];

    public List<ModelRenderer> Moving { get; } = [];

    public List<FigureRenderer> Figures { get; } = [];

    /// <summary>The camera that shows the world: of several, the one that was switched on last.</summary>
    public Camera? Camera => Cameras.FindLast(static camera => camera.TargetTexture is null);

    /// <summary>A standing model came, went or changed; its place tells where.</summary>
    public event Action<ModelRenderer>? StandingChanged;

    /// <summary>Values for everything that is drawn, such as the hour of the day.</summary>
    public Dictionary<string, Vector4> ShaderValues { get; } = [];

    /// <summary>The light of that hour; as long as no clock has told one, of noon.</summary>
    public LotLight Light => LotLight.At(ShaderValues.GetValueOrDefault("_CyclePosition", new(.5f)).X);

    internal List<Camera> Cameras { get; } = [];

    internal List<BoxCollider> Colliders { get; } = [];

    internal Triggers Triggers => field ??= new Triggers(this);

    /// <summary>Everything visible, as it stands at a moment of game time.</summary>
    public LotScene Capture(double now)
    {
        var scene = new LotScene { Light = Light };
        foreach (var renderer in Standing.Concat(Moving))
            if (renderer.Mesh is { } mesh)
                (renderer.IsGround ? scene.Ground : scene.Models).Add((mesh, renderer.Place));
        foreach (var renderer in Figures)
            scene.Figures.Add((renderer.Body, renderer.At(now)));
        return scene;
    }

    internal void NotifyStandingChanged(ModelRenderer changed) => StandingChanged?.Invoke(changed);
}
