using Orvanta.Core.InApp;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Kinetra.Modules.Shop;

public static class PurchasesUtils
{
    /// <summary>The amount in the product's first slot of gems; 0 without one.</summary>
    public static int GetGemsReward(InAppStaticModel staticModel) =>
        staticModel.GetResources().FirstOrDefault(slot => slot.Resource == CurrencyService.GEMS_CURRENCY).Amount;
}
