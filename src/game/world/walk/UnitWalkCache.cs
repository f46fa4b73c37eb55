using Newtonsoft.Json;

namespace Orvanta.UnitWalk;

/// <summary>Remembers the ways between places that have names. The first one found between two places stays.</summary>
public sealed class UnitWalkCache(IPreferences preferences)
{
    const string Key = "cache";

    Dictionary<string, UnitWalkModel> _cache = [];

    public UnitWalkModel? GetFromCache(string from, string to) => _cache.GetValueOrDefault(KeyOf(from, to));

    public void AddToCache(string from, string to, UnitWalkModel model) => _cache.TryAdd(KeyOf(from, to), model.Copy());

    public void Save() => preferences.SetString(Key, JsonConvert.SerializeObject(_cache));

    public void Load() =>
        _cache = JsonConvert.DeserializeObject<Dictionary<string, UnitWalkModel>>(preferences.GetString(Key, "")) ?? [];

    static string KeyOf(string from, string to) => from + "-" + to;
}
