using Orvanta.Core.InApp;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Managers;

namespace Orvanta.Kinetra.Modules.Shop;

/// <summary>A product with managers is sold until all of them are hired; any other is always on sale.</summary>
public sealed class ShopAvailabilityService(IManagerService managers, KinetraGameStaticModel design) : IShopAvailabilityService
{
    public bool IsInAppAvailable(string inAppId) =>
        design.GetInApp(inAppId) is not KinetraInAppStaticModel { managers: [_, ..] sold } || !sold.All(managers.HasManager);
}
