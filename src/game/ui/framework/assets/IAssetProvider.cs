namespace Orvanta.Core;

/// <summary>Finds pictures and templates by name alone: screens don't know where they are kept.</summary>
public interface IAssetProvider
{
    /// <summary>Nothing when nobody has it; then the screen shows no picture.</summary>
    T? ProvideResourceByName<T>(string name) where T : class;
}

/// <summary>Finds pictures only.</summary>
public interface IProvideFromAtlas
{
    Sprite? ProvideSpriteFromAtlasByName(string name);
}
