using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>
/// For those who pack bundles: puts one more copy of an asset into the scene every few seconds. Key 1 does what the end of a scene
/// does to bundles, key 2 lets go of the latest copy.
/// </summary>
public sealed class AtlasBundleTester : Component, IUpdated
{
    readonly Stack<SceneObject> copies = [];
    float elapsed;

    public enum eAsset { redGoldIcon, goldIcon, Slime_Blue }

    public eAsset asset { get; init; }

    public float maxTime { get; init; } = 5;

    public required SceneObject parent { get; init; }

    [Inject]
    IAssetProvider AssetProvider { get; set; } = null!;

    [Inject]
    IMessageBus Bus { get; set; } = null!;

    public void Update(float delta)
    {
        elapsed += delta;
        if (elapsed >= maxTime)
            PlaceCopy();
        if (Engine.Input.IsKeyDown(Key.One))
            Bus.Notify(new ExitSceneEvent());
        if (Engine.Input.IsKeyDown(Key.Two) && copies.TryPop(out var latest))
            AssetProvider.UnloadResource(latest.Name);
    }

    void PlaceCopy()
    {
        elapsed = 0;
        if (AssetProvider.ProvideResourceByName<Template>(asset.ToString()) is { } template)
            copies.Push(template.Create(parent));
    }
}
