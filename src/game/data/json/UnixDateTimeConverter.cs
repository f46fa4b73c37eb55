/*
 * Converts DateTime and DateTime? to and from integer seconds by adding to or subtracting from a
 * fixed epoch, without any time-zone conversion.
 */
using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>Dates travel as whole seconds since 1970.</summary>
sealed class UnixDateTimeConverter : JsonConverter
{
    static readonly DateTime Epoch = new(1970, 1, 1);

    public override bool CanConvert(Type objectType) => objectType == typeof(DateTime) || objectType == typeof(DateTime?);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null && objectType == typeof(DateTime?))
            return null;
        // Null for a plain DateTime ends here too, as do texts and numbers such as 90.0, which is
        // a Float token.
        if (reader.TokenType != JsonToken.Integer)
            throw new JsonSerializationException($"Unexpected token parsing date. Expected Integer, got {reader.TokenType}.");

        return Epoch.AddSeconds((long)reader.Value!);
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is not DateTime date)
            throw new JsonSerializationException("Expected date object value.");
        if (date < Epoch)
            throw new ArgumentOutOfRangeException(nameof(value), "Unix epoc starts January 1st, 1970");

        // The cast drops the fraction: 00:01:30.9 on the first day is written as 90.
        writer.WriteValue((long)(date - Epoch).TotalSeconds);
    }
}
