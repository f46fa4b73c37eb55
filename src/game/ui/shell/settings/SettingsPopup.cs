using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Lets the player choose what is to be heard, tie the studio to a games account, and ask for help.</summary>
public sealed partial class SettingsPopup : KinetraMenu
{
    readonly AudioSettingsWidget audioSettingsWidget = new();
    readonly SupportWidget supportWidget = new();

    public GameCenterWidget GameCenterWidget { get; } = new();

    protected override IEnumerable<IWidget> Widgets => [GameCenterWidget, audioSettingsWidget, supportWidget];

    public void Refresh() => GameCenterWidget.Refresh();
}
