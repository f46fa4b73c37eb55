using System.Collections.Concurrent;

namespace Orvanta.Engine;

/// <summary>Writes files that must survive in the background, so that no frame waits for the disk.</summary>
public sealed class FileWriter(EngineLog log)
{
    readonly Dictionary<string, Task> work = [];
    readonly Dictionary<string, Draft> drafts = [];
    readonly ConcurrentDictionary<string, byte[]> written = [];
    readonly ConcurrentQueue<Action> outcomes = new();

    readonly record struct Draft(Func<byte[]> MakeContent, Action<Exception?> OnDone, bool KeepPrevious);

    /// <summary>Replaces a file soon, by the latest content that has come until then, unless that is what it holds already.</summary>
    /// <param name="makeContent">Called in the background.</param>
    /// <param name="onDone">Hears in a later frame that this content, or a later one, is on the disk, or why it isn't.</param>
    /// <param name="keepPrevious">Leaves the file as it was beside the new one.</param>
    public void Write(string path, Func<byte[]> makeContent, Action<Exception?> onDone, bool keepPrevious = false)
    {
        lock (drafts)
        {
            if (drafts.TryGetValue(path, out var overtaken))
                onDone = overtaken.OnDone + onDone;
            else
                work[path] = work.GetValueOrDefault(path, Task.CompletedTask).ContinueWith(_ => WriteLatest(path), TaskScheduler.Default);
            drafts[path] = new Draft(makeContent, onDone, keepPrevious);
        }
    }

    /// <summary>Waits until everything is on the disk.</summary>
    public void Finish()
    {
        Task.WaitAll(work.Values);
        Update();
    }

    /// <summary>Waits until this file is on the disk.</summary>
    public void Finish(string path)
    {
        work.GetValueOrDefault(path, Task.CompletedTask).Wait();
        Update();
    }

    /// <summary>Tells how the writing went.</summary>
    internal void Update()
    {
        while (outcomes.TryDequeue(out var tell))
        {
            try
            {
                tell();
            }
            catch (Exception error)
            {
                log.Exception(error);
            }
        }
    }

    void WriteLatest(string path)
    {
        Draft draft;
        lock (drafts)
            drafts.Remove(path, out draft);
        Exception? failure = null;
        try
        {
            Replace(path, draft.MakeContent(), draft.KeepPrevious);
        }
        catch (Exception error)
        {
            failure = error;
        }
        outcomes.Enqueue(() => draft.OnDone(failure));
    }

    void Replace(string path, byte[] content, bool keepPrevious)
    {
        if (written.TryGetValue(path, out var known) && content.AsSpan().SequenceEqual(known))
            return;
        written.TryRemove(path, out _);
        SafeFile.Write(path, content, keepPrevious);
        written[path] = content;
    }
}
