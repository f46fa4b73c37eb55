using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Game.Tests;

/// <summary>A purse that holds what the test puts into it.</summary>
sealed class Purse : ICurrencyService
{
    public double MoneyAmount { get; set; }

    public int GemsAmount { get; set; }

    public int IdeaPointsAmount { get; set; }

    public bool CanAffordMoneyPrice(double price) => price <= MoneyAmount;

    public bool CanAffordGemsPrice(int price) => price <= GemsAmount;

    public bool CanAffordIdeaPoints(double price) => price <= IdeaPointsAmount;
}
