/*
 * Lays out the screen that plays the trailers: a large poster beside the billing and the row of
 * program posters, with the countdown below. Build calls Billing, Program and Countdown as it
 * goes, and together they assign the labels, posters and groups that the class keeps in its
 * fields. Those fields can therefore be used only after Build.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class ComingAttractionsMenu
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new NightSheet(24, isWide: true)
        {
            new Row(24)
            {
                new Icon("reel", 96),
                Text.Title("UI_ATTRACTIONS_TITLE", Palette.White).Grow(),
                new RoundButton("LeaveButton", Icon.Glyph("close", Palette.Ink, 40)).As(out leaveButton),
            },
            new Halves(
                new Row(justify: StackAlign.Center)
                {
                    new Column { new Marquee(new FilmPoster(500, 760).As(out poster)) }
                        .With(new Canvas(), posterGroup = new CanvasGroup()),
                },
                new Column(32, justify: StackAlign.Center) { Billing(), Program() },
                firstShare: .45f),
            Countdown(),
        },
    };

    /// <summary>
    /// The ribbon, title, kind and tagline share one group, so they can be changed together, apart
    /// from the poster.
    /// </summary>
    Column Billing() => new Column(20)
    {
        new Row(justify: StackAlign.Center) { new Ribbon().As(out ribbonLabel).Wide(520) },
        Text.Hero("", Palette.White, TextAlignment.Center).Enlarged(1.3f).As(out titleLabel),
        Text.Strong("", Palette.Gold, TextAlignment.Center).Enlarged().As(out kindLabel),
        Text.Body("", Palette.OnPlum, TextAlignment.Center).Enlarged(1.35f).As(out taglineLabel).High(96, 130),
    }.With(new Canvas(), billingGroup = new CanvasGroup());

    /// <summary>
    /// The same index picks a trailer's poster and its group, so both arrays need at least as many
    /// slots as there are trailers.
    /// </summary>
    Row Program() => new Row(32, justify: StackAlign.Center).Holding(Enumerable.Range(0, Trailers).Select(index =>
        new FilmPoster(170, 270).As(out programPosters[index]).With(new Canvas(), programGroups[index] = new CanvasGroup())));

    NightPanel Countdown() => new()
    {
        new Row(24)
        {
            new Icon("gift", 72),
            Text.Head("", Palette.White).As(out countdownLabel).Grow(),
            Text.Small("UI_ATTRACTIONS_LEAVING", Palette.OnPlum, TextAlignment.Right),
        },
        new FilmStrip(Seconds).As(out strip),
    };
}
