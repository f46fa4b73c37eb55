/*
 * Lays out the payment screen and fills the widget fields that the rest of the class uses. Build
 * has to run before SetData or Buttons, since the As(out ...) calls assign those fields. The list
 * price comes from the product, while the amount to pay is a fixed text.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class CheckoutPopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_CHECKOUT_TITLE", "shop", isClosable: false), 24)
        {
            new Row(32)
            {
                // The picture, title, description and list price start out blank; SetData fills
                // them for each product.
                new Icon(size: 220).As(out picture),
                new Column(8) { Text.Title().As(out titleLabel), Text.Body("", Palette.SecondInk).As(out descriptionLabel) }.Grow(),
            },
            new Inset
            {
                new Row
                {
                    Text.Strong("UI_CHECKOUT_LIST_PRICE", Palette.SecondInk).Grow(),
                    Text.Strong("", Palette.SecondInk).As(out listPriceLabel),
                },
                new Row { Text.Head("UI_CHECKOUT_YOU_PAY").Grow(), Text.Head("UI_CHECKOUT_NOTHING", Palette.Green) },
            },
            new Hint { Text.Body("UI_CHECKOUT_NO_CHARGE", Palette.HintInk) },
            new Row(24)
            {
                new ActionButton("CancelButton", "UI_CHECKOUT_CANCEL", ButtonKind.Quiet).As(out cancelButton).Share(),
                new ActionButton("ConfirmButton", "UI_CHECKOUT_CONFIRM", ButtonKind.Buy).As(out confirmButton).Share(),
            },
        },
    };
}
