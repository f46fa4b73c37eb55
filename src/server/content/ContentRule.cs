using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>One thing that the design data must keep. It answers with a line for each fault, which names file, id and field.</summary>
public delegate IEnumerable<string> ContentRule(GameContent content);

/// <summary>The kinds of rules that <see cref="ContentCheck"/> is written in.</summary>
static class ContentRules
{
    /// <summary>These records must exist, since the game asks for them by name.</summary>
    public static ContentRule Needs(string kind, params string[] ids)
        => content => ids.Where(id => !content.Has(kind, id)).Select(id => $"{kind}.json lacks {id}");

    /// <summary>Each value of the field (one, or a list of them) passes the test.</summary>
    public static ContentRule Every(string kind, string field, string demand, Func<JToken, bool> isGood)
        => content => from entry in content.Records(kind)
                      where entry.Record[field] is { } value && !Values(value).All(isGood)
                      select Fault(kind, entry.Id, field, demand);

    public static ContentRule AtLeast(int least, string kind, params string[] fields)
        => All(fields, field => Every(kind, field, $"must be {least} or more", value => (double)value >= least));

    public static ContentRule Above(int bound, string kind, params string[] fields)
        => All(fields, field => Every(kind, field, $"must be above {bound}", value => (double)value > bound));

    public static ContentRule OneOf(string kind, string field, params string[] words)
        => Every(kind, field, $"must be {string.Join(" or ", words)}", value => words.Contains((string?)value));

    /// <summary>The field names records of another kind.</summary>
    public static ContentRule Refers(string kind, string field, string to, params string[] orWords)
        => content => from entry in content.Records(kind)
                      where entry.Record[field] is not null
                      from name in Values(entry.Record[field]!).Select(value => (string?)value ?? "")
                      where !content.Has(to, name) && !orWords.Contains(name)
                      select Fault(kind, entry.Id, field, $"names \"{name}\", which {to}.json lacks");

    /// <summary>A rule that waits until somebody has written the first record of a kind.</summary>
    public static ContentRule Once(string kind, ContentRule rule) => content => content.Records(kind).Any() ? rule(content) : [];

    /// <summary>Lists that are read side by side.</summary>
    public static ContentRule SameLength(string kind, string first, params string[] others)
        => All(others, field => Record(kind, field, $"must be as long as {first}",
            record => Length(record, field) == Length(record, first)));

    /// <summary>A list with an entry for every level, and some more where the game reads beyond the last one.</summary>
    public static ContentRule ForEachLevel(string kind, string levels, int more, params string[] fields)
        => All(fields, field => Record(kind, field, more == 0 ? $"needs {levels} entries" : $"needs {levels} + {more} entries",
            record => Length(record, field) >= (int?)record[levels] + more));

    /// <summary>Lists of a fixed length.</summary>
    public static ContentRule Entries(int count, string kind, params string[] fields)
        => All(fields, field => Record(kind, field, $"needs {count} entries", record => Length(record, field) == count));

    public static ContentRule Rising(string kind, string field)
        => Record(kind, field, "must rise from entry to entry",
            record => record[field] is JArray list && list.Zip(list.Skip(1)).All(pair => (double)pair.First < (double)pair.Second));

    /// <summary>A demand on a whole record, told at the field that breaks it.</summary>
    public static ContentRule Record(string kind, string field, string demand, Func<JObject, bool> isGood)
        => content => from entry in content.Records(kind)
                      where !isGood(entry.Record)
                      select Fault(kind, entry.Id, field, demand);

    static ContentRule All(string[] fields, Func<string, ContentRule> rule)
        => content => fields.SelectMany(field => rule(field)(content));

    internal static string Fault(string kind, string id, string field, string demand) => $"{kind}.json: {id}: {field} {demand}";

    internal static IEnumerable<JToken> Values(JToken value) => value is JArray list ? list : [value];

    static int Length(JObject record, string field) => record[field] is JArray list ? list.Count : -1;
}
