using Newtonsoft.Json;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>Colors as designers write them: "#2F9458".</summary>
sealed class ColorConverter : JsonConverter<SKColor>
{
    public override SKColor ReadJson(JsonReader reader, Type objectType, SKColor existingValue, bool hasExistingValue,
        JsonSerializer serializer) =>
        SKColor.TryParse(reader.Value as string, out var color) ? color : throw new JsonException($"{reader.Path} is no color.");

    public override void WriteJson(JsonWriter writer, SKColor value, JsonSerializer serializer) => writer.WriteValue(value.ToString());
}
