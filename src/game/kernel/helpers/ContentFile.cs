using Newtonsoft.Json;

namespace Orvanta.Core;

/// <summary>Reads what designers and artists have written. A slip of the pen ends the start with a line that says where it is.</summary>
public static class ContentFile
{
    static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    /// <exception cref="InvalidDataException">The file is missing, or says something that the game doesn't know.</exception>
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
