namespace Orvanta.Engine;

/// <summary>Real web requests; every answer is brought back to the main thread.</summary>
public sealed class HttpWebClient(MainThread mainThread) : IWebClient
{
    static readonly HttpClient Client = new(new SocketsHttpHandler { UseProxy = false, ConnectTimeout = TimeSpan.FromSeconds(10) })
    {
        Timeout = TimeSpan.FromSeconds(30),
    };

    int session;

    public void Post(string url, IReadOnlyList<KeyValuePair<string, string>> fields, Action<WebReply> onReply) =>
        Send(new HttpRequestMessage(HttpMethod.Post, url) { Content = new FormUrlEncodedContent(fields) }, onReply);

    public void Get(string url, Action<WebReply> onReply) => Send(new HttpRequestMessage(HttpMethod.Get, url), onReply);

    public void AbortAll() => session++;

    void Send(HttpRequestMessage request, Action<WebReply> onReply)
    {
        var sentIn = session;
        _ = Task.Run(async () =>
        {
            var reply = await Exchange(request);
            mainThread.Post(() =>
            {
                if (sentIn == session)
                    onReply(reply);
            });
        });
    }

    static async Task<WebReply> Exchange(HttpRequestMessage request)
    {
        try
        {
            using var response = await Client.SendAsync(request);
            return new WebReply(false, (int)response.StatusCode, await response.Content.ReadAsStringAsync());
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
