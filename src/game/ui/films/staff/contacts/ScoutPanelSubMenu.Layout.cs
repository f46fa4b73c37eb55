/*
 * Lays out the scouting tab: a carousel of candidates, a timer, and buttons to renew, refresh,
 * open the packs and hire. Build fills the fields through which the rest of the class reaches
 * these elements, so it has to run first. The refresh button is put together in a method of its
 * own, because its two labels have to be wired into a RefreshButton.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ScoutPanelSubMenu
{
    const float ButtonHeight = 108;

    /// <summary>Seconds in which a click can't sweep away candidates who have only just come.</summary>
    const int RefreshRest = 3;

    /// <summary>
    /// The page dots are shown in a tall window and hidden in a wide one. Gaps aside, the timer
    /// gets .25 of the bottom row; the renew and refresh buttons share .75 × .48 = .36, and the
    /// packs and hire buttons the remaining .39.
    /// </summary>
    public UIObject Build() => new PageRoot(this)
    {
        new Remark("MINA").As(out adviceLabel),
        new Carousel("Candidates").Of(cards = new(() => new StaffInfoWidget().Build().Wide(680, 420))).As(out paginationScroll),
        new Column { dots.Build().Keep(out var pages) }.Adapting(isWide => pages.IsActive = !isWide),
        new Icon("director", 420).On(Anchors.Center).Hidden().Keep(out emptyChair),
        new Divider(),
        new Halves(
            new Row(justify: StackAlign.Center) { new Icon("time", 52), Text.Strong().As(out renewTimer) },
            new Halves(
                new Row
                {
                    renewButton.Build("RenewButton", kind: ButtonKind.Second, isSmall: true).Share().High(ButtonHeight),
                    // Keeps its place when it is used up: the video must not come under the finger that goes on clicking.
                    new Column { BuildRefreshButton().High(ButtonHeight) }.Share(),
                },
                new Row
                {
                    new ActionButton("PacksButton", "UI_SCOUT_PACKS", ButtonKind.Collect, "shop", isSmall: true)
                        .As(out shopButton).Share().High(ButtonHeight),
                    new ActionButton("HireButton", "UI_HIRE").As(out hireButton).Share().High(ButtonHeight),
                },
                firstShare: .48f),
            firstShare: .25f).Grow(0),
    };

    PushButton BuildRefreshButton()
    {
        // Asked for with the same kind as the button below, so that texts and glyph suit its face.
        var ink = ButtonLook.Ink(ButtonKind.Second);
        var content = new Row(14, justify: StackAlign.Center)
        {
            Text.Button("", ink, isSmall: true).As(out Label label),
            Text.Button("", ink, isSmall: true).As(out Label cooldown).Hidden(),
            Icon.Glyph("refresh", ink, 40),
        };
        // The time of the last refresh is passed as a function and so read from Drafts at each
        // call; a plain value would stay as it was when the button was built. The cooldown is the
        // 3 seconds of RefreshRest.
        refreshButton = new RefreshButton
        {
            refresParent = label.Object,
            cooldownParent = cooldown.Object,
            label = label,
            cooldownLabel = cooldown,
            lastRefreshTime = () => Drafts.LastRefreshTime,
            cooldownTime = RefreshRest,
        };
        return new PushButton("RefreshButton", ButtonKind.Second, content, refreshButton);
    }
}
