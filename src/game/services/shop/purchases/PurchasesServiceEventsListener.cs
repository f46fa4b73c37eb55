using System.Numerics;
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.ResourcesEffects;

namespace Orvanta.Kinetra.Modules.Shop;

/// <summary>Hears of purchases that the server has credited.</summary>
public interface IPurchasesServiceEventsListener
{
    void OnInAppPurchased(KinetraInAppStaticModel? inAppStaticModel);
}

/// <summary>Lets bought gems fly to the header, and hires bought managers.</summary>
public sealed class PurchasesServiceEventsListener(IManagerService managers, IResourcesEffectsService effects)
    : IPurchasesServiceEventsListener
{
    public void OnInAppPurchased(KinetraInAppStaticModel? inAppStaticModel)
    {
        if (inAppStaticModel is null)
            return;

        if (PurchasesUtils.GetGemsReward(inAppStaticModel) != 0)
            effects.RefreshGemsAnimated(Vector2.Zero);
        foreach (var manager in inAppStaticModel.managers.Where(id => !string.IsNullOrEmpty(id)))
            managers.HireManager(manager);
    }
}
