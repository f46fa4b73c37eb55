/*
 * Holds the saved state of one character, with level and xp kept in reactive properties so that
 * subscribers hear of changes.
 */
using Newtonsoft.Json;
using R3;

namespace Orvanta.Core;

/// <summary>A character that the player owns.</summary>
public sealed class CharacterDynamicModel
{
    public string id = null!;
    public string templateId = null!;

    public int level
    {
        get => WatchedLevel.Value;
        set => WatchedLevel.Value = value;
    }

    public int xp
    {
        get => WatchedXp.Value;
        set => WatchedXp.Value = value;
    }

    public int fragments;
    public int current_health;
    public string[] equipped_items = null!;
    public string[] inventories = null!;

    /// <summary>
    /// Left out of the JSON because level already carries the same number.
    /// </summary>
    [JsonIgnore]
    public ReactiveProperty<int> WatchedLevel { get; } = new();

    [JsonIgnore]
    public ReactiveProperty<int> WatchedXp { get; } = new();
}
