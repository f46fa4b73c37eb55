/*
 * Fills the balance menu with income figures and hands its research button to a listener. PreShow
 * calls Refresh, which asks the injected services anew and writes into the widgets that Build has
 * created; the sums themselves come from the services, and only their formatting is done here.
 * Between refreshes, each tick renews nothing but the remaining time of the video profits. Build
 * and injection must both come before the first Refresh, since the fields and services start as
 * null.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Wages;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's books: what every pay day brings, and which blockbusters have a part in it.</summary>
public sealed partial class BalanceMenu : KinetraMenu
{
    Label periodLabel = null!;
    Label totalIncomeLabel = null!;
    Label studioIncomeLabel = null!;
    Label moviesIncomeLabel = null!;
    Label blockbustersCountLabel = null!;
    PooledRows<MovieSuccessWidget> rows = null!;
    Hint videoProfitsIndicator = null!;
    Label videoProfitsTimeLabel = null!;
    ButtonBase goButton = null!;

    /// <summary>
    /// Made anew at each read, so goButton and Listener must be set before the list is asked for.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(goButton, Listener.OnGoButtonClicked)];

    [Inject]
    IFilmEarningsSystem FilmEarnings { get; set; } = null!;

    [Inject]
    UIEconomyBalanceAdapter Books { get; set; } = null!;

    [Inject]
    WagesSettings Wages { get; set; } = null!;

    [Inject]
    IVideoProfitsService VideoProfits { get; set; } = null!;

    [Inject]
    IInvestigationsService Research { get; set; } = null!;

    [Inject]
    IBalanceMenuEventsListener Listener { get; set; } = null!;

    public void Refresh()
    {
        periodLabel.Text = string.Format(Engine.Texts.Get("UI_BALANCE_PERIOD"), Readable(Wages.wagesTickTime));
        // The total is a figure of its own from the adapter, not the sum of the two labels below,
        // which are asked for with the profits bonus included.
        totalIncomeLabel.Text = Income(Books.GetTotalIncome());
        studioIncomeLabel.Text = Income(Books.GetStudioIncome(withProfitsBonus: true));
        moviesIncomeLabel.Text = Income(Books.GetFilmsIncome(withProfitsBonus: true));
        blockbustersCountLabel.Text = $"{Engine.Texts.Get("UI_MAX")} {FilmEarnings.GetBlockBustersCapacity()}";
        rows.Renew(FilmEarnings.Blockbusters, (row, earning) =>
        {
            // A pooled row may still hold the earning it showed before, so the new one is stored
            // first and drawn second.
            row.SetData(earning);
            row.Refresh();
        });
        videoProfitsIndicator.IsActive = VideoProfits.IsActive;
        // The way to research is offered only while there is still a capacity bonus to be found
        // there.
        goButton.Object.IsActive = Research.CanStillFind(eBonusType.BLOCKBUSTER_CAPACITY);
        RefreshRemainingTime();
    }

    protected override void PreShow()
    {
        base.PreShow();
        Refresh();
    }

    protected override void TickInternal(float deltaTime) => RefreshRemainingTime();

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        rows.Clear();
    }

    static string Income(float amount) => "+" + amount.ToDotSeparated("N0");

    /// <summary>
    /// The pay period and the remaining time both pass through here, so that they are written in
    /// the same style.
    /// </summary>
    static string Readable(float seconds) => seconds.ToShortReadableTime(2, TIME_UNIT.SECOND, TIME_UNIT.HOUR);

    void RefreshRemainingTime()
    {
        // Without active profits the label keeps its last text; Refresh hides the indicator around
        // it in that case.
        if (VideoProfits.IsActive)
            videoProfitsTimeLabel.Text = Readable(VideoProfits.RemainingTime);
    }
}

/// <summary>Carries out what the player decides in the <see cref="BalanceMenu"/>.</summary>
public interface IBalanceMenuEventsListener
{
    void OnGoButtonClicked();
}
