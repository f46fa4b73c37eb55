using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Lets the player choose what is to be heard, tie the studio to a games account, and ask for help.</summary>
public sealed class SettingsPopup : KinetraMenu
{
    readonly AudioSettingsWidget audioSettingsWidget = new();
    readonly SupportWidget supportWidget = new();

    public GameCenterWidget GameCenterWidget { get; } = new();

    protected override IEnumerable<IWidget> Widgets => [GameCenterWidget, audioSettingsWidget, supportWidget];

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_SETTINGS", "settings").As(out closeButton), gap: 24)
        {
            audioSettingsWidget.Build(),
            GameCenterWidget.Build(),
            supportWidget.Build(),
        },
    };

    public void Refresh() => GameCenterWidget.Refresh();
}

/// <summary>Carries out what the player decides in the <see cref="SettingsPopup"/>, beyond what is to be heard.</summary>
public interface ISettingsPopupEventsListener
{
    void OnConnectButtonToggled(bool isOn);

    void OnSupportButtonClicked();
}
