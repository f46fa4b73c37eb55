using Newtonsoft.Json;

namespace Orvanta.Core;

sealed class SharedRuleObjectConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(RuleArray);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        serializer.Deserialize<object?[]>(reader) is { } items ? new RuleArray(items) : null;

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is not RuleArray items)
            throw new JsonSerializationException($"Expected a {nameof(RuleArray)}.");

        writer.WriteStartArray();
        foreach (var item in items)
            writer.WriteValue(item);
        writer.WriteEndArray();
    }
}
