namespace Orvanta.Core;

/// <summary>Fetches texts and does not give up at the first failure.</summary>
public interface IGenericDownloader
{
    /// <summary>Tries again at once while nobody answers. Any answer ends it, an error page too.</summary>
    Task<WebReply> DownloadText(string url, int tries);
}

/// <inheritdoc/>
public sealed class GenericDownloader(IWebClient web, EngineLog log) : IGenericDownloader
{
    public async Task<WebReply> DownloadText(string url, int tries)
    {
        for (var left = tries; ; left--)
        {
            var reply = await web.GetAsync(url);
            if (!reply.IsNetworkFailure)
                return reply;

            log.Error($"ERROR DOWNLOADING {url} Pending retries: {left}");
            if (left <= 1)
                return reply;
        }
    }
}
