/*
 * Wraps a purse and passes each call on to it, so balances and affordability are the purse's own
 * answers. Money is booked just before the purse moves it, gems once the purse reports success.
 * Loading a save also takes the money book back to the saved state.
 */
using Orvanta.Currency;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>The game's own purse, with every movement of money and every gem payment written into the books.</summary>
sealed class WatchedPurse(ICurrencyService purse, MoneyBook book, GemBook gems) : ICurrencyService
{
    public double MoneyAmount => purse.MoneyAmount;

    public int GemsAmount => purse.GemsAmount;

    public int IdeaPointsAmount => purse.IdeaPointsAmount;

    public void AddMoney(double amount, string itemType, eCurrencyConcept concept)
    {
        // Booked first, so whatever the purse sets off during the call already finds the entry.
        book.NoteIncome(amount, itemType);
        purse.AddMoney(amount, itemType, concept);
    }

    public void SpendMoney(double amount, string itemType, eCurrencyConcept concept)
    {
        // Expenses are booked by concept, income by item type.
        book.NoteExpense(amount, concept);
        purse.SpendMoney(amount, itemType, concept);
    }

    /// <summary>
    /// The count is put ahead of the caller's callback, which may be null; a payment that fails or
    /// is dropped adds nothing.
    /// </summary>
    public void SpendGems(int amount, Action? onSuccess = null, Action? onError = null, Func<bool>? isStillWanted = null) =>
        purse.SpendGems(amount, (() => gems.Delivered += amount) + onSuccess, onError, isStillWanted);

    public void LoadPersistentData(Dictionary<string, CurrencySaveModel> persistentData)
    {
        purse.LoadPersistentData(persistentData);
        // A save without a money entry takes the book back to a blank model.
        book.GoBackTo(persistentData.GetValueOrDefault(CurrencyService.MONEY_CURRENCY) ?? new CurrencySaveModel());
    }

    public void Initialize() => purse.Initialize();

    public void Dispose() => purse.Dispose();

    public bool CanAffordMoneyPrice(double price) => purse.CanAffordMoneyPrice(price);

    public bool CanAffordGemsPrice(int price) => purse.CanAffordGemsPrice(price);

    public void AddIdeaPoints(double amount, string itemType, eCurrencyConcept concept) => purse.AddIdeaPoints(amount, itemType, concept);

    public void SpendIdeaPoints(double amount, string itemType, eCurrencyConcept concept) =>
        purse.SpendIdeaPoints(amount, itemType, concept);

    public bool CanAffordIdeaPoints(double price) => purse.CanAffordIdeaPoints(price);

    public Dictionary<string, CurrencySaveModel> GeneratePersistentData() => purse.GeneratePersistentData();
}
