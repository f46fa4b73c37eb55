/*
 * Shows the price and the shooting time of one film. Build creates the labels and SetData hands
 * over the film; Refresh needs both, as it checks neither for null. Nothing here listens for
 * changes, so the figures are as old as the last Refresh.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>What the film would cost, and how long it would take to shoot, as it stands now.</summary>
public sealed class CreateAFilmResumeBar : Component
{
    const string NotYetKnown = "–";
    const float FrameMargin = 10;

    Figure budget = null!;
    Warning budgetWarning = null!;
    Label durationLabel = null!;

    FilmController film = null!;

    [Inject]
    UIFilmsAdapter filmsAdapter { get; set; } = null!;

    [Inject]
    ICurrencyService currencyService { get; set; } = null!;

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    public UIObject Build() => new Row(12)
    {
        this,
        new Figure("icon_money", "", 64) { new WarningFrame().Filling(-FrameMargin).As(out budgetWarning) }.Keep(out budget).Share(1.2f),
        new Figure("time", "UI_CREATEAFILM_DURATION", 64).Showing(out durationLabel).Share(),
    };

    public void SetData(FilmController film) => this.film = film;

    public void HighlightBudget() => budgetWarning.Highlight();

    public void Refresh()
    {
        var (cost, fullCost) = (film.GetTotalProductionCost(), film.GetTotalProductionCostNoBonuses());
        var isAffordable = currencyService.CanAffordMoneyPrice(cost);
        // The order of the cases matters: at a cost of 80 against a full cost of 100, a player who
        // can't pay reads that the film is over budget, and only one who can pay reads of the
        // lower budget.
        budget.Caption.Text = Engine.Texts.Get(
            !isAffordable ? "UI_CREATEAFILM_OVER_BUDGET"
            : cost < fullCost ? "UI_CREATEAFILM_LOWER_BUDGET"
            : "UI_CREATEAFILM_BUDGET");
        // The full cost decides whether a price is known, so a film that bonuses make free shows 0
        // and not the dash.
        budget.Amount.Text = fullCost > 0 ? cost.ToDotSeparated("N0") : NotYetKnown;
        budget.Amount.Color = colorLibrary.GetAssociatedColor(isAffordable ? "money_available" : "money_unavailable");
        var seconds = filmsAdapter.GetFilmRemainingRecordingTime(film);
        durationLabel.Text = seconds > 0
            ? seconds.ToShortReadableTime(IntExtensions.AllUnits, TIME_UNIT.SECOND, TIME_UNIT.DAY)
            : NotYetKnown;
    }
}
