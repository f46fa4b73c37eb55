/*
 * Shows the help pages and opens them at a wanted one. The controller shows the menu, turns it to
 * the page and reports once when it is hidden again. The menu builds its pages from the settings
 * at its first initialization and keeps them.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Support;

namespace Orvanta.Kinetra.UI;

/// <summary>The help pages, a tab for each. Content decides which there are.</summary>
public sealed partial class HelpMenu : KinetraMenu
{
    Column body = null!;
    SubsectionNavigationWidget tabs = null!;
    HelpPage[] pages = [];

    public override bool ShowHeader => true;

    protected override IEnumerable<IWidget> Widgets => [.. pages, tabs];

    [Inject]
    HelpSettings Settings { get; set; } = null!;

    [Inject]
    GameOptions Options { get; set; } = null!;

    /// <summary>An unknown id opens the first page.</summary>
    public void TurnTo(string pageId) => tabs.ShowSubsection(Array.FindIndex(pages, page => page.Content.id == pageId));

    protected override void InitializeInternal()
    {
        // Built only while there are none, so a repeated initialization adds no second set. It
        // comes before the base call because until then Widgets holds no pages and a tabs that is
        // null.
        if (pages.Length == 0)
            BuildPages();
        base.InitializeInternal();
    }
}

public sealed class HelpMenuController : MenuController<HelpMenu>
{
    public void Show(string pageId, Action onClosed)
    {
        // The handler takes itself off when it runs, so a later showing doesn't call the onClosed
        // of an earlier one.
        menu.onHide += OnHidden;
        ShowMenu();
        menu.TurnTo(pageId);

        void OnHidden(Menu hidden)
        {
            menu.onHide -= OnHidden;
            onClosed();
        }
    }
}
