using System.Collections;
using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>A short list that outlives the process: it is kept as JSON under one key of the preferences.</summary>
public sealed class StoredList<T>(IPreferences preferences, string key) : IReadOnlyList<T>
{
    public int Count => Items.Count;

    List<T> Items => field ??= Read();

    public T this[int index] => Items[index];

    public void AddRange(params IEnumerable<T> items)
    {
        Items.AddRange(items);
        Write();
    }

    /// <summary>Removes the first equal item, if there is one.</summary>
    public void Remove(T item)
    {
        if (Items.Remove(item))
            Write();
    }

    public IEnumerator<T> GetEnumerator() => Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    List<T> Read()
    {
        try
        {
            return JsonConvert.DeserializeObject<List<T>>(preferences.GetString(key))?.FindAll(item => item is not null) ?? [];
        }
        catch (JsonException error)
        {
            Debug.LogWarning($"The preference {key} can't be read: {error.Message}");
            return [];
        }
    }

    void Write() => preferences.SetString(key, JsonConvert.SerializeObject(Items));
}
