namespace Orvanta.Kinetra.Server;

/// <summary>A short-lived cache of replies: nobody pays twice because the first reply was slow or lost.</summary>
sealed class RecentReplies(TimeProvider clock)
{
    /// <summary>Much longer than a game goes on trying.</summary>
    static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(10);

    readonly Dictionary<string, string> replies = [];
    readonly Queue<(string Key, DateTimeOffset Expiry)> oldestFirst = new();
    readonly Lock oneAtATime = new();

    /// <summary>A second try that overtakes the first one waits for its reply. Nothing is kept when the work throws.</summary>
    public string GetOrAdd(string key, Func<string> work)
    {
        lock (oneAtATime)
        {
            var now = clock.GetUtcNow();
            while (oldestFirst.TryPeek(out var oldest) && oldest.Expiry <= now)
                replies.Remove(oldestFirst.Dequeue().Key);
            if (replies.TryGetValue(key, out var reply))
                return reply;

            replies[key] = reply = work();
            oldestFirst.Enqueue((key, now + Lifetime));
            return reply;
        }
    }
}
