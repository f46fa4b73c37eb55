/*
 * Reads and writes JSON through one shared set of settings, while ReadObject takes a stricter way
 * for the parameters of a call: a JsonException from it becomes BadParameters in CommandProcessor.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>One way to read and write JSON: texts that look like dates stay texts, and nothing is ever sent as null.</summary>
static class Json
{
    static readonly JsonSerializerSettings Settings = new()
    {
        NullValueHandling = NullValueHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
    };

    /// <summary>
    /// With {"a":1,"a":2} the load throws; by default the last value would win.
    /// </summary>
    static readonly JsonLoadSettings Strict = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

    static readonly JsonSerializer Serializer = JsonSerializer.Create(Settings);

    public static string Write(object value) => JsonConvert.SerializeObject(value, Settings);

    public static T Read<T>(string text) => JsonConvert.DeserializeObject<T>(text, Settings)!;

    public static JObject ReadObject(string text)
    {
        // The reader needs the date setting itself, as JObject.Load knows nothing of Settings.
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        var value = JObject.Load(reader, Strict);
        // Load stops at the closing brace, so without this loop {}x would pass as {}.
        while (reader.Read())
        {
            if (reader.TokenType != JsonToken.Comment)
                throw new JsonReaderException("There is more text after the object.");
        }
        return value;
    }

    public static JObject ToObject(object value) => JObject.FromObject(value, Serializer);

    public static T To<T>(JToken token) => token.ToObject<T>(Serializer)!;
}
