namespace Orvanta.Core;

/// <summary>One link in a chain of asset sources; what it doesn't have is asked of the next one.</summary>
public abstract class AssetProvider(AssetProvider? nextProvider = null) : IAssetProvider
{
    public AssetProvider? NextProvider { get; set; } = nextProvider;

    public T? ProvideResourceByName<T>(string name, bool closeBundle, CleanType cleanType) where T : class =>
        Find<T>(name, closeBundle, cleanType) ?? NextProvider?.ProvideResourceByName<T>(name, closeBundle, cleanType);

    public virtual bool UnloadResource(string name) => NextProvider?.UnloadResource(name) ?? false;

    /// <summary>The bundle options only matter to providers that open bundles.</summary>
    protected abstract T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class;
}

/// <summary>Looks in the built-in sprite atlases.</summary>
public sealed class FromEngineAtlasSystemProvider(IReadOnlyList<SpriteAtlas> atlases, AssetProvider nextProvider)
    : AssetProvider(nextProvider)
{
    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class =>
        typeof(T) == typeof(Sprite) ? atlases.Select(atlas => atlas.GetSprite(name)).FirstOrDefault(found => found is not null) as T : null;
}

/// <summary>Looks in the atlas of sprites that were named by hand.</summary>
public sealed class FromAtlasProvider(Atlas atlas, AssetProvider nextProvider) : AssetProvider(nextProvider)
{
    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class => atlas.GetSprite(name) as T;
}

/// <summary>Looks in the built-in templates, for a template or a component on it.</summary>
public sealed class FromResourcesFolderProvider(Templates templates) : AssetProvider
{
    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class =>
        templates.Load(name) is not { } found ? null : found as T ?? found.Create().Get<T>();
}
