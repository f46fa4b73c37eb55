namespace Orvanta.Core;

public static class WebClientExtensions
{
    public static Task<WebReply> GetAsync(this IWebClient web, string url)
    {
        var arrival = new TaskCompletionSource<WebReply>();
        web.Get(url, arrival.SetResult);
        return arrival.Task;
    }
}
