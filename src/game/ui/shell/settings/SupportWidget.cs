using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Support;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads to answers; only shown where somebody gives them.</summary>
public sealed class SupportWidget : BaseWidget
{
    ButtonBase supportButton = null!;

    [Inject]
    IHelpSystem? HelpSystem { get; set; }

    public UIObject Build() => new Column
    {
        this,
        new ActionButton("SupportButton", "UI_SETTINGS_SUPPORT", ButtonKind.Second, glyph: "question").As(out supportButton),
    };

    protected override void InitializeInternal()
    {
        Object.IsActive = HelpSystem is not null;
        supportButton.Initialize();
    }

    protected override void DisposeInternal() => supportButton.Dispose();

    protected override void SubscribeToEventsInternal() => supportButton.onClick += OnSupportButtonClicked;

    protected override void UnSubscribeToEventsInternal() => supportButton.onClick -= OnSupportButtonClicked;

    void OnSupportButtonClicked() => HelpSystem?.ShowFAQS();
}
