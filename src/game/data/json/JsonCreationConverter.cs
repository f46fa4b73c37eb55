using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Core;

/// <summary>Supplies the converter that knows how to make a <typeparamref name="T"/>.</summary>
public interface IJsonCreationConverter<T>
{
    JsonConverter Converter { get; }
}

/// <summary>Reads records that are declared by an interface: the heir makes the object, the JSON then fills it.</summary>
public abstract class JsonCreationConverter<T> : JsonConverter, IJsonCreationConverter<T>
    where T : class
{
    public JsonConverter Converter => this;

    public override bool CanConvert(Type objectType) => typeof(T).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;

        var json = JObject.Load(reader);
        var made = Create(objectType, json);
        using var members = json.CreateReader();
        serializer.Populate(members, made);
        return made;
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value == null)
            writer.WriteNull();
        else
            JToken.FromObject(value).WriteTo(writer);
    }

    protected abstract T Create(Type objectType, JObject jObject);
}
