/*
 * Writes vectors as objects with lower-case member names, where Json.NET would take X, Y and Z
 * from the fields. Each converter only lists its members; WriteOnlyConverter matches the type and
 * unboxes the value, and WriteMembers emits the object. Reading falls to Json.NET's default, which
 * matches names regardless of case.
 */
using System.Numerics;
using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>Writes a place on the ground as {"x", "y"}; reading needs no help.</summary>
sealed class Vector2Converter : WriteOnlyConverter<Vector2>
{
    protected override void Write(JsonWriter writer, Vector2 value) => WriteMembers(writer, ("x", value.X), ("y", value.Y));
}

/// <summary>Writes a place in the city as {"x", "y", "z"}; reading needs no help.</summary>
sealed class Vector3Converter : WriteOnlyConverter<Vector3>
{
    protected override void Write(JsonWriter writer, Vector3 value) =>
        WriteMembers(writer, ("x", value.X), ("y", value.Y), ("z", value.Z));
}

abstract class WriteOnlyConverter<T> : JsonConverter
{
    /// <summary>
    /// False makes Json.NET skip this converter when reading, so the serializer does not reach
    /// ReadJson below.
    /// </summary>
    public override bool CanRead => false;

    public override bool CanConvert(Type objectType) => objectType == typeof(T);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        throw new NotSupportedException("Unnecessary because CanRead is false. The type will skip the converter.");

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => Write(writer, (T)value!);

    protected abstract void Write(JsonWriter writer, T value);

    /// <summary>
    /// Members appear in the order given: the vector (1.5, 2) gives {"x":1.5,"y":2.0}.
    /// </summary>
    protected static void WriteMembers(JsonWriter writer, params ReadOnlySpan<(string Name, float Value)> members)
    {
        writer.WriteStartObject();
        foreach (var (name, value) in members)
        {
            writer.WritePropertyName(name);
            writer.WriteValue(value);
        }
        writer.WriteEndObject();
    }
}
