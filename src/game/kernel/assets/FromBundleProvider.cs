using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>The scene is about to be unloaded, so its assets can be released.</summary>
public readonly record struct ExitSceneEvent : IMessageBusEvent;

/// <summary>Looks in downloaded bundles. The preferences map an asset's lower-case name to its bundle.</summary>
/// <remarks>Downloads never block: until the bundle has arrived, the next provider is asked.</remarks>
public sealed class FromBundleProvider : AssetProvider, IDisposable
{
    readonly IMessageBus bus;
    readonly IGameStaticModel gameModel;
    readonly GameEngine engine;
    readonly Dictionary<string, BundleRequest> requests = [];
    readonly Dictionary<string, BundleData> openedBundles = [];
    readonly List<string> toCleanOnExitSceneBundles = [];

    public FromBundleProvider(IMessageBus bus, IGameStaticModel gameModel, GameEngine engine)
    {
        (this.bus, this.gameModel, this.engine) = (bus, gameModel, engine);
        bus.Subscribe<ExitSceneEvent>(OnExitScene);
    }

    public void Dispose()
    {
        bus.UnSubscribe<ExitSceneEvent>(OnExitScene);
        openedBundles.Clear();
    }

    /// <summary>A bundle is released with the last of its assets.</summary>
    public override bool UnloadResource(string name)
    {
        var id = FindBundleOf(name.ToLowerInvariant());
        if (!openedBundles.TryGetValue(id, out var opened))
            return base.UnloadResource(name);
        if (--opened.assetsCount <= 0)
            openedBundles.Remove(id);
        return true;
    }

    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class
    {
        var resource = name.ToLowerInvariant();
        var asset = TryResolveResource<T>(resource, closeBundle);
        if (asset is not null && cleanType == CleanType.ON_EXIT_SCENE && !closeBundle)
            toCleanOnExitSceneBundles.Add(resource);
        return asset;
    }

    T? TryResolveResource<T>(string name, bool closeBundle) where T : class
    {
        var id = FindBundleOf(name);
        if (OpenBundle(id) is not { } opened || opened.bundle.LoadAsset<T>(name) is not { } asset)
            return null;
        if (closeBundle)
            return asset;
        opened.assetsCount++;
        openedBundles[id] = opened;
        return asset;
    }

    BundleData? OpenBundle(string id)
    {
        if (openedBundles.TryGetValue(id, out var opened))
            return opened;
        if (id == "" || Request(id)?.Bundle is not { } bundle)
            return null;
        requests.Remove(id);
        return new BundleData(bundle);
    }

    /// <summary>A failed download is not retried.</summary>
    BundleRequest? Request(string id)
    {
        if (!requests.TryGetValue(id, out var request) && gameModel.GetBundleModel(id) is { } model)
            requests[id] = request = engine.Bundles.Request(model.URL, model.HASH, model.CRC);
        return request;
    }

    string FindBundleOf(string resource) => engine.Preferences.GetString(resource);

    void OnExitScene(ExitSceneEvent exit)
    {
        foreach (var resource in toCleanOnExitSceneBundles)
            UnloadResource(resource);
        toCleanOnExitSceneBundles.Clear();
    }

    /// <summary>An open bundle, and how many of its assets are in use.</summary>
    sealed class BundleData(AssetBundle bundle)
    {
        public readonly AssetBundle bundle = bundle;
        public int assetsCount;
    }
}
