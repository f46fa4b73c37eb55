using System.Collections.Concurrent;
using Newtonsoft.Json;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// All drawings of a folder by file name, and the other names they answer to. The game asks for pictures by what they
/// stand for (a research, a reward, a shop pack); names.json says which drawing serves whom.
/// </summary>
sealed class DrawingLibrary
{
    readonly Dictionary<string, string> files;
    readonly List<NameRule> rules;
    readonly ConcurrentDictionary<string, Drawing?> found = new();

    public DrawingLibrary(string folder)
    {
        files = Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file));
        string names = File.ReadAllText(Path.Combine(folder, "names.json"));
        rules = [.. JsonConvert.DeserializeObject<Dictionary<string, string[]>>(names)!
            .Select(pair => new NameRule(pair.Key, pair.Value))
            .OrderByDescending(rule => rule.Exactness)];
    }

    public IEnumerable<string> Names => files.Keys;

    public Drawing? Find(string name) => found.GetOrAdd(name, Load);

    Drawing? Load(string name)
    {
        string plain = Plain(name);
        string? file = rules.SelectMany(rule => rule.Apply(plain)).Prepend(plain).FirstOrDefault(files.ContainsKey);
        return file == null ? null : Drawing.Load(files[file]);
    }

    /// <summary>"UI/Sprites/icon_money" and "money" are one picture.</summary>
    static string Plain(string name)
    {
        const string Prefix = "icon_";
        string last = name[(name.LastIndexOf('/') + 1)..];
        return last.StartsWith(Prefix, StringComparison.Ordinal) ? last[Prefix.Length..] : last;
    }
}
