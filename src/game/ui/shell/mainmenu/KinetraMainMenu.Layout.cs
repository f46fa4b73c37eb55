using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class KinetraMainMenu
{
    const float SideMargin = 24;
    const float ShortcutsHeight = 104;
    const float StripHeight = 200;
    const float SideColumn = KinetraHeaderWidget.Height + ShortcutsHeight + 3 * Spacing.Gap;

    public override UIObject Build() => new MenuRoot(this)
    {
        Shortcuts(),
        new NavigationBar(
            new Row(0)
            {
                new NavigationButton("ProductionButton", "reel", "UI_FILMS").Keep(out production),
                new NavigationButton("ContactsButton", "staff", "UI_STAFF").As(out contactsButton),
            },
            new MainButton("CreateButton", "clapper", "UI_NEW_FILM")
            {
                new Badge("REC", Palette.Ink).On(Anchors.TopRight, -24, -16).Keep(out recImage),
            }.As(out createButton),
            new Row(0)
            {
                new NavigationButton("ResearchButton", "research", "UI_RESEARCH").Keep(out research),
                new NavigationButton("ShopButton", "shop", "UI_SHOP").As(out shopButton),
            }).Keep(out navigationBar),
        new Row(0, new Padding(SideMargin, 0)).AtBottom(StripHeight, HeadUpLook.BarHeight + Spacing.Section).Keep(out recordingPlace),
        new Column(24, new Padding(SideMargin, 0), StackAlign.End) { new FitContent() }.AtTop(0, SideColumn).Keep(out sidePlace),
    };

    /// <summary>What stands right below the header; a picture of its own, since all between it and the bar is empty.</summary>
    Row Shortcuts() => new Row(24, new Padding(SideMargin, 0))
    {
        new Canvas(),
        new CardButton("QuestsButton")
        {
            new Icon("quests", 82),
            Text.Strong("UI_QUESTS"),
            new Badge("!").On(Anchors.TopRight, -8, -8).Keep(out questNotification),
        }.As(out questsButton),
        new Spacer(),
        new RoundButton("BalanceButton", new Icon("coin", 60)).As(out balanceButton),
        new RoundButton("SettingsButton", Icon.Glyph("menu", Palette.Ink, 48)).As(out settingsButton),
    }.AtTop(ShortcutsHeight, KinetraHeaderWidget.Height + Spacing.Gap);
}
