/*
 * Registers ZoneUsageService in the container as the implementation of IZoneUsageService.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.ZoneUsage;

public sealed class ZoneUsageModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IZoneUsageService, ZoneUsageService>();
}
