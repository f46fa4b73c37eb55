/*
 * Offers one button and passes its click to the settings listener, where SettingsPopupController
 * opens the help pages. Build assigns the button, so it has to run before Buttons is read.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads to the help pages.</summary>
public sealed class SupportWidget : ComposedWidget
{
    ButtonBase supportButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(supportButton, Listener.OnSupportButtonClicked)];

    [Inject]
    ISettingsPopupEventsListener Listener { get; set; } = null!;

    public UIObject Build() => new Column
    {
        this,
        new ActionButton("SupportButton", "UI_SETTINGS_SUPPORT", ButtonKind.Second).As(out supportButton),
    };
}
