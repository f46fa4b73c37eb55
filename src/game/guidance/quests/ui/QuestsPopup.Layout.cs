/*
 * Builds the popup's tree, with the cards and the advice for an empty list in two groups that
 * SetData shows in turn.
 */
namespace Orvanta.Kinetra.UI;

partial class QuestsPopup
{
    public override UIObject Build() => new MenuRoot(this)
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_QUESTS", "quests", "UI_QUESTS_NOTE").Noting(out noteLabel).As(out closeButton))
        {
            new Column(24) { questWidgets }.Keep(out questsGroup),
            new Column { new Advice("ADA", "UI_QUESTS_EMPTY") }.Keep(out emptyGroup),
        },
    };
}
