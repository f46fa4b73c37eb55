/*
 * Plays both the currency service and the header that displays it, so that one list, Heard, shows
 * movements and display updates in the order they came. Tests set the amounts directly, which
 * leaves no note. Only money changes its amount when it is added or spent.
 */
using Orvanta.Currency;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests;

/// <summary>A fake currency service: it holds what the test sets, and records movements and header updates.</summary>
sealed class Purse : ICurrencyService, IKinetraHeaderWidget
{
    public List<string> Heard { get; } = [];

    public double MoneyAmount { get; set; }

    public int GemsAmount { get; set; }

    public int IdeaPointsAmount { get; set; }

    public void Initialize() { }

    public void Dispose() { }

    public void AddMoney(double amount, string itemType, eCurrencyConcept concept)
    {
        // The trailing space goes when there is no item type: 5 with an empty type is noted as
        // "money 5".
        MoneyAmount += amount;
        Heard.Add($"money {amount} {itemType}".TrimEnd());
    }

    public void SpendMoney(double amount, string itemType, eCurrencyConcept concept)
    {
        // Nothing is checked here, so the amount can drop below zero; callers ask
        // CanAffordMoneyPrice first if they care.
        MoneyAmount -= amount;
        Heard.Add($"money -{amount} {itemType}".TrimEnd());
    }

    /// <summary>
    /// Idea points are only noted; IdeaPointsAmount stays as the test set it.
    /// </summary>
    public void AddIdeaPoints(double amount, string itemType, eCurrencyConcept concept) =>
        Heard.Add($"ideas {amount} {itemType}".TrimEnd());

    public void SpendIdeaPoints(double amount, string itemType, eCurrencyConcept concept) =>
        Heard.Add($"ideas -{amount} {itemType}".TrimEnd());

    /// <summary>
    /// Succeeds at once, within the call, whatever GemsAmount is. It neither lowers the amount nor
    /// leaves a note.
    /// </summary>
    public void SpendGems(int amount, Action? onSuccess = null, Action? onError = null, Func<bool>? isStillWanted = null) =>
        onSuccess?.Invoke();

    public bool CanAffordMoneyPrice(double price) => MoneyAmount >= price;

    public bool CanAffordGemsPrice(int price) => GemsAmount >= price;

    public bool CanAffordIdeaPoints(double price) => IdeaPointsAmount >= price;

    public void LoadPersistentData(Dictionary<string, CurrencySaveModel> persistentData) { }

    public Dictionary<string, CurrencySaveModel> GeneratePersistentData() => [];

    public bool IsInSight => true;

    void IKinetraHeaderWidget.Refresh() { }

    void IKinetraHeaderWidget.RefreshEconomyBalance() => Heard.Add("balance shown");

    void IKinetraHeaderWidget.RefreshGems() => Heard.Add("gems shown");
}
