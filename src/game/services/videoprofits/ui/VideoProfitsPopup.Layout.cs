/*
 * Lays out the popup for higher income: a description, the time gathered so far with its bar, the
 * daily actor and the button for the next video. Build hands labels, button and groups out into
 * the fields of VideoProfitsPopup, which are null before it has run. Texts left empty here are
 * filled in by PreShow and Refresh. RefreshClaimStatus decides which of the groups are visible.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class VideoProfitsPopup
{
    const float StepSize = 84;
    /// <summary>
    /// Both sides of the picture and the height of its row, so the two must change together.
    /// </summary>
    const float ActorSize = 210;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_DOUBLE_PROFITS_TITLE", "money").As(out closeButton), gap: 24)
        {
            new Spotlight
            {
                new Row(32) { new Icon("money_pile", 240), new Seal("UI_DOUBLE_PROFITS_SEAL").As(out incomeBonus) },
                Text.Strong("", Palette.White, TextAlignment.Center).Wrapping().As(out descriptionLabel),
            },
            Stock(),
            DailyActor(),
            videoButton.Build("WatchButton"),
        },
    };

    /// <summary>
    /// The time label is kept in two fields, remainingTime for its text and timeGroup for its
    /// visibility. It shares its place with idleNote, and only one of the two is shown at a time.
    /// </summary>
    Inset Stock() => new(16)
    {
        new Row(12)
        {
            new Icon("time", 56),
            Text.Number("", Palette.Green).As(out remainingTime).Keep(out timeGroup),
            Text.Strong("UI_DOUBLE_PROFITS_IDLE", Palette.SecondInk).Keep(out idleNote),
            new Spacer(),
            Text.Small("UI_DOUBLE_PROFITS_LIMIT"),
            Text.Strong().As(out maxStackTime),
        }.High(56),
        new ProgressBar(Palette.Green).As(out slider),
    };

    /// <summary>
    /// The inner column holds three contents, of which RefreshClaimStatus shows one: the marks for
    /// the videos, the claim button, or the time until the next actor.
    /// </summary>
    Hint DailyActor() => new()
    {
        new Row(24)
        {
            new Display("ground_plum", new Icon("pack_basic", 170)).Wide(ActorSize).High(ActorSize),
            new Column(12)
            {
                Text.Head("UI_DAILY_ACTOR_TITLE"),
                new Column(12)
                {
                    Text.Small("UI_DAILY_ACTOR_DESC", Palette.HintInk).Wrapping(),
                    new Row().Holding(Enumerable.Range(0, stepsClaimed.Length).Select(Step)),
                }.Keep(out unclaimedContent),
                new ActionButton("ClaimButton", "UI_DAILY_ACTOR_CLAIM").As(out claimButton).Keep(out readyToClaimContent),
                new Column(4)
                {
                    Text.Small("UI_DAILY_ACTOR_NEXT", Palette.HintInk).Wrapping(),
                    Text.Head().As(out timeForResetLabel),
                }.Keep(out alreadyClaimedContent),
            }.Share(),
        }.High(ActorSize),
    };

    /// <summary>
    /// Lays a green check over the video glyph, in the same size so that it covers it. The check is
    /// stored under its index, by which RefreshClaimStatus switches it on. The index must lie
    /// within stepsClaimed, here 0 to 2.
    /// </summary>
    Chip Step(int index) => new Chip(Palette.White, StepSize, margin: 0)
    {
        Icon.Glyph("video", Palette.DisabledLip),
        new Chip(Palette.Green, StepSize, margin: 0) { Icon.Glyph("check", Palette.White) }.Filling().Keep(out stepsClaimed[index]),
    }.Wide(StepSize);
}
