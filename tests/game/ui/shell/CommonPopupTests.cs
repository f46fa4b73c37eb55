/*
 * Checks the popups that ask, tell or make the player wait, above all whether their callbacks run
 * before or after the popup is gone. Each test opens a popup through its controller, lets time
 * pass with shell.Wait and then clicks or hides it. The callbacks write into a shared list, which
 * shows what was heard and in which order.
 */
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class CommonPopupTests : IDisposable
{
    readonly ShellFixture shell = new();
    readonly List<string> news = [];

    public void Dispose() => shell.Dispose();

    [Theory]
    [InlineData("CancelButton", "cancelled")]
    [InlineData("ConfirmButton", "confirmed")]
    public void A_question_is_on_its_way_out_when_the_answer_counts(string button, string answer)
    {
        var popup = shell.Get<BinaryChoicePopupController>();
        popup.Show("Sell the lot?", () => Hear("cancelled"), () => Hear("confirmed"));
        shell.Wait();
        shell.Click(button);

        Assert.Equal([answer + " on the city"], news);
        Assert.False(popup.menu.IsVisible);

        // Notes where the interface stands at the very moment of the answer. The question has
        // already given way to the city by then, so an answer may open another menu.
        void Hear(string what) => news.Add(what + (shell.UI.IsOnMainMenu ? " on the city" : " in the popup"));
    }

    [Fact]
    public void A_notice_closes_after_whoever_asked_for_it_has_heard()
    {
        var popup = shell.Get<ErrorPopupController>();
        // Unlike a question, a notice is still the current menu while its callback runs, and it
        // closes afterwards.
        popup.Show("The projector is broken.", () => news.Add(shell.UI.CurrentMenu!.ToString()));
        shell.Wait();
        shell.Click("AcceptButton");

        Assert.Equal(["ErrorPopup"], news);
        Assert.True(shell.UI.IsOnMainMenu);
    }

    [Fact]
    public void A_press_beside_a_question_closes_it_without_an_answer()
    {
        shell.Get<BinaryChoicePopupController>().Show("Sell the lot?", () => news.Add("cancelled"), () => news.Add("confirmed"));
        shell.Wait();
        // The point lies beside the popup. Pressing there dismisses the question, and neither
        // callback is run.
        shell.Game.Engine.Input.PointerDown(new(540, 1500));
        shell.Game.Engine.Input.PointerUp(new(540, 1500));
        shell.Wait();

        Assert.Empty(news);
        Assert.True(shell.UI.IsOnMainMenu);
    }

    [Fact]
    public void The_player_waits_until_whoever_opened_the_loading_popup_closes_it()
    {
        var popup = shell.Get<ILoadingPopupController>();
        popup.Show(null, () => news.Add("first"));
        Assert.Empty(news);
        shell.Wait();
        // A second Show on the open popup still runs its own callback. Going back does not close
        // it; only Hide does.
        popup.Show(null, () => news.Add("second"));
        shell.PressBack();

        Assert.Equal(["first", "second"], news);
        Assert.IsType<LoadingPopup>(shell.UI.CurrentMenu);
        popup.Hide();
        shell.Wait();
        Assert.True(shell.UI.IsOnMainMenu);
    }

    [Fact]
    public void An_answer_that_comes_at_once_still_closes_the_loading_popup()
    {
        var popup = shell.Get<ILoadingPopupController>();
        popup.Show(null, () => news.Add("open"));
        // No time passes between Show and Hide. The callback must still be heard and the input
        // filter lifted, or the player would be locked out.
        popup.Hide();
        shell.Wait();

        Assert.Equal(["open"], news);
        Assert.True(shell.UI.IsOnMainMenu);
        Assert.False(shell.Game.Engine.Input.isFilterEnabled);
    }

    [Fact]
    public void The_loading_popup_takes_all_clicks_at_once_and_is_only_seen_when_the_answer_is_late()
    {
        var popup = shell.Get<ILoadingPopupController>();
        var input = shell.Game.Engine.Interface;
        popup.Show(null, null);
        // After this short step the popup already catches the pointer, although nothing of it is
        // drawn yet.
        shell.Game.Step(2);
        Assert.Equal(nameof(LoadingPopup), input.Pick(new(540, 1000))?.Name);
        Assert.False(IsSeen());

        shell.Wait();
        Assert.True(IsSeen());
        popup.Hide();
        shell.Wait();
        Assert.False(IsSeen());
        Assert.Empty(shell.Game.Sounds);

        // The visible part is a layer of its own whose root is named after Popup, apart from the
        // LoadingPopup object that takes the clicks.
        bool IsSeen() => input.Layers.Any(layer => layer.Root.Name == nameof(Popup));
    }
}
