/*
 * Checks how often a text download is tried and what StopEngine does to downloads under way. The
 * calls start inside studio.Play, and the tests then look at the tasks, the log and the addresses
 * asked.
 */
using Orvanta.Core;
using Task = System.Threading.Tasks.Task;

namespace Orvanta.Game.Tests.Data;

public sealed class GenericDownloaderTests : IDisposable
{
    readonly TestStudio studio = new();

    IGenericDownloader Downloader => studio.Get<IGenericDownloader>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public async Task Silence_is_asked_again_and_an_error_page_is_an_answer()
    {
        Task<WebReply>? text = null;
        studio.Play(() => text = Downloader.DownloadText("http://cloud/a", tries: 3));
        Assert.True((await text!).IsNetworkFailure);
        // Each silent try logs a line that ends in a counter. Subtracting '0' turns that last
        // digit into its number.
        Assert.Equal([3, 2, 1], studio.Log.Select(line => line[^1] - '0'));

        studio.Web.Answer = _ => new WebReply(false, 404, "no such page");
        studio.Play(() => text = Downloader.DownloadText("http://cloud/b", tries: 3));
        Assert.Equal("no such page", (await text!).Text);
        // Three silent tries for the first address and one for the second, as a 404 is not
        // repeated.
        Assert.Equal(4, studio.Web.Asked.Count);
    }

    [Fact]
    public async Task After_a_stop_nobody_hears_of_old_downloads()
    {
        studio.Web.Reply("text");
        Task<WebReply>? dropped = null, wanted = null;
        studio.Play(() =>
        {
            dropped = Downloader.DownloadText("http://cloud/old", tries: 3);
            Downloader.StopEngine();
            wanted = Downloader.DownloadText("http://cloud/new", tries: 3);
        });

        // The dropped task stays open and does not even fail, so awaiting it here would hang.
        Assert.False(dropped!.IsCompleted);
        Assert.Equal("text", (await wanted!).Text);
    }
}
