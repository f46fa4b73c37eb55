/*
 * Lays out the outcome with no closable title bar, so the player leaves by the button or the back
 * key. The four reward widgets are chunked into two rows of two, kept so that SetData can hide an
 * empty row.
 */
namespace Orvanta.Kinetra.UI;

partial class SpecialEventsRewardsPopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_SPECIAL_EVENT_OUTCOME_TITLE", "clapper", note: "", isClosable: false).Noting(out subtitleLabel))
        {
            new Advice("ADA").As(out _descriptionLabel),
            new Column(20).Holding(_horizontalGroups = [.. rewardWidgets.Chunk(RewardsInRow).Select(RewardsRow)]),
            new ActionButton("OutcomeButton", "UI_SPECIAL_EVENT_GO_ON").As(out _closeButton),
        },
    };

    static Row RewardsRow(SpecialEventRewardWidget[] widgets) => new Row(20).Holding(widgets.Select(widget => widget.Build().Share()));
}
