using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>All films in production at a glance, each with the campaigns that run for it or have run.</summary>
public sealed class MarketingPopup : KinetraMenu
{
    const float ListHeight = 1000;

    readonly PooledRows<MarketingPopupFilmWidget> filmWidgets = new(() => new MarketingPopupFilmWidget().Build());

    [Inject]
    IFilmsSystem FilmsSystem { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_MARKETING_TITLE", "marketing").As(out closeButton), gap: 0)
        {
            new ScrollArea { new Column { filmWidgets } }.UpTo(ListHeight),
        },
    };

    /// <summary>Which films and campaigns are listed is settled when the popup opens.</summary>
    public void Refresh()
    {
        foreach (var widget in filmWidgets.Shown)
            widget.Refresh();
    }

    protected override void PreShow()
    {
        base.PreShow();
        filmWidgets.Show(FilmsSystem.Find(film => film.CanStartMarketingCampaign), (widget, film) => widget.SetData(film));
    }

    protected override void TickInternal(float deltaTime) => Refresh();
}

/// <summary>Opens the overview of all campaigns.</summary>
public sealed class MarketingPopupController : MenuController<MarketingPopup>
{
    public void Refresh() => menu.Refresh();
}
