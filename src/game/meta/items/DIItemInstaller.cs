using Autofac;

namespace Orvanta.Core;

/// <summary>Binds <see cref="Item.Factory"/> and the item system.</summary>
public sealed class DIItemInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindNew<Item>();
        builder.BindSingle<ItemSystem>();
    }
}
