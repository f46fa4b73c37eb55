/*
 * Builds the help menu in two stages: Build lays out the frame around an empty column, and
 * BuildPages fills that column from the settings when the menu is initialized.
 */
namespace Orvanta.Kinetra.UI;

public sealed partial class HelpMenu
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new WideSheet(new TitleBar("UI_SETTINGS_SUPPORT", "clapper", note: "UI_HELP_NOTE").As(out closeButton))
        {
            new Column().Grow().Keep(out body),
        },
    };

    void BuildPages()
    {
        // Tabs and page roots are both made from this array, so the index that TurnTo finds in it
        // fits the tabs.
        pages = [.. Settings.pages.Select(content => new HelpPage(content, Options.DataFolder))];
        body.Add(new TabBar([.. pages.Select(page => new Tab("Tab_" + page.Content.id, page.Content.TitleKey, page))]).As(out tabs));
        body.Add(new Pages().Holding(pages.Select(page => new PageRoot(page))));
    }
}
