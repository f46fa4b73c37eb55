/*
 * Lays out the film's card in three rows: set, name, genre and theme; resources and earnings;
 * countdown and button. It fills the fields that the refresh methods write to, so it has to run
 * before them.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class RecordingMovieWidget
{
    public UIObject Build() => new Card(gap: 20)
    {
        this,
        new Row
        {
            new Icon(size: 112).As(out localImage),
            new Column(0)
            {
                Text.Head().As(out nameLabel),
                new Row(24) { Text.Small().As(out localLabel), Text.Small().As(out durationLabel) },
            }.Share(),
            new Icon(size: 80).As(out genreImage),
            new Icon(size: 80).As(out thematicImage),
        },
        new Inset
        {
            new Row(32)
            {
                // The pool itself is the child, so SetData can renew its elements later without
                // rebuilding the card.
                new Row(32) { resourceElements }.Grow(),
                new Fact("hype").As(out hypeAmountLabel),
                new Fact("money").As(out revenueAmountLabel),
            },
        },
        new Row
        {
            countdownWidget.Build(),
            new Spacer(),
            new ActionButton("BuyButton", "UI_FINISH_NOW", ButtonKind.Second, isSmall: true).As(out buyButton),
        },
    };
}
