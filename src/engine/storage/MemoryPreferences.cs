/*
 * Holds every preference as culture-invariant text in one dictionary, with a flag that tells a
 * derived class's Save whether there is anything to write.
 */
using System.Globalization;

namespace Orvanta.Engine;

/// <summary>In-memory preferences; the base of the persistent ones.</summary>
public class MemoryPreferences : IPreferences
{
    protected Dictionary<string, string> Values { get; init; } = [];

    protected bool HasChanged { get; set; }

    public bool Has(string key) => Values.ContainsKey(key);

    /// <summary>
    /// Text that is no whole number, such as "0.5", gives the fallback, just like a missing key.
    /// </summary>
    public int GetInt(string key, int fallback = 0) =>
        Values.TryGetValue(key, out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        Values.TryGetValue(key, out var text) && float.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key, fallback);

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetString(string key, string value)
    {
        // An equal value must not raise the flag, since Save is called each frame and would write
        // for nothing.
        if (Values.TryGetValue(key, out var old) && old == value)
            return;
        Values[key] = value;
        HasChanged = true;
    }

    /// <summary>
    /// Removing a missing key yields false, and the |= then keeps an earlier unsaved change.
    /// </summary>
    public void Delete(string key) => HasChanged |= Values.Remove(key);

    public virtual void Save() => HasChanged = false;
}
