namespace Orvanta.Core;

/// <summary>Asks the atlases one after the other, then the templates.</summary>
public sealed class AssetManager(IEnumerable<ISpriteAtlas> atlases, Templates templates, EngineLog log) : IAssetProvider, IProvideFromAtlas
{
    readonly HashSet<string> missed = [];

    public T? ProvideResourceByName<T>(string name) where T : class
    {
        var found = typeof(T) == typeof(Template) ? templates.Load(name) as T : FindSprite(name) as T;
        if (found is null && missed.Add(name))
            log.Warning($"#AssetManager# There is no {typeof(T).Name} named \"{name}\".");
        return found;
    }

    public Sprite? ProvideSpriteFromAtlasByName(string name) => ProvideResourceByName<Sprite>(name);

    Sprite? FindSprite(string name) => atlases.Select(atlas => atlas.GetSprite(name)).FirstOrDefault(sprite => sprite is not null);
}
