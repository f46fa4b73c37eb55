using Orvanta.Currency;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>
/// The studio's purse. Money and idea points lie in it; gems belong to the player's account, and the server alone changes them.
/// </summary>
/// <remarks>Spending more than there is does nothing and says nothing, so ask first whether the price can be paid.</remarks>
public interface ICurrencyService
{
    double MoneyAmount { get; }

    int GemsAmount { get; }

    /// <summary>Whole points; what is begun doesn't show.</summary>
    int IdeaPointsAmount { get; }

    void Initialize();

    void Dispose();

    /// <param name="amount">What comes in.</param>
    /// <param name="itemType">What brought it, see <see cref="KinetraCurrencyConstants"/>.</param>
    /// <param name="concept">What it is for.</param>
    void AddMoney(double amount, string itemType, eCurrencyConcept concept);

    void SpendMoney(double amount, string itemType, eCurrencyConcept concept);

    bool CanAffordMoneyPrice(double price);

    /// <summary>Asks the server, which decides; one of the two hears the outcome in a later frame.</summary>
    /// <param name="isStillWanted">Asked when the gems are taken: if what they were for has come by itself meanwhile, they come back.</param>
    void SpendGems(int amount, Action? onSuccess = null, Action? onError = null, Func<bool>? isStillWanted = null);

    bool CanAffordGemsPrice(int price);

    /// <summary>The studio holds no more idea points than all its research could cost; what is beyond that is lost.</summary>
    void AddIdeaPoints(double amount, string itemType, eCurrencyConcept concept);

    void SpendIdeaPoints(double amount, string itemType, eCurrencyConcept concept);

    bool CanAffordIdeaPoints(double price);

    void LoadPersistentData(Dictionary<string, CurrencySaveModel> persistentData);

    Dictionary<string, CurrencySaveModel> GeneratePersistentData();
}
