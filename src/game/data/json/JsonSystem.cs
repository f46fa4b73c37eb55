/*
 * Turns JSON text into objects and back through Json.NET, with one set of converters behind two
 * settings. The first serves reading and writing and lets "$type" pick a type through
 * GameTypesBinder; the second only writes the intermediate text of a merge, which the first then
 * reads onto the live record.
 */
using Newtonsoft.Json;
using Orvanta.Frameworks.Clans;

namespace Orvanta.Core;

public sealed class JsonSystem : IJsonSystem
{
    readonly JsonSerializerSettings settings;
    readonly JsonSerializerSettings mergeSettings;

    public JsonSystem(IJsonCreationConverter<IClanMember> clanMembers)
    {
        settings = CreateSettings(clanMembers.Converter);
        settings.TypeNameHandling = TypeNameHandling.Auto;
        settings.SerializationBinder = new GameTypesBinder();

        // Nulls are left out of the merge text, or they would overwrite values that the live
        // record holds.
        mergeSettings = CreateSettings(clanMembers.Converter);
        mergeSettings.NullValueHandling = NullValueHandling.Ignore;
    }

    public T? DeserializeObject<T>(string rawData) => JsonConvert.DeserializeObject<T>(rawData, settings);

    public object? DeserializeObject(Type type, string rawData) => JsonConvert.DeserializeObject(rawData, type, settings);

    public void PopulateObject(string rawData, object target) => JsonConvert.PopulateObject(rawData, target, settings);

    public void PopulateDictionary<TKey, TValue>(Dictionary<TKey, TValue> live, Dictionary<TKey, TValue> read) where TKey : notnull
    {
        // With live {a, b} and read {b, c}, a stays as it is, b is updated in place and c is
        // added; nothing is removed.
        foreach (var (key, value) in read)
        {
            if (live.TryGetValue(key, out var known) && known != null)
                PopulateObject(JsonConvert.SerializeObject(value, mergeSettings), known);
            else
                live[key] = value;
        }
    }

    public string SerializeObject(object? data) => JsonConvert.SerializeObject(data, settings);

    /// <summary>
    /// Builds a fresh object per call, so changing one set of settings leaves the other alone.
    /// </summary>
    static JsonSerializerSettings CreateSettings(JsonConverter clanMembers) => new()
    {
        ContractResolver = RecordContractResolver.Shared,
        DateParseHandling = DateParseHandling.None,
        Converters =
        [
            new SharedRuleObjectConverter(),
            new UnixDateTimeConverter(),
            new Vector2Converter(),
            new Vector3Converter(),
            new ReactivePropertyConverter<int>(),
            new ReactivePropertyConverter<string>(),
            clanMembers,
        ],
    };
}
