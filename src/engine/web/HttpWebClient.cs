namespace Orvanta.Engine;

/// <summary>Real web requests; every answer is brought back to the main thread.</summary>
public sealed class HttpWebClient(MainThread mainThread) : IWebClient
{
    static readonly HttpClient Client = new(new SocketsHttpHandler { UseProxy = false, ConnectTimeout = TimeSpan.FromSeconds(10) })
    {
        Timeout = TimeSpan.FromSeconds(30),
    };

    CancellationTokenSource session = new();

    public void Post(string url, IReadOnlyList<KeyValuePair<string, string>> fields, Action<WebReply> onReply) =>
        Send(new HttpRequestMessage(HttpMethod.Post, url) { Content = new FormUrlEncodedContent(fields) }, onReply);

    public void Get(string url, Action<WebReply> onReply) => Send(new HttpRequestMessage(HttpMethod.Get, url), onReply);

    public void AbortAll()
    {
        session.Cancel();
        session = new CancellationTokenSource();
    }

    void Send(HttpRequestMessage request, Action<WebReply> onReply)
    {
        var abort = session.Token;
        _ = Task.Run(async () =>
        {
            var reply = await Exchange(request, abort);
            mainThread.Post(() =>
            {
                if (!abort.IsCancellationRequested)
                    onReply(reply);
            });
        }, CancellationToken.None);
    }

    static async Task<WebReply> Exchange(HttpRequestMessage request, CancellationToken abort)
    {
        try
        {
            using var response = await Client.SendAsync(request, abort);
            return new WebReply(false, (int)response.StatusCode, await response.Content.ReadAsStringAsync(abort));
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or IOException)
        {
            return new WebReply(true, 0, error.Message);
        }
        finally
        {
            request.Dispose();
        }
    }
}
