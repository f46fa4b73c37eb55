/*
 * Keeps an AtlasData for each packing tag, which maps picture names to file ids. Add fills both
 * levels, the index methods serve a list view, and nothing reaches the disk until Save writes it
 * all as JSON.
 */
using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>For those who pack atlases: notes which pictures go together under a tag.</summary>
public sealed class SpritesDB(EngineLog log)
{
    const string AtlasPath = "Assets/Resources/Atlas.json";

    /// <summary>
    /// Json.NET skips private fields unless they are marked, so without the attribute Save would
    /// lose the atlases.
    /// </summary>
    [JsonProperty]
    readonly Dictionary<string, AtlasData> atlases = [];

    [JsonIgnore]
    public int AtlasCount => atlases.Count;

    [JsonIgnore]
    public int SpritesCount => atlases.Values.Sum(atlas => atlas.Count);

    public void Add(string packingTag, string name, string guid)
    {
        if (!atlases.TryGetValue(packingTag, out var atlas))
            atlases[packingTag] = atlas = new AtlasData(packingTag);
        atlas.AddSprite(name, guid);
    }

    public string[] GetAllPackingTags() => [.. atlases.Keys];

    /// <summary>
    /// A live view, not a copy: later changes show in it, whereas GetAllPackingTags gives a
    /// snapshot.
    /// </summary>
    public IReadOnlyDictionary<string, AtlasData> GetAllSprites() => atlases;

    /// <summary>
    /// A dictionary promises no order, so an index holds only until the next Add or DeleteAtlas.
    /// </summary>
    public AtlasData? GetAtlasAt(int index)
    {
        if (index >= 0 && index < atlases.Count)
            return atlases.Values.ElementAt(index);
        log.Error($"There is no atlas number {index}.");
        return null;
    }

    public void DeleteAtlas(int index)
    {
        // Removing by Name works because Add uses the same tag as key and as name.
        if (GetAtlasAt(index) is { } atlas)
            atlases.Remove(atlas.Name);
    }

    public void Save()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(AtlasPath)!);
        File.WriteAllText(AtlasPath, JsonConvert.SerializeObject(this));
    }
}

/// <summary>The pictures of one tag, by name, each with the id of its file.</summary>
public sealed class AtlasData(string name)
{
    [JsonProperty]
    readonly Dictionary<string, string> spriteAtlas = [];

    public string Name { get; } = name;

    [JsonIgnore]
    public int Count => spriteAtlas.Count;

    /// <summary>The first id of a name stays.</summary>
    public void AddSprite(string name, string guid) => spriteAtlas.TryAdd(name, guid);

    public string[] GetAllGUID() => [.. spriteAtlas.Values];

    /// <summary>
    /// Throws when the index is out of range, unlike GetAtlasAt, which logs and gives null.
    /// </summary>
    public string GetGUIDAt(int index) => spriteAtlas.Values.ElementAt(index);

    /// <summary>
    /// Unknown names are passed over. An atlas that becomes empty stays and still counts.
    /// </summary>
    public void Delete(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            spriteAtlas.Remove(name);
    }
}
