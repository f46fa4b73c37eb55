/*
 * Offers installers for purchases, shop and gacha opening that can be loaded but bind nothing, so
 * a service that is resolved there needs a registration from elsewhere.
 */
#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Shop
{
    public sealed class PurchasesGameInstaller : Module;

    public sealed class ShopModuleInstaller : Module;

    public sealed class ShopGameInstaller : Module;
}

namespace Orvanta.Kinetra.Modules.GachaOpening
{
    public sealed class GachaOpeningModuleInstaller : Module;
}

namespace Orvanta.Kinetra.UI
{
    /// <summary>
    /// Passes no types to the base, so only the screen is kept.
    /// </summary>
    public sealed class ShopMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}
