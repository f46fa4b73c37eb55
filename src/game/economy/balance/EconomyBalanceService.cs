/*
 * Settles the studio's income against its wages once per period. Tick compares server time with
 * the last payment, SettleBalance moves the money, and the listener hears the amount before any
 * idea points are credited. Income is computed on demand from films and from external sources
 * registered by id. Initialize starts the period and drops those sources, so they have to be added
 * after it.
 */
using orvanta.coreserver.controllers;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.EconomyBalance;

public sealed class EconomyBalanceService(
    IWagesService wages,
    IFilmEarningsSystem films,
    ICurrencyService currencies,
    ITimeProvider serverTime,
    WagesSettings settings,
    IEconomyBalanceEventsListener listener,
    IBonusService bonuses,
    IVideoProfitsService videoProfits) : IEconomyBalanceService
{
    readonly AccumulatedBonus externalIncomes = new();
    int lastBalanceTime;

    public int LastEConomyBalanceTimestamp => Waits.Start(ref lastBalanceTime, serverTime.Time);

    public float BalanceValue => TotalIncomePerTick - TotalCostsPerTick;

    /// <summary>
    /// The factor raises income but not costs: with factor 2, films 30, studio 10 and costs 50, the
    /// balance is 2 * 40 - 50 = 30.
    /// </summary>
    public float TotalIncomePerTick => videoProfits.IncomeFactor * (TotalFilmsIncomePerTick + TotalStudioIncomePerTick);

    public float TotalCostsPerTick => wages.TotalWageCost;

    public float TotalStudioIncomePerTick => externalIncomes.AdditiveBonusFloat;

    public float TotalFilmsIncomePerTick => films.Blockbusters.Sum(film => film.cashPerTick);

    public void Initialize()
    {
        lastBalanceTime = serverTime.Time;
        externalIncomes.Reset();
    }

    public void Dispose()
    {
        lastBalanceTime = 0;
        externalIncomes.Reset();
    }

    /// <summary>Pays one period once it is over, however late: time away from the game is paid elsewhere.</summary>
    public void Tick(float deltaTime)
    {
        // With a period of 60 and a last payment at 100, time 159 returns here and 160 pays. A
        // tick at 400 pays once, and the next period counts from 400.
        if (serverTime.Time - LastEConomyBalanceTimestamp < settings.wagesTickTime)
            return;

        var moved = SettleBalance();
        lastBalanceTime = serverTime.Time;
        listener.OnEconomyBalanceTick(moved);

        // Independent of the money balance, so idea points arrive even in a period that loses
        // money.
        if (bonuses.GetRawIdeaPointsPerTickBonus() is > 0 and var ideaPoints)
            currencies.AddIdeaPoints(ideaPoints, KinetraCurrencyConstants.ECONOMY_BALANCE, eCurrencyConcept.PASSIVE_IDEA_POINTS);
    }

    public void AddExternalIncome(string id, float value)
    {
        // Leaves an earlier income of the same id in place; ending a source takes
        // RemoveExternalIncome.
        if (value <= 0)
            return;
        externalIncomes.AddBonus(id, value);
        listener.OnExternalIncomeAdded();
    }

    public void RemoveExternalIncome(string id)
    {
        externalIncomes.RemoveBonus(id);
        listener.OnExternalIncomeRemoved();
    }

    /// <summary>Nobody has to pay more than they have.</summary>
    float SettleBalance()
    {
        var balance = BalanceValue;
        if (balance > 0)
        {
            currencies.AddMoney(balance, KinetraCurrencyConstants.ECONOMY_BALANCE, eCurrencyConcept.WAGES);
            return balance;
        }

        // A balance of -50 with 30 in hand spends 30 and returns 30, as a positive number. A
        // balance of 0 spends nothing.
        var cost = Math.Min(-balance, currencies.MoneyAmount);
        if (cost > 0)
            currencies.SpendMoney(cost, KinetraCurrencyConstants.ECONOMY_BALANCE, eCurrencyConcept.WAGES);
        return (float)cost;
    }
}
