using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>Reads a JSON file of the content folder. A mistake in it stops the start with a message that says where it is.</summary>
public static class ContentFile
{
    static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    /// <exception cref="InvalidDataException">The file is missing, malformed, or has an unknown member.</exception>
    public static T Read<T>(string path) where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(File.ReadAllText(path), Strict) ?? throw new JsonException("it says nothing.");
        }
        catch (Exception error) when (error is JsonException or IOException)
        {
            throw new InvalidDataException($"Mend {path}: {error.Message}", error);
        }
    }
}
