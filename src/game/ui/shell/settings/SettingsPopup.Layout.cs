/*
 * Stacks the audio, games account and support widgets in one popup, and takes its close buttons
 * from the backdrop and title bar.
 */
namespace Orvanta.Kinetra.UI;

partial class SettingsPopup
{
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
}
