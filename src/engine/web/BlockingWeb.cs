/*
 * Fetches a page on the calling thread; any status the server sends, even 404, is a reply, while
 * connection errors and timeouts become network failures carrying the exception's message.
 */
namespace Orvanta.Engine;

/// <summary>Web requests that block until they are answered. For tools; the game uses <see cref="IWebClient"/>.</summary>
public static class BlockingWeb
{
    static readonly HttpClient http = new() { Timeout = TimeSpan.FromSeconds(30) };

    public static WebReply Get(string url)
    {
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Get, url);
            // Buffers the whole body before returning, so the 30 seconds cover it too.
            using var response = http.Send(request);
            using var body = new StreamReader(response.Content.ReadAsStream());
            return new WebReply(IsNetworkFailure: false, (int)response.StatusCode, body.ReadToEnd());
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or IOException)
        {
            return new WebReply(IsNetworkFailure: true, Status: 0, error.Message);
        }
    }
}
