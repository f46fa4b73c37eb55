namespace Orvanta.Core;

public static class WebClientExtensions
{
    extension(IWebClient web)
    {
        public Task<WebReply> Get(string url)
        {
            var arrival = new TaskCompletionSource<WebReply>();
            web.Get(url, arrival.SetResult);
            return arrival.Task;
        }

        public Task<WebReply> Post(string url, IReadOnlyList<KeyValuePair<string, string>> fields)
        {
            var arrival = new TaskCompletionSource<WebReply>();
            web.Post(url, fields, arrival.SetResult);
            return arrival.Task;
        }
    }
}
