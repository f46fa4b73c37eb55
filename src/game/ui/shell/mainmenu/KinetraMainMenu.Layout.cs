/*
 * Lays out the main menu: quests at the top left, shortcuts at the top right, the navigation bar,
 * and empty places for recordings, alerts and side widgets. Build stores the buttons, badges and
 * places in fields of the other parts, and InitializeInternal later fills the places with widgets.
 * Offsets are measured from the anchored corner, so a negative y leads down from the top. Elements
 * given to Adapting change position or width between tall and wide windows.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class KinetraMainMenu
{
    const float SideMargin = 24;
    const float ShortcutsHeight = 104;
    const float BelowHeader = KinetraHeaderWidget.Height + Spacing.Gap;
    /// <summary>
    /// Starts below the header and one row of shortcuts: 168 + 104 = 272, plus three gaps, one
    /// above the row and two below it. The alerts under the quests button start at the same depth.
    /// </summary>
    const float SideColumn = BelowHeader + ShortcutsHeight + 2 * Spacing.Gap;
    /// <summary>
    /// The recordings never grow wider than this beside the bar, and need at least LeastCornerWidth
    /// to stand there at all.
    /// </summary>
    const float CornerWidth = 780;
    const float LeastCornerWidth = 660;

    public override UIObject Build() => new MenuRoot(this)
    {
        Quests(),
        Shortcuts(),
        new Row().InCorner(Anchors.TopLeft, SideMargin, -SideColumn).GivingWay().Keep(out alertPlace),
        new NavigationBar(
            new Row(0)
            {
                new NavigationButton("ProductionButton", "reel", "UI_FILMS").Keep(out production),
                new NavigationButton("ContactsButton", "staff", "UI_STAFF").As(out contactsButton),
            },
            new MainButton("CreateButton", "clapper", "UI_NEW_FILM")
            {
                new Badge(color: Palette.Ink).On(Anchors.TopRight, -24, -16).Keep(out recImage).As(out recLabel),
            }.As(out createButton),
            new Row(0)
            {
                new NavigationButton("ResearchButton", "research", "UI_RESEARCH").Keep(out research),
                new NavigationButton("ShopButton", "shop", "UI_SHOP").As(out shopButton),
            }).GivingWay(),
        Recordings().Keep(out recordingPlace),
        AtRightEdge(new Column(24, align: StackAlign.End), downInTall: SideColumn, downInWide: BelowHeader).Keep(out sidePlace),
    };

    Row Quests() => new Row
    {
        new CardButton("QuestsButton")
        {
            new Icon("quests", 82),
            Text.Strong("UI_QUESTS"),
            new Badge("!").On(Anchors.TopRight, -8, -8).Keep(out questNotification),
        }.As(out questsButton),
    }.High(ShortcutsHeight).InCorner(Anchors.TopLeft, SideMargin, -BelowHeader).GivingWay();

    /// <summary>In the corner where the header leaves it free, otherwise below the header.</summary>
    Row Shortcuts() => AtRightEdge(
        new Row(24)
        {
            new RoundButton("BalanceButton", new Icon("coin", 60)).As(out balanceButton),
            new RoundButton("SettingsButton", Icon.Glyph("menu", Palette.Ink, 48)).As(out settingsButton),
        }.High(ShortcutsHeight),
        downInTall: BelowHeader,
        downInWide: SideMargin);

    /// <summary>
    /// Sets the tall position first; the callback then chooses the depth by the window's shape. The
    /// negated vector gives the same signs as InCorner. For the shortcuts that is 24 down in a wide
    /// window, and BelowHeader in a tall one, where the header takes the top.
    /// </summary>
    static T AtRightEdge<T>(T element, float downInTall, float downInWide) where T : UIObject => element
        .InCorner(Anchors.TopRight, -SideMargin, -downInTall)
        .Adapting(isWide => element.Rect.AnchoredPosition = -new Vector2(SideMargin, isWide ? downInWide : downInTall))
        .GivingWay();

    /// <summary>Grows upwards from the corner at the left of the bar, or from above the bar where there is no room beside it.</summary>
    static Column Recordings()
    {
        var place = new Column(padding: new Padding(SideMargin, 0)) { new FitContent(), new KeepsSignsAway() }
            .AtBottom(0).AtLeft().GivingWay();
        return place.Adapting(isWide =>
        {
            // Half of what the centered column leaves free, plus one gap. If the window is 1600
            // wider than the column, that is 800 and the gap: more than 660, so the recordings fit
            // beside the bar, and their width is capped at 780.
            var corner = (Spacing.WidthOf(place.Engine.Screen) - Spacing.ColumnWidth) / 2 + Spacing.Gap;
            var fits = corner >= LeastCornerWidth;
            // Without room in the corner they go above the bar, as wide as 780 in a wide window or
            // as the column in a tall one.
            place.Rect.MaximumWidth = fits ? Math.Min(corner, CornerWidth) : isWide ? CornerWidth : Spacing.ColumnWidth;
            place.Rect.AnchoredPosition = new Vector2(0, fits ? Spacing.Gap : HeadUpLook.BarHeight + Spacing.Section);
        });
    }
}
