/*
 * Registers the away services with the container: one module binds IAwayService, the other the
 * time service, both simulators and the welcome reward.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Away;

public sealed class AwayModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IAwayService, AwayService>();
}

public sealed class AwayGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<AwayTimeService>();
        builder.BindSingle<IAwaySimulatorService, AwaySimulatorService>();
        builder.BindSingle<FilmRecordingSimulator>();
        builder.BindSingle<WelcomeRewardService>();
    }
}
