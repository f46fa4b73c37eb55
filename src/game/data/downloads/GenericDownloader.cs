namespace Orvanta.Core;

/// <summary>Fetches texts and does not give up at the first failure.</summary>
public interface IGenericDownloader
{
    /// <summary>Tries at once again while nobody answers. Any answer ends it, an error page too.</summary>
    Task<WebReply> DownloadText(string url, int tries);
}

/// <inheritdoc/>
public sealed class GenericDownloader(IWebClient web, EngineLog log) : IGenericDownloader
{
    public async Task<WebReply> DownloadText(string url, int tries)
    {
        while (true)
        {
            var reply = await web.Get(url);
            if (!reply.IsNetworkFailure)
                return reply;

            log.Error($"ERROR DOWNLOADING {url} Pending retries: {tries}");
            tries--;
            if (tries < 1)
                return reply;
        }
    }
}
