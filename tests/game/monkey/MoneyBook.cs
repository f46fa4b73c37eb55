/*
 * Keeps a ledger of the studio's money and compares it with the game. Incomes and expenses are
 * entered as they happen, each with the running balance, and are checked at once where the source
 * allows it. Audit checks the totals against films, statistics, prizes and the time lived. Loading
 * a save cuts the ledger back to the entry that the save matches. Faults are gathered on the way
 * and surface only in Audit, so without it they stay unseen.
 */
using Orvanta.Currency;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Game.SpecialEvents;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>
/// Every movement of money in the life of a studio, each income held against its source. What a kill has lost is struck out again,
/// so that it may be paid anew. Films are counted, since their ids begin at 0 with every start.
/// </summary>
sealed class MoneyBook(OpenedStudio studio)
{
    const string Takings = "InstantEarnings", Quests = "Quests", Analysis = "FilmAnalysis";
    const int SecondsBetweenBoosters = 60;

    readonly List<Entry> entries = [];
    readonly List<string> faults = [];
    WelcomeReward? welcome;
    /// <summary>
    /// Compared by reference to catch one event that pays twice.
    /// </summary>
    SpecialEventController? lastAnswered;

    public string Report =>
        $"{Count(nameof(eCurrencyConcept.FILM_CREATION))} films begun, {Count(Takings)} released, " +
        $"{entries.Count(entry => entry.Amount < 0)} expenses, entries {string.Join(' ', Reasons)}";

    /// <summary>Set when the game is killed; nothing else may cost what the last save didn't hold yet.</summary>
    public bool MayLose { get; set; }

    /// <summary>
    /// In an empty ledger this is a default entry with balance, lifetime and time 0, so the first
    /// movement needs no special case.
    /// </summary>
    Entry Last => entries.LastOrDefault();

    IEnumerable<string> Reasons => entries.Select(entry => entry.Reason).Distinct().Order();

    public void NoteIncome(double amount, string reason)
    {
        var seconds = 0;
        // A special event is the one source that may take money, and no more than is there. NaN
        // passes neither this nor the range below, so it is noted too.
        var isBill = amount < 0 && reason == KinetraCurrencyConstants.SPECIAL_EVENT && -amount <= Last.Balance;
        Expect(amount is >= 0 and < double.PositiveInfinity || isBill, $"{reason} brings {amount}.");
        switch (reason)
        {
            case KinetraCurrencyConstants.ECONOMY_BALANCE:
                seconds = studio.Game.Get<WagesSettings>().wagesTickTime;
                Expect(amount == studio.Game.Get<IEconomyBalanceService>().BalanceValue, $"The balance isn't {amount}.");
                // One second of tolerance: with a period of 60, a payment after 59 seconds passes
                // and one after 58 doesn't. The first is measured from time 0.
                Expect(SecondsSince(reason) >= seconds - 1, "The balance is paid twice in one period.");
                break;
            case KinetraCurrencyConstants.WELCOME_BACK:
                // The welcome is used up by its payment, so a second one finds null and is noted
                // as a fault.
                Expect(amount == welcome?.Total, $"The welcome pays {amount}, where {welcome?.Total ?? 0} are waiting.");
                (seconds, welcome) = (welcome?.secondsAway ?? 0, null);
                break;
            case KinetraCurrencyConstants.VIDEO_BOOSTER_TYPE:
                Expect(SecondsSince(reason) >= SecondsBetweenBoosters, "A booster is paid twice.");
                break;
            case KinetraCurrencyConstants.SPECIAL_EVENT:
                ExpectAnswerThatMoves(amount);
                break;
            case "InitialMoney" or "Tutorial" or "":
                Expect(Count(reason) == 0, $"The gift \"{reason}\" is paid twice.");
                break;
            case KinetraCurrencyConstants.VISIT_TYPE:
                var fee = studio.Game.Get<VisitorSettings>().baseMoney * studio.Game.Get<IReputationService>().Amount;
                Expect(amount == fee, $"A visitor pays {amount} instead of {fee}.");
                break;
            // Can't be judged one by one; Audit holds their counts and sums against what is due.
            case Takings or Quests or Analysis:
            case KinetraCurrencyConstants.LEVEL_UP_UPGRADE or KinetraCurrencyConstants.ON_GENERATED_FILM_RESOURCE:
                break;
            default:
                faults.Add($"{amount} come from an unknown source, \"{reason}\".");
                break;
        }
        // Entered even when a check has failed, so that the balance keeps in step with the purse
        // and one fault doesn't bring on others.
        entries.Add(new Entry(reason, amount, Last.Balance + amount, Last.Lifetime + amount, studio.Clock.Lived, seconds));
    }

    public void NoteExpense(double amount, eCurrencyConcept concept)
    {
        // An expense lowers the balance and leaves the lifetime sum alone, which counts income
        // only.
        Expect(amount >= 0 && amount <= Last.Balance, $"{concept} costs {amount}, and {Last.Balance} are there.");
        entries.Add(new Entry($"{concept}", -amount, Last.Balance - amount, Last.Lifetime, studio.Clock.Lived));
    }

