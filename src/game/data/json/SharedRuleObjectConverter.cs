/*
 * Reads and writes RuleArray as a bare JSON array, going through a JArray so that plain items come
 * out as .NET values while objects and nested arrays stay JSON tokens.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Core;

sealed class SharedRuleObjectConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(RuleArray);

    /// <summary>
    /// [3, "a", {"b": 1}] becomes a long, a string and a JObject; a JSON null becomes null.
    /// </summary>
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        serializer.Deserialize<JArray>(reader) is { } items ? new RuleArray([.. items.Select(Unwrap)]) : null;

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is not RuleArray items)
            throw new JsonSerializationException($"Expected a {nameof(RuleArray)}.");

        writer.WriteStartArray();
        foreach (var item in items)
            writer.WriteValue(item);
        writer.WriteEndArray();
    }

    /// <summary>An object stays plain JSON, whatever type it names.</summary>
    static object? Unwrap(JToken item) => item is JValue plain ? plain.Value : item;
}
