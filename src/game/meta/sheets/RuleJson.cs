using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace orvanta;

/// <summary>Reads documents that have no class of their own.</summary>
static class RuleJson
{
    static readonly JsonSerializerSettings TextsStayTexts = new() { DateParseHandling = DateParseHandling.None };

    /// <exception cref="JsonException">The text is no JSON object.</exception>
    public static JObject ParseObject(string json) =>
        JsonConvert.DeserializeObject<JToken>(json, TextsStayTexts) as JObject ?? throw new JsonException("Expected an object.");

    /// <exception cref="JsonException">There is no such member, or it is of another kind.</exception>
    public static T Require<T>(this JToken parent, string name) where T : JToken =>
        (parent as JObject)?[name] as T ?? throw new JsonException($"The member \"{name}\" is missing at '{parent.Path}'.");
}
