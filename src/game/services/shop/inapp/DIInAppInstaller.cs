/*
 * Binds both ways to pay: InAppSystem takes real money through the store and credits it through
 * PurchaseCrediting, while InGameSystem needs no store.
 */
using Autofac;

namespace Orvanta.Core.InApp;

/// <summary>Binds the ways to buy something.</summary>
public sealed class DIInAppInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<LocalStore>();
        builder.BindSingle<NativeInAppSystemStore>().As<NativeInAppSystem>();
        builder.BindSingle<PurchaseCrediting>();
        builder.BindSingle<InAppSystem>();
        builder.BindSingle<InGameSystem>();
    }
}
