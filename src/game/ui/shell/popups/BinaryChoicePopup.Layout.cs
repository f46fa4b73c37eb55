/*
 * Builds the popup's tree: a backdrop, and a panel with a message above two buttons. As hands out
 * messageLabel, cancelButton and confirmButton, so Build must run before they are used.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class BinaryChoicePopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_CHOICE_TITLE", isClosable: false))
        {
            new Advice("ADA").As(out messageLabel),
            new Row(24)
            {
                new ActionButton("CancelButton", "UI_NO", ButtonKind.Quiet).As(out cancelButton).Share(),
                new ActionButton("ConfirmButton", "UI_YES").As(out confirmButton).Share(),
            },
        },
    };
}
