using System.Text;
using Newtonsoft.Json;

namespace Orvanta.Engine;

/// <summary>
/// Preferences in one small JSON file. They name the account that holds the player's gems, so a damaged file falls back to its backup.
/// </summary>
public sealed class FilePreferences : MemoryPreferences
{
    readonly string path;
    readonly FileWriter files;
    readonly EngineLog log;

    /// <exception cref="LockedFileException">They are there, but can't be opened.</exception>
    public FilePreferences(string path, FileWriter files, EngineLog log)
    {
        (this.path, this.files, this.log) = (path, files, log);
        var copies = SafeFile.Copies(path).Where(File.Exists).ToList();
        if (copies.Count == 0)
            return;
        if (copies.Select(Read).FirstOrDefault(values => values is not null) is { } kept)
            Values = kept;
        else
            log.Warning($"The preferences in {path} can't be read; they start afresh.");
    }

    public override void Save()
    {
        if (HasChanged)
            Write(new Dictionary<string, string>(Values));
    }

    void Write(Dictionary<string, string> now)
    {
        HasChanged = false;
        files.Write(path, () => Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(now, Formatting.Indented)), failure =>
        {
            if (failure is not null)
                log.Error($"The preferences can't be written to {path}: {failure.Message}");
        }, keepPrevious: true);
    }

    /// <summary>Null when the file is damaged.</summary>
    static Dictionary<string, string>? Read(string copy)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string>>(SafeFile.ReadText(copy) ?? "");
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
