using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>Binds the services of both pointers; the scene brings the pointers themselves.</summary>
public sealed class PointerServiceModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IScreenPointerService, ScreenPointerService>();
        builder.BindSingle<IWorldPointerService, WorldPointerService>();
    }
}
