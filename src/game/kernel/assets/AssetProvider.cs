namespace Orvanta.Core;

/// <summary>One place to look for assets; what isn't there is looked for in the next one.</summary>
public abstract class AssetProvider(IAssetProvider? nextProvider) : IAssetProvider
{
    public T? ProvideResourceByName<T>(string name) where T : class =>
        Find(typeof(T), name) as T ?? nextProvider?.ProvideResourceByName<T>(name);

    protected abstract object? Find(Type type, string name);
}

/// <summary>Looks among pictures.</summary>
public sealed class FromAtlasProvider(Func<string, Sprite?> atlas, IAssetProvider? nextProvider = null) : AssetProvider(nextProvider)
{
    protected override object? Find(Type type, string name) => type == typeof(Sprite) ? atlas(name) : null;
}

/// <summary>Looks among the templates of scene objects.</summary>
public sealed class FromResourcesFolderProvider(Templates templates, IAssetProvider? nextProvider = null) : AssetProvider(nextProvider)
{
    protected override object? Find(Type type, string name) => type == typeof(Template) ? templates.Load(name) : null;
}
