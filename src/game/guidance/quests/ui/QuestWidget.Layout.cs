/*
 * Builds the card's object tree and hands its parts, through As and Keep, to the fields that
 * Refresh writes, so Build must run before the card is refreshed or ticked.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class QuestWidget
{
    const float RewardWidth = 300;

    /// <summary>
    /// The claim button and the claimed text are both built here, each in a group of its own;
    /// Refresh then shows one and hides the other, depending on whether the quest is claimed.
    /// </summary>
    public UIObject Build() => new Inset
    {
        new Row(24)
        {
            new Column(20)
            {
                new Row(20) { new Checkbox().As(out checkboxWidget), Text.Strong().Wrapping().As(out descriptionLabel).Grow() },
                new Row { new ProgressBar().As(out progressBar).Grow(), Text.Small().As(out requisitesBalanceLabel) },
            }.Share(),
            new Column(12)
            {
                new Row(12, justify: StackAlign.Center)
                {
                    new Icon(size: 72).As(out resourceIcon), Text.Number().As(out rewardAmountLabel),
                },
                new Column { new ActionButton("ClaimButton", "UI_QUEST_CLAIM", ButtonKind.Collect, isSmall: true).As(out claimButton) }
                    .Keep(out claimGroup),
                new Column(justify: StackAlign.Center) { Text.Strong("UI_QUEST_CLAIMED", Palette.Green, TextAlignment.Center) }
                    .High(ButtonLook.SmallHeight).Keep(out claimedGroup),
            }.Wide(RewardWidth),
        },
    }.With(this, group);
}
