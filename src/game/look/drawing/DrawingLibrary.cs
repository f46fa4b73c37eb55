using System.Collections.Concurrent;
using Orvanta.Core;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// All drawings of a folder by file name, and the other names they answer to. The game asks for pictures by what they
/// stand for (a research, a reward, a shop pack); names.json says which drawing serves whom.
/// </summary>
sealed class DrawingLibrary
{
    readonly Dictionary<string, string> files;
    readonly List<NameRule> rules;
    readonly ConcurrentDictionary<string, string?> found = new();
    readonly ConcurrentDictionary<string, Drawing> loaded = new();

    public DrawingLibrary(string folder)
    {
        files = Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file));
        rules = [.. ContentFile.Read<Dictionary<string, string[]>>(Path.Combine(folder, "names.json"))
            .Select(pair => new NameRule(pair.Key, pair.Value))
            .OrderByDescending(rule => rule.Exactness)];
    }

    public IEnumerable<string> FileNames => files.Keys;

    /// <summary>Whether a file serves this name; it may be damaged.</summary>
    public bool Has(string name) => FindFile(name) is not null;

    /// <summary>The same object for all names of one file.</summary>
    /// <exception cref="Exception">The file is damaged.</exception>
    public Drawing? Find(string name) => FindFile(name) is { } file ? loaded.GetOrAdd(file, Drawing.Load) : null;

    string? FindFile(string name) => found.GetOrAdd(name, _ =>
    {
        var plain = Plain(name);
        var file = rules.SelectMany(rule => rule.Apply(plain)).Prepend(plain).FirstOrDefault(files.ContainsKey);
        return file is null ? null : files[file];
    });

    /// <summary>"UI/Sprites/icon_money" and "money" are one picture.</summary>
    static string Plain(string name)
    {
        const string prefix = "icon_";
        var last = name[(name.LastIndexOf('/') + 1)..];
        return last.StartsWith(prefix, StringComparison.Ordinal) ? last[prefix.Length..] : last;
    }
}
