using Newtonsoft.Json.Linq;

namespace Orvanta.Kinetra.Server;

/// <summary>The dialog scripts with the texts that they may name. The game reads both by itself; here they are only checked.</summary>
/// <param name="Scripts">The lines of each, by the name of its file.</param>
/// <param name="Keys">For each language, the sheets and keys that it has.</param>
public sealed record DialogScripts(
    IReadOnlyDictionary<string, string[]> Scripts, IReadOnlyDictionary<string, HashSet<(string Sheet, string Key)>> Keys)
{
    public const string LinesSheet = "DIALOG";
    public const string SpeakersSheet = "CHARACTERS";

    public static readonly DialogScripts None =
        new(new Dictionary<string, string[]>(), new Dictionary<string, HashSet<(string, string)>>());

    /// <param name="readJson">Reads a file of texts, or says what is wrong with it.</param>
    public static DialogScripts Load(string contentFolder, Func<string, JObject> readJson)
    {
        var scripts = new DirectoryInfo(Path.Combine(contentFolder, "dialogs"));
        var texts = new DirectoryInfo(Path.Combine(contentFolder, "texts"));
        if (!scripts.Exists || !texts.Exists)
            return None;
        return new DialogScripts(
            scripts.EnumerateFiles("*.txt").ToDictionary(file => file.Name, file => File.ReadAllLines(file.FullName)),
            texts.EnumerateDirectories().ToDictionary(language => language.Name, language => ReadKeys(language).ToHashSet()));

        IEnumerable<(string, string)> ReadKeys(DirectoryInfo language) =>
            from sheet in new[] { LinesSheet, SpeakersSheet }
            from file in language.EnumerateFiles(sheet + "*.json")
            from text in readJson(file.FullName).Properties()
            select (sheet, text.Name);
    }
}
