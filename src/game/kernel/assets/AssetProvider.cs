namespace Orvanta.Core;

/// <summary>One place to look for assets; what isn't there is looked for in the next one.</summary>
public abstract class AssetProvider(AssetProvider? nextProvider = null) : IAssetProvider
{
    public AssetProvider? NextProvider { get; set; } = nextProvider;

    public T? ProvideResourceByName<T>(string name, bool closeBundle, CleanType cleanType) where T : class =>
        Find<T>(name, closeBundle, cleanType) ?? NextProvider?.ProvideResourceByName<T>(name, closeBundle, cleanType);

    public virtual bool UnloadResource(string name) => NextProvider?.UnloadResource(name) ?? false;

    /// <summary>What is said of bundles concerns only those who open some.</summary>
    protected abstract T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class;
}

/// <summary>Looks among the pictures that artists have drawn.</summary>
public sealed class FromEngineAtlasSystemProvider(IReadOnlyList<SpriteAtlas> atlases, AssetProvider nextProvider)
    : AssetProvider(nextProvider)
{
    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class =>
        typeof(T) == typeof(Sprite) ? atlases.Select(atlas => atlas.GetSprite(name)).FirstOrDefault(found => found is not null) as T : null;
}

/// <summary>Looks among the pictures that were given their names by hand.</summary>
public sealed class FromAtlasProvider(Atlas atlas, AssetProvider nextProvider) : AssetProvider(nextProvider)
{
    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class => atlas.GetSprite(name) as T;
}

/// <summary>Looks among the templates that the program brings along: for one of them, or for a component on it.</summary>
public sealed class FromResourcesFolderProvider(Templates templates) : AssetProvider
{
    protected override T? Find<T>(string name, bool closeBundle, CleanType cleanType) where T : class =>
        templates.Load(name) is not { } found ? null : found as T ?? found.Create().Get<T>();
}
