namespace Orvanta.Game.Tests;

/// <summary>A web client that answers in the next frame, with the reply that the test provides.</summary>
public sealed class FakeWeb(Action<Action> inNextFrame) : IWebClient
{
    public static readonly WebReply NoAnswer = new(true, 0, "nobody there");

    /// <summary>The requests so far; commands by their path alone.</summary>
    public List<string> Asked { get; } = [];

    public List<IReadOnlyList<KeyValuePair<string, string>>> Forms { get; } = [];

    public Dictionary<string, byte[]> Files { get; } = [];

    public Func<string, WebReply> Answer { get; set; } = _ => NoAnswer;

    public void Reply(string text) => Answer = _ => new WebReply(false, 200, text);

    /// <summary>Answers every request with success.</summary>
    /// <param name="before">What happens in the game until the answer comes.</param>
    public void Accept(Action? before = null) => Answer = _ =>
    {
        before?.Invoke();
        return new WebReply(false, 200, """{"result":1}""");
    };

    public void Post(
        string url, IReadOnlyList<KeyValuePair<string, string>> fields, Action<WebReply> onReply, string? idempotencyKey = null)
    {
        Forms.Add(fields);
        Get(url, onReply);
    }

    public void Get(string url, Action<WebReply> onReply)
    {
        var question = url.Replace("http://server/index.php/", "");
        Asked.Add(question);
        inNextFrame(() => onReply(Answer(question)));
    }

    public void GetFile(string url, Action<float> onProgress, Action<byte[]?, string> onReply)
    {
        Asked.Add(url);
        inNextFrame(() => onProgress(.5f));
        inNextFrame(() => onReply(Files.GetValueOrDefault(url), "nobody there"));
    }

    public void AbortAll() { }
}
