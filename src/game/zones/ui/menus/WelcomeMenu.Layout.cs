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
            new Hint
            {
                new Row(24, justify: StackAlign.Center) { new Icon("icon_money", 120), Text.Hero("", Palette.Green).As(out incomeAmountLabel) },
                Text.Small("", Palette.HintInk, alignment: TextAlignment.Center).As(out timeOutLimitLabel),
            },
            new Row(24)
            {
                new PriceButton("TripleButton", BuyButton.eCurrencyType.GEMS, "UI_WELCOME_TRIPLE").As(out tripleButton).Share(),
                new Row(justify: StackAlign.Center) { Icon.Glyph("check", Palette.Green), Text.Strong().As(out clickedLabel) }
                    .Share().Keep(out clickedImage),
                new ActionButton("ContinueButton", "UI_WELCOME_COLLECT").As(out continueButton).Share(),
            },
        },
    };
}
