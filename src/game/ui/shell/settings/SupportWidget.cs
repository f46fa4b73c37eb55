using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Support;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads to answers; only shown where somebody gives them.</summary>
public sealed class SupportWidget : ComposedWidget
{
    ButtonBase supportButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(supportButton, Listener.OnSupportButtonClicked)];

    [Inject]
    IHelpSystem? HelpSystem { get; set; }

    [Inject]
    ISettingsPopupEventsListener Listener { get; set; } = null!;

    public UIObject Build() => new Column
    {
        this,
        new ActionButton("SupportButton", "UI_SETTINGS_SUPPORT", ButtonKind.Second, glyph: "question").As(out supportButton),
    };

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        Object.IsActive = HelpSystem is not null;
    }
}
