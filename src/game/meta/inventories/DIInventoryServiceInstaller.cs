/*
 * Lets callers build an inventory from template and data alone, while Autofac supplies its other
 * dependencies.
 */
using Autofac;

namespace Orvanta.Core;

/// <summary>Binds <see cref="Inventory.Factory"/>.</summary>
public sealed class DIInventoryServiceInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindNew<Inventory>();
}
