using Newtonsoft.Json;
using R3;

namespace Orvanta.Core;

/// <summary>A watched value travels as the plain value. Reading keeps the object, so whoever watches it hears the change.</summary>
sealed class ReactivePropertyConverter<T> : JsonConverter<ReactiveProperty<T>>
{
    public override ReactiveProperty<T> ReadJson(
        JsonReader reader, Type objectType, ReactiveProperty<T>? existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        var watched = existingValue ?? new ReactiveProperty<T>();
        watched.Value = serializer.Deserialize<T>(reader)!;
        return watched;
    }

    public override void WriteJson(JsonWriter writer, ReactiveProperty<T>? value, JsonSerializer serializer) =>
        writer.WriteValue(value == null ? null : value.Value);
}
