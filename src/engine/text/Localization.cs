using System.Collections.Concurrent;
using Newtonsoft.Json;

namespace Orvanta.Engine;

/// <summary>
/// Every text of the game in the player's language, by key and sheet. A language is a folder; a sheet is all files in it that begin
/// with the sheet's name, such as UI.json and UI.research.json.
/// </summary>
public sealed class Localization(string folder, EngineLog log)
{
    public const string DefaultSheet = "UI";

    /// <summary>Concurrent, since games in one process may share an instance.</summary>
    readonly ConcurrentDictionary<string, Dictionary<string, string>> sheets = [];
    readonly HashSet<string> missed = [];

    public event Action? LanguageChanged;

    /// <summary>The code of the language shown, such as "EN".</summary>
    public string Language { get; private set; } = "EN";

    public bool Has(string key, string sheet = DefaultSheet) => SheetOf(sheet).ContainsKey(key);

    /// <summary>The text of a key. A missing key is logged once and returned as it is, so that it gets noticed.</summary>
    public string Get(string key, string sheet = DefaultSheet)
    {
        if (SheetOf(sheet).TryGetValue(key, out var text))
            return text;
        if (missed.Add($"{Language}/{sheet}/{key}"))
            log.Warning($"There is no text \"{key}\" in {Language.ToLowerInvariant()}/{sheet}.json.");
        return key;
    }

    /// <summary>Changes the language. Returns false and changes nothing when there are no texts for it.</summary>
    public bool SetLanguage(string code)
    {
        if (!Directory.Exists(FolderOf(code)))
            return false;
        if (code == Language)
            return true;
        Language = code;
        sheets.Clear();
        LanguageChanged?.Invoke();
        return true;
    }

    string FolderOf(string code) => Path.Combine(folder, code.ToLowerInvariant());

    Dictionary<string, string> SheetOf(string name)
    {
        if (sheets.TryGetValue(name, out var sheet))
            return sheet;
        sheet = [];
        foreach (var (key, text) in FilesOf(name).SelectMany(Read))
            sheet[key] = text;
        return sheets[name] = sheet;
    }

    IEnumerable<string> FilesOf(string sheet) => Directory.Exists(FolderOf(Language))
        ? Directory.EnumerateFiles(FolderOf(Language), "*.json").Where(path => Path.GetFileName(path).StartsWith(sheet + ".")).Order()
        : [];

    static Dictionary<string, string> Read(string path)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(path)) ?? [];
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{path} is not a list of texts: {error.Message}", error);
        }
    }
}
