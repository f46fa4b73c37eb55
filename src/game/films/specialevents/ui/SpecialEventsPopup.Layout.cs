/*
 * Builds the widget tree of the popup and, through the `out` arguments, fills the label, poster
 * and option-row fields that SetData writes to, so Build has to run before SetData. The lambda
 * given to the pool makes the option rows.
 */
namespace Orvanta.Kinetra.UI;

partial class SpecialEventsPopup
{
    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_SPECIAL_EVENT_TITLE", "clapper", note: "").Noting(out _filmTitleLabel).As(out closeButton))
        {
            new Row(32)
            {
                new FilmPoster(width: 240).As(out poster),
                new Column(12)
                {
                    Text.Head().Wrapping().As(out _eventSubtitleLabel),
                    Text.Body().As(out _eventDescriptionLabel),
                }.Grow(),
            },
            new Column(20) { (options = new PooledRows<SpecialEventOptionWidget>(() => new SpecialEventOptionWidget().Build())) },
        },
    };
}
