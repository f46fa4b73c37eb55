/*
 * Binds what the shop's screens buy through, in three modules. ShopService takes an
 * IShopAvailabilityService, which ShopModuleInstaller doesn't bind itself; ShopGameInstaller
 * supplies the game's rule for it. A container that resolves IShopService therefore needs both
 * bindings.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Core.InApp;

namespace Orvanta.Kinetra.Modules.Shop;

/// <summary>Binds the way through which all screens buy.</summary>
public sealed class PurchasesGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<PurchasesService>();
        builder.BindSingle<IPurchasesServiceEventsListener, PurchasesServiceEventsListener>();
        builder.BindSingle<PurchaseRecovery>();
        builder.BindSingle<TransactionRecovery>();
    }
}

public sealed class ShopModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IShopService, ShopService>();
}

public sealed class ShopGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IShopAvailabilityService, ShopAvailabilityService>();
}
