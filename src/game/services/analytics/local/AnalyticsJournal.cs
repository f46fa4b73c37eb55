using System.Collections.Concurrent;
using System.Text;
using Newtonsoft.Json;
using Orvanta.Kinetra.Game;

namespace Orvanta.Core.Analytics;

/// <summary>
/// Where analytics ends up on a desktop: a file of JSON lines in the data folder, which nothing sends anywhere. Lines are serialized
/// and appended in the background. A full file replaces the previous one, so the two never take more than twice the limit.
/// </summary>
public sealed class AnalyticsJournal(GameOptions options, FileWriter files, TimeProvider clock)
{
    public const string FileName = "analytics.jsonl";
    public const string PreviousFileName = "analytics.old.jsonl";

    /// <summary>In bytes.</summary>
    public const int SizeLimit = 256 * 1024;

    static readonly JsonSerializerSettings Terse = new() { NullValueHandling = NullValueHandling.Ignore };

    readonly string path = Path.Combine(options.DataFolder, FileName);
    readonly ConcurrentQueue<Entry> waiting = new();

    sealed record Entry(DateTime time, string service, string type, string? name, object? values);

    /// <param name="values">Read later on another thread, so it must not change any more.</param>
    public void Add(string service, string type, string? name = null, object? values = null)
    {
        waiting.Enqueue(new Entry(clock.GetUtcNow().UtcDateTime, service, type, name, values));
        files.Enqueue(path, WriteWaiting);
    }

    /// <summary>Figures aren't worth disturbing the player: what can't be written is dropped.</summary>
    void WriteWaiting()
    {
        while (waiting.TryDequeue(out var entry))
        {
            try
            {
                Append(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(entry, Terse) + "\n"));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                waiting.Clear();
            }
        }
    }

    void Append(byte[] line)
    {
        if (new FileInfo(path) is { Exists: true } file && file.Length + line.Length > SizeLimit)
            file.MoveTo(Path.Combine(options.DataFolder, PreviousFileName), overwrite: true);
        SafeFile.Append(path, line);
    }
}
