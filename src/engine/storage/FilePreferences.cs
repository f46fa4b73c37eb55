using System.Text;
using Newtonsoft.Json;

namespace Orvanta.Engine;

/// <summary>Preferences kept in one small file of the data folder.</summary>
public sealed class FilePreferences : MemoryPreferences
{
    readonly string path;
    readonly FileWriter files;
    readonly EngineLog log;

    public FilePreferences(string path, FileWriter files, EngineLog log)
    {
        (this.path, this.files, this.log) = (path, files, log);
        if (!File.Exists(path))
            return;
        try
        {
            Values = JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(path)) ?? [];
        }
        catch (JsonException)
        {
            // They hold nothing that can't be chosen or fetched again.
            log.Warning($"The preferences in {path} can't be read; they start afresh.");
        }
    }

    public override void Save()
    {
        if (!HasChanged)
            return;
        HasChanged = false;
        var now = new Dictionary<string, string>(Values);
        files.Write(path, () => Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(now, Formatting.Indented)), failure =>
        {
            if (failure is not null)
                log.Error($"The preferences can't be written to {path}: {failure.Message}");
        });
    }
}
