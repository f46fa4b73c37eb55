namespace Orvanta.Core;

/// <summary>Finds pictures only.</summary>
public interface IProvideFromAtlas
{
    Sprite? ProvideSpriteFromAtlasByName(string name);
}

/// <summary>Where screens get their pictures and templates: drawings first, then whatever the program has registered.</summary>
public sealed class AssetManager(Templates templates, EngineLog log) : IAssetProvider, IProvideFromAtlas
{
    readonly IAssetProvider first = new FromAtlasProvider(new StudioAtlas().GetSprite, new FromResourcesFolderProvider(templates));
    readonly HashSet<string> missed = [];

    /// <summary>Nothing when nobody has it: then the screen shows no picture, and the log says so once.</summary>
    public T? ProvideResourceByName<T>(string name) where T : class
    {
        var found = first.ProvideResourceByName<T>(name);
        if (found is null && missed.Add(name))
            log.Warning($"#AssetManager# There is no {typeof(T).Name} named \"{name}\".");
        return found;
    }

    public Sprite? ProvideSpriteFromAtlasByName(string name) => ProvideResourceByName<Sprite>(name);
}
