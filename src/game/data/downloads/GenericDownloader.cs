using Orvanta.Core.Server;

namespace Orvanta.Core;

/// <summary>Fetches texts and does not give up at the first failure.</summary>
public interface IGenericDownloader
{
    /// <summary>Tries again at once while nobody answers. Any answer ends it, an error page too.</summary>
    Task<WebReply> DownloadText(string url, int tries);

    /// <summary>Drops every download; whoever waits for one never hears of it.</summary>
    void StopEngine();
}

public sealed class GenericDownloader(IWebClient web, EngineLog log) : IGenericDownloader
{
    /// <summary>Changes at each stop.</summary>
    int shift;

    public async Task<WebReply> DownloadText(string url, int tries)
    {
        var mine = shift;
        var reply = new WebReply(IsNetworkFailure: true, 0, "");
        for (var left = tries; left > 0 && reply.IsNetworkFailure; left--)
        {
            reply = await web.GetAsync(url);
            if (mine != shift)
                await new TaskCompletionSource().Task;
            if (reply.IsNetworkFailure)
                log.Error($"ERROR DOWNLOADING {Secrets.MaskAddress(url)} Pending retries: {left}");
        }
        return reply;
    }

    public void StopEngine() => shift++;
}
