namespace Orvanta.Core;

/// <summary>The one way in and out of JSON for server replies, design data and saves.</summary>
public interface IJsonSystem
{
    T? DeserializeObject<T>(string rawData);

    object? DeserializeObject(Type type, string rawData);

    /// <summary>Reads the text onto an object that stands already: what the text leaves out keeps its value.</summary>
    void PopulateObject(string rawData, object target);

    /// <summary>
    /// Merges freshly read records into a live map. Records that the map holds already stay the same objects and take
    /// over whatever is not null.
    /// </summary>
    void PopulateDictionary<TKey, TValue>(Dictionary<TKey, TValue> live, Dictionary<TKey, TValue> read) where TKey : notnull;

    string SerializeObject(object? data);
}
