/*
 * Lays out the popup with the film's poster on the left and its name, countdown and progress strip
 * on the right, above the gem button. Build assigns the controls that SetData and the tick write
 * to, so it has to run before them. The two close buttons are inherited from the menu's base
 * class.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class FinishFilmPopup
{
    const float PosterWidth = 300;
    const float StripWidth = 640, StripHeight = 76;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_FINISH_FILM_TITLE", icon: "clapper").As(out closeButton))
        {
            new Row(40, align: StackAlign.Stretch)
            {
                // Unlike the small poster on the set's card, this one is large enough to carry the
                // film's title.
                new FilmPoster(PosterWidth).As(out poster),
                new Column(20, justify: StackAlign.Center)
                {
                    Text.Head().Wrapping().As(out nameLabel),
                    new Row
                    {
                        new Icon("time", 84),
                        new Column(0) { Text.Small("UI_FINISH_FILM_TIME_LEFT"), Text.Title().As(out countDownLabel) }.Grow(),
                    },
                    new RecordingStrip(StripWidth, StripHeight).Keep(out strip),
                    Text.Body("UI_FINISH_FILM_DESC", Palette.SecondInk),
                }.Share(),
            },
            Text.Small("UI_FINISH_FILM_NO_GEMS", Palette.Coral, TextAlignment.Center).Keep(out lacksGemsNote),
            new PriceButton("FinishFilmButton", BuyButton.eCurrencyType.GEMS, "UI_FINISH_NOW").As(out buyButton),
        },
    };
}
