/*
 * Runs requests on the thread pool and posts their outcomes to the main thread as callbacks. Post
 * and Get share a path that returns the whole body as text, while GetFile reads in parts to report
 * progress. Each request remembers the session it began in; AbortAll raises that number, so older
 * answers are dropped.
 */
namespace Orvanta.Engine;

/// <summary>HTTP requests whose callbacks run on the main thread.</summary>
public sealed class HttpWebClient(MainThread mainThread) : IWebClient
{
    /// <summary>Short, because a command is tried three times before the player sees an error.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(15);

    static readonly HttpClient Client = new(new SocketsHttpHandler { UseProxy = false, ConnectTimeout = TimeSpan.FromSeconds(10) })
    {
        Timeout = patience,
    };

    int session;

    public void Post(
        string url, IReadOnlyList<KeyValuePair<string, string>> fields, Action<WebReply> onReply, string? idempotencyKey = null)
    {
        var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new FormUrlEncodedContent(fields) };
        if (idempotencyKey is not null)
            request.Headers.Add("Idempotency-Key", idempotencyKey);
        Send(request, onReply);
    }

    public void Get(string url, Action<WebReply> onReply) => Send(new HttpRequestMessage(HttpMethod.Get, url), onReply);

    public void GetFile(string url, Action<float> onProgress, Action<byte[]?, string> onReply)
    {
        var sentIn = session;
        _ = Task.Run(async () =>
        {
            var (content, error) = await Load(url, progress => Answer(sentIn, () => onProgress(progress)));
            Answer(sentIn, () => onReply(content, error));
        });
    }

    /// <summary>
    /// Cancels nothing on the wire: requests run to their end and only their answers are discarded.
    /// The counter has no lock, so start and abort requests on the main thread.
    /// </summary>
    public void AbortAll() => session++;

    void Send(HttpRequestMessage request, Action<WebReply> onReply)
    {
        var sentIn = session;
        _ = Task.Run(async () =>
        {
            var reply = await Exchange(request);
            Answer(sentIn, () => onReply(reply));
        });
    }

    void Answer(int sentIn, Action answer) => mainThread.Post(() =>
    {
        // Compared when the answer runs, not when it is queued, so answers already waiting are
        // dropped too: session 0 no longer matches 1.
        if (sentIn == session)
            answer();
    });

    static async Task<(byte[]? Content, string Error)> Load(string url, Action<float> onProgress)
    {
        try
        {
            // Returns once the headers are in; the client's timeout ends there, so a large file
            // may take longer than 15 seconds.
            using var response = await Client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead);
            // An error status throws and ends as null with a message, whereas Get and Post pass it
            // on.
            response.EnsureSuccessStatusCode();
            await using var body = await response.Content.ReadAsStreamAsync();
            using var content = new MemoryStream();
            using var silence = new CancellationTokenSource(patience);
            var part = new byte[1 << 16];
            while (await body.ReadAsync(part, silence.Token) is > 0 and var length)
            {
                // Each part restarts the 15 seconds, so only a silence that long stops the
                // download.
                silence.CancelAfter(patience);
                content.Write(part, 0, length);
                // Without a known length no progress is reported; 65536 bytes of 262144 give 0.25.
                if (response.Content.Headers.ContentLength is > 0 and var whole)
                    onProgress((float)content.Length / whole);
            }
            return (content.ToArray(), "");
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or IOException)
        {
            return (null, error.Message);
        }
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
