using Autofac;
using Autofac.Core;

namespace Orvanta.Core;

/// <summary>The general frameworks that the game carries beside the studio. They live in the root scope, as their data do.</summary>
public sealed class MetaGameInstaller : Module
{
    static IModule[] Frameworks =>
    [
        new DIItemInstaller(),
        new DIInventoryServiceInstaller(),
        new DICharacterInstaller(),
    ];

    protected override void Load(ContainerBuilder builder)
    {
        foreach (var framework in Frameworks)
            builder.RegisterModule(framework);
    }
}
