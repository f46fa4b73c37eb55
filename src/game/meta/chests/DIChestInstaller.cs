/*
 * Registers the chest system and the chest model, the type that ChestFactory returns.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DIChestInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ChestSystem>();
        builder.BindNew<ChestModel>();
    }
}