    /// <summary>A save has been loaded.</summary>
    public void GoBackTo(CurrencySaveModel saved)
    {
        // Both numbers have to match, since spending 50 and earning 50 brings back the balance but
        // not the lifetime sum. If the match is at index 1, two entries are kept. No match gives
        // -1, so nothing is kept, which only a save without any income may do.
        var kept = 1 + entries.FindLastIndex(entry => entry.Balance == saved.amount && entry.Lifetime == saved.lifetimeAmount);
        Expect(kept > 0 || saved.lifetimeAmount == 0, $"The save holds {saved.amount}, which the studio never had.");
        // A copy, which can still be named in the message after the entries are removed.
        var lost = entries[kept..];
        entries.RemoveRange(kept, lost.Count);
        // The welcome goes back with the save, since the one known so far may belong to the time
        // that was lost.
        welcome = studio.Game.Get<IKinetraSaveService>().GetPersistentModel<GamePersistentModel>()!.welcomeReward;
        // A restart before the game has quite begun offers the welcome again.
        var isOfferedAgain = lost is [{ Reason: KinetraCurrencyConstants.WELCOME_BACK } paid] && paid.Amount == welcome?.Total;
        Expect(lost is [] || isOfferedAgain || MayLose, $"Lost without a kill: {string.Join(", ", lost)}.");
        // One kill excuses the loss at one loading only.
        MayLose = false;
    }

    /// <summary>Needs an open city.</summary>
    public void Audit()
    {
        // Keeps the welcome already known when none is pending any more, so that its payment can
        // still be checked.
        welcome = studio.Game.Get<WelcomeRewardService>().Pending ?? welcome;
        var (purse, statistics) = (studio.Game.Get<ICurrencyService>(), studio.Game.Get<IStatisticsSystem>());
        // Exact equality of doubles: the book has to add the same amounts in the same order as the
        // purse.
        Expect(purse.MoneyAmount == Last.Balance, $"The purse holds {purse.MoneyAmount}, and the book {Last.Balance}.");
        Expect(purse.IdeaPointsAmount >= 0, $"There are {purse.IdeaPointsAmount} idea points.");
        // A film is either released or in production, and its creation was paid once, so the two
        // counts have to agree.
        var made = Released + studio.Game.Get<IFilmsSystem>().FilmsInProduction.Count;
        Expect(made == Count(nameof(eCurrencyConcept.FILM_CREATION)), $"{made} films are made, and not as many are paid for.");
        Expect(Count(Analysis) <= Count(nameof(eCurrencyConcept.FILM_ANALYSIS)), "An analysis is refunded twice.");
        // The bound on paid units: with 10 units made, 4 films and 3 resources, up to 10 + 4 * 3 =
        // 22 payments pass.
        var resources = studio.Game.Get<KinetraGameStaticModel>().filmResources.Keys;
        var units = resources.Sum(id => statistics.GetInt($"FILM_RESOURCES_{id}_AMOUNT"));
        // A film that is finished for gems pays for each department once, and for an idle one too.
        Expect(Count(KinetraCurrencyConstants.ON_GENERATED_FILM_RESOURCE) <= units + (made * resources.Count),
            $"More than the {units} units made are paid.");
        var lived = studio.Clock.Lived;
        // Balance payments and welcomes each cover a stretch of time. Together they can't cover
        // more than the studio has lived, or some of it was paid twice.
        Expect(entries.Sum(entry => entry.Seconds) <= lived, $"More than the studio's {lived} seconds have been paid.");
        // Less than is due may have been paid at this point, never more. AssertAllPaid asks for
        // equality.
        foreach (var (source, paid, due) in Claims())
            Expect(paid <= due, $"{source}: {paid} paid, {due} due.");
        Assert.True(faults is [], string.Join('\n', faults));
    }

    public void AssertAllPaid() => Assert.All(Claims(), claim => Assert.True(claim.Paid == claim.Due, $"Not all is paid: {claim}"));

    int Released => studio.Game.Get<IStatisticsSystem>().GetInt(KinetraStatisticsService.TotalFilmsCountId);

    (string Source, double Paid, double Due)[] Claims()
    {
        // Premieres are compared by number, since their takings vary; quests and tier prizes by
        // the sum of money.
        var account = studio.Server.Account;
        return
        [
            ("Premieres", Count(Takings), Released),
            ("Quests", Sum(Quests), Prizes.ForQuests(account, "gold")),
            ("Tier prizes", Sum(KinetraCurrencyConstants.LEVEL_UP_UPGRADE), Prizes.ForTiers(account, "money")),
        ];
    }

    /// <summary>An event pays or bills once, as much as its answer said.</summary>
    void ExpectAnswerThatMoves(double amount)
    {
        var answered = studio.Game.Get<SpecialEventsSpawnService>().CurrentEvent;
        // The event is remembered even if this fails. With no current event and none before it,
        // null equals null and is noted as well.
        Expect(answered != lastAnswered, "An event is answered twice.");
        lastAnswered = answered;
        // The sign turns round: an option that costs 500 has to move -500, and one with a negative
        // cost pays. Without a chosen option only 0 is right.
        var said = answered?.Model is { SelectedOptionId: { } option, FilmId: var film }
            ? -studio.Game.Get<UISpecialEventsAdapter>().GetOptionCost(film, option)
            : 0;
        Expect(amount == said, $"An answer moves {amount}, where {said} was said.");
    }

    int Count(string reason) => entries.Count(entry => entry.Reason == reason);

    double Sum(string reason) => entries.Where(entry => entry.Reason == reason).Sum(entry => entry.Amount);

    /// <summary>
    /// A reason not found yields a default entry with time 0, so the result is then the whole life
    /// of the studio.
    /// </summary>
    int SecondsSince(string reason) => studio.Clock.Lived - entries.FindLast(entry => entry.Reason == reason).Time;

    /// <summary>Noted, not thrown: the game would catch the exception.</summary>
    void Expect(bool holds, string otherwise)
    {
        if (!holds)
            faults.Add(otherwise);
    }

    /// <param name="Seconds">Of the studio's time that this pays for.</param>
    readonly record struct Entry(string Reason, double Amount, double Balance, double Lifetime, int Time, int Seconds = 0);
}
