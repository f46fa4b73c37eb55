/*
 * Opens the settings and runs the steps behind the games account switch. Turning it on shows the
 * loading popup, signs in and checks the link: an existing link is reported, a missing one is
 * created, and the game restarts once the player has accepted the news of that. Turning it off
 * only signs off. Each way out of the sign-in path hides the loading popup, as the player can't
 * close it.
 */
using orvanta.authentication;
using Orvanta.Core;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Modules.Support;

namespace Orvanta.Kinetra.UI;

/// <summary>Opens the settings, and ties the player's studio on the server to a games account.</summary>
public sealed class SettingsPopupController : MenuController<SettingsPopup>, ISettingsPopupEventsListener
{
    [Inject]
    IHelpSystem HelpSystem { get; set; } = null!;

    [Inject]
    IAuthenticationSystem AuthenticationSystem { get; set; } = null!;

    [Inject]
    GamesAccountLink Link { get; set; } = null!;

    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    [Inject]
    LoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    SimpleMessagePopupController MessagePopup { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    public void Show()
    {
        menu.Refresh();
        ShowMenu();
    }

    public void OnConnectButtonToggled(bool isOn)
    {
        if (isOn)
            LoadingPopup.Show(onOpen: () => AuthenticationSystem.Authenticate(OnSignedIn, OnSignInFailed));
        else
            AuthenticationSystem.SignOff();
    }

    public void OnSupportButtonClicked() => HelpSystem.ShowFAQS();

    void OnSignedIn(string accountId)
    {
        // Stored before the link is checked, so it records the sign-in whatever the check brings.
        menu.Engine.Preferences.SetInt(IAuthenticationSystem.HasBeenAuthenticated, 1);
        menu.Refresh();
        CheckLink();
    }

    void OnSignInFailed(string error)
    {
        LoadingPopup.Hide();
        menu.GameCenterWidget.ShowSignedOut();
        menu.Refresh();
    }

    void CheckLink() => Link.Check(_ => Report(() => MessagePopup.Show(TextOf("UI_SETTINGS_ALREADY_LINKED_MESSAGE"))), OnCheckFailed);

    /// <summary>A games account that knows no studio yet gets this one.</summary>
    void OnCheckFailed(CallBase check)
    {
        // With this error the loading popup stays up, because UpdateLink goes on to a second call
        // and hides it through Report.
        if (check.errorCode == ErrorCodes.SocialNetworkLinkDoesNotExist)
            UpdateLink();
        else
            LoadingPopup.Hide();
        menu.Refresh();
    }

    /// <summary>
    /// Restart is the accept callback, so it runs on the player's click and not when the link is
    /// made.
    /// </summary>
    void UpdateLink() => Link.Update(
        _ => Report(() => MessagePopup.Show(TextOf("UI_SETTINGS_SUCCESS_LINKED_MESSAGE"), RestartManager.Restart)),
        _ => Report(() => ErrorPopup.Show(TextOf("UI_SETTINGS_FAIL_LINKED_MESSAGE"))));

    /// <summary>Tells the outcome as soon as nobody waits any more.</summary>
    void Report(Action show)
    {
        // The message waits until the hiding has completed, so it doesn't appear over the loading
        // popup.
        LoadingPopup.Hide().OnComplete(show);
        menu.Refresh();
    }

    string TextOf(string key) => menu.Engine.Texts.Get(key);
}
