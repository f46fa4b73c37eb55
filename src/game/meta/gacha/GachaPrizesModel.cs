/*
 * Holds a prize as Json.NET reads it, keeping the kind as text that Type converts at each access.
 * Json.NET uses the parameterless constructor and then fills the members; the other constructor
 * builds a complete prize in code.
 */
using Newtonsoft.Json;

namespace Orvanta.Core;

public enum GachaType { NONE, RESOURCES, ITEMS, CHARACTERS, SKINS }

/// <summary>A prize that the server has granted.</summary>
public sealed class GachaPrizesModel
{
    /// <summary>
    /// Json.NET skips private fields unless they carry this attribute; without it, Type would read
    /// NONE for each prize received.
    /// </summary>
    [JsonProperty]
    string? type;

    public string? json;

    [JsonProperty]
    public int value { get; private set; }

    [JsonProperty]
    public bool highlight { get; private set; }

    public string[]? items_created;
    public string[]? characters_created;

    [JsonProperty]
    public int extraValue { get; private set; }

    [JsonProperty]
    public int extraGems { get; private set; }

    public GachaPrizesModel() { }

    public GachaPrizesModel(
        string type, string json, int value, bool highlight,
        string[] items_created, string[] characters_created, int extraValue, int extraGems)
    {
        (this.type, this.json, this.value, this.highlight) = (type, json, value, highlight);
        (this.items_created, this.characters_created) = (items_created, characters_created);
        (this.extraValue, this.extraGems) = (extraValue, extraGems);
    }

    /// <summary>The kind of prize; a name that the game does not know is <see cref="GachaType.NONE"/>.</summary>
    [JsonIgnore]
    public GachaType Type
    {
        get => type.ToEnum(GachaType.NONE);
        // Stores the name and not the number: ITEMS becomes "ITEMS", which the getter can parse
        // back.
        set => type = value.ToString();
    }
}
