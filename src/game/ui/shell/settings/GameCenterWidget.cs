/*
 * Shows an icon, a description and a switch for connecting a games account, and passes each toggle
 * to the injected listener. The switch starts from a stored preference, while Refresh fills in the
 * icon and the text. When signing in fails, SettingsPopupController calls ShowSignedOut to turn
 * the switch back.
 */
using orvanta.authentication;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Ties the studio to the player's games account.</summary>
public sealed class GameCenterWidget : BaseWidget
{
    const string ANDROID_CONNECT_DESCRIPTION_KEY = "UI_SETTINGS_SOCIAL_ANDROID_DESC";
    const string GOOGLEPLAY_ICON = "icon_googleplay";

    Image platformImage = null!;
    Label descriptionLabel = null!;
    ToggleButton connectToggleButton = null!;

    [Inject]
    IAssetProvider AssetProvider { get; set; } = null!;

    [Inject]
    ISettingsPopupEventsListener Listener { get; set; } = null!;

    public UIObject Build() => new Inset
    {
        this,
        new Row(24)
        {
            new Icon(size: 72).As(out platformImage),
            Text.Body().As(out descriptionLabel).Grow(),
            new Switch("ConnectToggle").As(out connectToggleButton),
        },
    };

    /// <summary>
    /// Leaves the switch alone, so calling it after ShowSignedOut doesn't undo that.
    /// </summary>
    public void Refresh()
    {
        platformImage.Sprite = AssetProvider.ProvideResourceByName<Sprite>(GOOGLEPLAY_ICON);
        descriptionLabel.Text = Engine.Texts.Get(ANDROID_CONNECT_DESCRIPTION_KEY);
    }

    /// <summary>The player wanted to sign in, and that failed.</summary>
    public void ShowSignedOut() => connectToggleButton.ForceToggleNoCallback(false);

    /// <summary>
    /// Only a stored 1 turns the switch on. SettingsPopupController writes it after a successful
    /// sign-in.
    /// </summary>
    protected override void InitializeInternal() =>
        connectToggleButton.Initialize(Engine.Preferences.GetInt(IAuthenticationSystem.HasBeenAuthenticated) == 1);

    protected override void DisposeInternal() => connectToggleButton.Dispose();

    protected override void SubscribeToEventsInternal() => connectToggleButton.onToggle += Listener.OnConnectButtonToggled;

    /// <summary>
    /// Finds the handler added above only while Listener is the same object, since delegates
    /// compare their targets too.
    /// </summary>
    protected override void UnSubscribeToEventsInternal() => connectToggleButton.onToggle -= Listener.OnConnectButtonToggled;
}
