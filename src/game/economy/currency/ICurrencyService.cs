namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>The studio's purse: everything that the game reads and moves of its three currencies.</summary>
public interface ICurrencyService
{
    double MoneyAmount { get; }

    int GemsAmount { get; }

    int IdeaPointsAmount { get; }

    bool CanAffordMoneyPrice(double price);

    bool CanAffordGemsPrice(int price);

    bool CanAffordIdeaPoints(double price);
}
