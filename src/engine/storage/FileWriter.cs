using System.Collections.Concurrent;

namespace Orvanta.Engine;

/// <summary>Writes files atomically on a background thread, so that no frame waits for the disk.</summary>
public sealed class FileWriter(EngineLog log)
{
    readonly Dictionary<string, Task> work = [];
    readonly Dictionary<string, Draft> drafts = [];
    readonly ConcurrentDictionary<string, byte[]> written = [];
    readonly ConcurrentDictionary<string, (byte[] Content, bool KeepPrevious)> refused = [];
    readonly ConcurrentQueue<Action> outcomes = new();

    readonly record struct Draft(Func<byte[]> MakeContent, Action<Exception?> OnDone, bool KeepPrevious);

    /// <summary>Queues a write. Pending writes of one file are coalesced, and what is there already is not written again.</summary>
    /// <param name="makeContent">Called in the background.</param>
    /// <param name="onDone">Called in a later frame, when this content or a later one is on the disk, or with the error.</param>
    /// <param name="keepPrevious">Keeps the old file as a backup.</param>
    public void Write(string path, Func<byte[]> makeContent, Action<Exception?> onDone, bool keepPrevious = false)
    {
        lock (drafts)
        {
            if (drafts.TryGetValue(path, out var overtaken))
                onDone = overtaken.OnDone + onDone;
            else
                Enqueue(path, () => WriteLatest(path));
            drafts[path] = new Draft(makeContent, onDone, keepPrevious);
        }
    }

    /// <summary>Runs other work on a file, such as appending to it, in turn with its writes. The work handles its own errors.</summary>
    public void Enqueue(string path, Action change)
    {
        lock (drafts)
            work[path] = work.GetValueOrDefault(path, Task.CompletedTask).ContinueWith(_ => change(), TaskScheduler.Default);
    }

    /// <summary>Calls back in a later frame, when all that has been queued by now is on the disk or has failed, and was told so.</summary>
    public void WhenDone(Action callback)
    {
        const string WholeDisk = "";
        lock (drafts)
        {
            // In step with the work, so that an idle disk delays nothing.
            work[WholeDisk] = Task.WhenAll(work.Values).ContinueWith(
                _ => outcomes.Enqueue(callback),
                CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        }
    }

    /// <summary>Whether any file lacks what it should hold.</summary>
    public bool HasRefused => !refused.IsEmpty;

    /// <summary>What a file should hold, if the disk, being full for example, has refused it.</summary>
    public byte[]? FindRefused(string path) => refused.GetValueOrDefault(path).Content;

    /// <summary>Offers the disk once more what it has refused, unless something newer is on its way.</summary>
    public void RetryRefused()
    {
        lock (drafts)
        {
            foreach (var (path, (_, keepPrevious)) in refused.ExceptBy(drafts.Keys, file => file.Key))
                Write(path, () => FindRefused(path) ?? written[path], _ => { }, keepPrevious);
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

    /// <summary>Runs the callbacks of finished writes.</summary>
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
        if (written.TryGetValue(path, out var known) && content.AsSpan().SequenceEqual(known) && File.Exists(path))
            return;
        written.TryRemove(path, out _);
        try
        {
            SafeFile.Write(path, content, keepPrevious);
        }
        catch
        {
            refused[path] = (content, keepPrevious);
            throw;
        }
        refused.TryRemove(path, out _);
        written[path] = content;
    }
}
