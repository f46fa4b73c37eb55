using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Finds pictures only.</summary>
public interface IProvideFromAtlas
{
    Sprite? ProvideSpriteFromAtlasByName(string name);
}

/// <summary>
/// Where screens get their pictures and templates: from bundles first, then from what artists have drawn, from what was named by
/// hand, and from what the program brings along.
/// </summary>
public sealed class AssetManager : IAssetProvider, IProvideFromAtlas, IDisposable
{
    /// <summary>The template that bears the pictures named by hand.</summary>
    public const string AtlasName = "SpriteAtlas";

    readonly EngineLog log;
    readonly FromBundleProvider bundleProvider;
    readonly FromAtlasProvider? atlasProvider;
    readonly HashSet<string> missed = [];

    public AssetManager(IMessageBus bus, IGameStaticModel staticModel, CustomAtlasSettings atlasSettings, GameEngine engine)
    {
        log = engine.Log;
        var resourcesProvider = new FromResourcesFolderProvider(engine.Templates);
        if (resourcesProvider.ProvideResourceByName<Atlas>(AtlasName, closeBundle: false, CleanType.MANUAL) is { } atlas)
        {
            atlas.Setup();
            atlasProvider = new FromAtlasProvider(atlas, resourcesProvider);
        }
        else
        {
            ReportMissingAtlas();
        }
        bundleProvider = new FromBundleProvider(bus, staticModel, engine);
        foreach (var name in atlasSettings.Atlases.BundleAtlasesNames)
            bundleProvider.ProvideResourceByName<SpriteAtlas>(name, closeBundle: false, CleanType.MANUAL);
        bundleProvider.NextProvider =
            new FromEngineAtlasSystemProvider(atlasSettings.Atlases.BuildAtlases, atlasProvider ?? (AssetProvider)resourcesProvider);
    }

    public void Dispose() => bundleProvider.Dispose();

    /// <summary>Nothing when nobody has it: then the screen shows no picture, and the log says so once.</summary>
    public T? ProvideResourceByName<T>(string name, bool closeBundle = false, CleanType cleanType = CleanType.ON_EXIT_SCENE) where T : class
    {
        var found = bundleProvider.ProvideResourceByName<T>(name, closeBundle, cleanType);
        if (found is null && missed.Add(name))
            log.Warning($"#AssetManager# There is no {typeof(T).Name} named \"{name}\".");
        return found;
    }

    public Sprite? ProvideSpriteFromAtlasByName(string name)
    {
        if (atlasProvider is null)
            ReportMissingAtlas();
        return atlasProvider?.ProvideResourceByName<Sprite>(name, closeBundle: false, CleanType.MANUAL);
    }

    public bool UnloadResource(string name) => bundleProvider.UnloadResource(name);

    void ReportMissingAtlas() => log.Error("#AssetManager# Atlas is not created!");
}
