/*
 * Builds the object tree of the welcome popup and, through As and Keep, fills the label, image,
 * button and container fields that the rest of the class writes to. Build therefore has to run
 * before SetData or Refresh, as those fields are null until then. Earnings and ManagerOffer make
 * the income block and the manager card that Build sets into the popup.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class WelcomeMenu
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_WELCOME_TITLE", isClosable: false))
        {
            new Advice("ADA").As(out timeOutMessageLabel),
            Earnings(),
            new Row(24)
            {
                doubleButton.Build("DoubleButton", "UI_WELCOME_DOUBLE").Share(),
                new PriceButton("TripleButton", BuyButton.eCurrencyType.GEMS, "UI_WELCOME_TRIPLE").As(out tripleButton).Share(),
            }.Keep(out buttonsParent),
            new Inset
            {
                new Row(justify: StackAlign.Center)
                {
                    // The green and the empty text are starting values; SetClickedButton replaces
                    // both once an offer has been taken.
                    Icon.Glyph("check", Palette.Green).As(out clickedImage), Text.Strong().As(out clickedLabel),
                },
            }.Keep(out clickedNote),
            ManagerOffer(),
            new ActionButton("ContinueButton", "UI_WELCOME_COLLECT").As(out continueButton),
        },
    };

    Hint Earnings() => new()
    {
        new Row(24, justify: StackAlign.Center) { new Icon("icon_money", 120), Text.Hero("", Palette.Green).As(out incomeAmountLabel) },
        Text.Small("", Palette.HintInk, alignment: TextAlignment.Center).As(out timeOutLimitLabel),
    };

    Card ManagerOffer() => new()
    {
        new Row(24)
        {
            new Portrait(size: 140).As(out managerAvatar),
            new Column(4) { Text.Strong().As(out managerNameLabel), Text.Small().Wrapping().As(out managerDescriptionLabel) }.Grow(),
            new ActionButton("HireButton", "UI_WELCOME_HIRE", ButtonKind.Quiet, isSmall: true).As(out hireButton).Wide(230),
            Icon.Glyph("check", Palette.Green, 72).Keep(out allHiredCheck),
        },
    };
}
