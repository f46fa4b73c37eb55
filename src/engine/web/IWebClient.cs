namespace Orvanta.Engine;

/// <summary>What came back from a web request.</summary>
/// <param name="IsNetworkFailure">No answer at all: the server is away, too slow, or the request was aborted.</param>
/// <param name="Status">The HTTP status, 0 without an answer.</param>
/// <param name="Text">The body, or the reason of the failure.</param>
public readonly record struct WebReply(bool IsNetworkFailure, int Status, string Text)
{
    public bool IsSuccess => !IsNetworkFailure && Status is >= 200 and < 300;
}

/// <summary>Web requests. The answers arrive on the main thread, in a later frame than the request.</summary>
public interface IWebClient
{
    /// <summary>Posts a form; the fields are sent in the given order.</summary>
    /// <param name="idempotencyKey">The same for each try of one request, so that the server carries it out once.</param>
    void Post(string url, IReadOnlyList<KeyValuePair<string, string>> fields, Action<WebReply> onReply, string? idempotencyKey = null);

    void Get(string url, Action<WebReply> onReply);

    /// <summary>Downloads a file, reporting progress from 0 to 1. The callback gets the content, or null and the error.</summary>
    void GetFile(string url, Action<float> onProgress, Action<byte[]?, string> onReply);

    /// <summary>Drops every request under way; their callbacks never run.</summary>
    void AbortAll();
}
