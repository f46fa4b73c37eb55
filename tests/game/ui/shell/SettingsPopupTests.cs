/*
 * Tests the settings popup, with the test class itself playing the authentication system. The
 * constructor registers it in a ShellFixture and opens the popup, so each test begins with the
 * settings on screen. A click on ConnectToggle leads to Authenticate, which answers at once
 * according to isKnown, and then to the web questions whose replies a test sets through shell.Web.
 */
using Autofac;
using orvanta;
using orvanta.authentication;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class SettingsPopupTests : IDisposable, IAuthenticationSystem
{
    const int Unlinked = ErrorCodes.SocialNetworkLinkDoesNotExist;

    readonly ShellFixture shell;
    bool isKnown = true;

    public SettingsPopupTests()
    {
        // The container must not own this instance: disposing the container would otherwise call
        // Dispose here, which disposes the shell that is just being taken down.
        shell = new ShellFixture(builder => builder.RegisterInstance(this).AsImplementedInterfaces().ExternallyOwned());
        shell.Get<SettingsPopupController>().Show();
        shell.Wait();
    }

    public string SocialNetworkName => "Games";

    bool IsSwitchedOn => shell.Game.Find("ConnectToggle").Get<ToggleButton>()!.IsOn;

    public void Dispose() => shell.Dispose();

    [Fact]
    public void The_player_chooses_what_is_to_be_heard()
    {
        var sounds = shell.Get<ISoundService>();
        shell.Click("SoundToggle");
        Assert.True(sounds.IsMuted);
        shell.Click("SoundToggle");
        Assert.False(sounds.IsMuted);
        // Sounds are checked by their state, music by the recorded call, so the earlier calls are
        // cleared to leave just one entry.
        shell.Heard.Clear();
        shell.Click("MusicToggle");
        Assert.Equal(["MusicService.set_IsMuted True"], shell.Heard);
    }

    [Fact]
    public void A_failed_sign_in_leaves_the_switch_off_and_nobody_waiting()
    {
        isKnown = false;
        shell.Click("ConnectToggle");
        shell.Wait();

        Assert.False(IsSwitchedOn);
        // If a waiting popup had been left on top, it would be the current menu instead.
        Assert.IsType<SettingsPopup>(shell.UI.CurrentMenu);
    }

    /// <summary>
    /// The first number answers the check, the second the update. A check without error means that
    /// a link exists already; with Unlinked the update is tried, and only its success leads to a
    /// restart.
    /// </summary>
    [Theory]
    [InlineData(0, 0, typeof(SimpleMessagePopup), "UI_SETTINGS_ALREADY_LINKED_MESSAGE", false)]
    [InlineData(Unlinked, 0, typeof(SimpleMessagePopup), "UI_SETTINGS_SUCCESS_LINKED_MESSAGE", true)]
    [InlineData(Unlinked, ErrorCodes.UnexpectedException, typeof(ErrorPopup), "UI_SETTINGS_FAIL_LINKED_MESSAGE", false)]
    public void The_player_learns_whether_the_studio_is_tied_to_the_account(
        int check, int update, Type popup, string message, bool restarts)
    {
        shell.Web.Answer = question => question switch
        {
            "User/CheckLink" => Reply(check),
            "User/UpdateLink" => Reply(update),
            _ => FakeWeb.NoAnswer,
        };
        shell.Click("ConnectToggle");
        // Sign-in, two web replies and the change of popups follow one another, so this waits much
        // longer than an ordinary click.
        shell.Game.Step(20);

        Assert.IsType(popup, shell.UI.CurrentMenu);
        Assert.Contains(shell.UI.CurrentMenu!.Object.GetAllInChildren<Label>(), label => label.Text == shell.TextOf(message));
        // The restart is checked after the message has been accepted.
        shell.Click("AcceptButton");
        Assert.Equal(restarts, shell.HasRestarted);
    }

    void IAuthenticationSystem.Authenticate(Action<string>? onSucceed, Action<string>? onError)
    {
        if (isKnown)
            onSucceed?.Invoke("g7");
        else
            onError?.Invoke("nobody there");
    }

    bool IAuthenticationSystem.IsAuthenticated() => isKnown;

    string? IAuthenticationSystem.GetUserId() => "g7";

    void IAuthenticationSystem.SignOff() { }

    /// <summary>
    /// Even a refusal is sent with 200, and the body tells them apart: Reply(0) gives a result of
    /// 1, any other number a result of 2 together with that error code.
    /// </summary>
    static WebReply Reply(int errorCode) =>
        new(false, 200, errorCode == 0 ? """{"result":1}""" : $$"""{"result":2,"errorCode":{{errorCode}}}""");
}
