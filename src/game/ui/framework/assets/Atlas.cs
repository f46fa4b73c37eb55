namespace Orvanta.Core;

/// <summary>A picture under the name by which screens ask for it.</summary>
public sealed record SpriteData(string name, Sprite sprite);

/// <summary>Pictures that were given their names by hand. The first one of a name counts.</summary>
public sealed class Atlas : Component
{
    readonly Dictionary<string, Sprite> atlasDict = [];

    public List<SpriteData> spritesData { get; init; } = [];

    /// <summary>From now on the pictures are found.</summary>
    public void Setup()
    {
        foreach (var (name, sprite) in spritesData)
            atlasDict.TryAdd(name, sprite);
    }

    public void AddSprite(string name, Sprite sprite)
    {
        if (!spritesData.Exists(known => known.name == name))
            spritesData.Add(new SpriteData(name, sprite));
    }

    public Sprite? GetSprite(string name) => atlasDict.GetValueOrDefault(name);
}
