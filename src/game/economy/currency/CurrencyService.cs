/*
 * Puts money, idea points and gems behind one service. Money and idea points each have a local
 * controller that holds the balance and reports movements, while gem calls are passed to the
 * premium controller. Initialize must run before money or idea points are read, moved, loaded or
 * saved, because it creates both controllers. Saving gathers the two local currencies into a
 * dictionary keyed by currency name, and loading reads the same keys back; gems are not part of
 * it.
 */
using Orvanta.Currency;

namespace Orvanta.Kinetra.Modules.Currency;

public sealed class CurrencyService(
    ICurrencyLimitService limits,
    IPremiumCurrencyController gems,
    Func<string, CurrencyController<CurrencySaveModel>> createMoney,
    Func<string, CurrencyController<IdeaPointsSaveModel>> createIdeaPoints) : ICurrencyService
{
    /// <summary>
    /// This name and the next also serve as keys of the saved dictionary, so a changed text would
    /// no longer find records stored under the old one.
    /// </summary>
    public const string MONEY_CURRENCY = "Money";
    public const string IDEAPOINTS_CURRENCY = "IdeaPoints";
    public const string GEMS_CURRENCY = "gems";

    CurrencyController<CurrencySaveModel> money = null!;
    CurrencyController<IdeaPointsSaveModel> ideaPoints = null!;

    public double MoneyAmount => money.GetAmount();

    public int GemsAmount => gems.GetPremiumAmount();

    /// <summary>
    /// The cast cuts off the fraction, so 7.9 points show as 7, while CanAffordIdeaPoints compares
    /// against the full 7.9.
    /// </summary>
    public int IdeaPointsAmount => (int)ideaPoints.GetAmount();

    public void Initialize() => (money, ideaPoints) = (createMoney(MONEY_CURRENCY), createIdeaPoints(IDEAPOINTS_CURRENCY));

    public void Dispose() { }

    public void AddMoney(double amount, string itemType, eCurrencyConcept concept) =>
        money.AddAmount(amount, itemType, MONEY_CURRENCY, concept.ToTag());

    /// <summary>
    /// The controller's false for too small a balance is dropped here, so callers need
    /// CanAffordMoneyPrice beforehand.
    /// </summary>
    public void SpendMoney(double amount, string itemType, eCurrencyConcept concept) =>
        money.SpendAmount(amount, itemType, MONEY_CURRENCY, concept.ToTag());

    public bool CanAffordMoneyPrice(double price) => money.CanAffordCurrencyPrice(price);

    public void SpendGems(int amount, Action? onSuccess = null, Action? onError = null, Func<bool>? isStillWanted = null) =>
        gems.SpendPremiumCurrency(amount, onSuccess, onError, isStillWanted);

    public bool CanAffordGemsPrice(int price) => gems.CanAffordPremiumPrice(price);

    public void AddIdeaPoints(double amount, string itemType, eCurrencyConcept concept)
    {
        // With 90 points, a limit of 100 and 25 coming in, the overflow is 15 and only 10 are
        // added. Below the limit Math.Max keeps the overflow at 0, so the full amount goes in.
        var overflow = Math.Max(0, ideaPoints.GetAmount() + amount - limits.GetCurrencyLimit(ideaPoints.CurrencyType));
        ideaPoints.AddAmount(amount - overflow, itemType, IDEAPOINTS_CURRENCY, concept.ToTag());
    }

    public void SpendIdeaPoints(double amount, string itemType, eCurrencyConcept concept) =>
        ideaPoints.SpendAmount(amount, itemType, IDEAPOINTS_CURRENCY, concept.ToTag());

    public bool CanAffordIdeaPoints(double price) => ideaPoints.CanAffordCurrencyPrice(price);

    public void LoadPersistentData(Dictionary<string, CurrencySaveModel> persistentData)
    {
        // A currency without a record keeps the balance its controller already has.
        if (persistentData.TryGetValue(MONEY_CURRENCY, out var savedMoney))
            money.LoadPersistentData(savedMoney);
        // A record that was read back as the plain base type is copied into an
        // IdeaPointsSaveModel, the type this controller's converter takes.
        if (persistentData.TryGetValue(IDEAPOINTS_CURRENCY, out var savedIdeaPoints))
            ideaPoints.LoadPersistentData(savedIdeaPoints as IdeaPointsSaveModel ?? new IdeaPointsSaveModel(savedIdeaPoints));
    }

    public Dictionary<string, CurrencySaveModel> GeneratePersistentData() => new()
    {
        [MONEY_CURRENCY] = money.GeneratePersistentData(),
        [IDEAPOINTS_CURRENCY] = ideaPoints.GeneratePersistentData(),
    };
}
