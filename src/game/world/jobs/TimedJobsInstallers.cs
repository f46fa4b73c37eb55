using Autofac;
using Orvanta.Core;

namespace Orvanta.TimedJobs;

/// <summary>The jobs themselves; of what classes they are made comes from another installer.</summary>
public sealed class TimedJobsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<ITimedJobsSystem, TimedJobsSystem>();
}

public sealed class TimedJobsGameDefaultInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ITimedJobModelFactory, TimedJobModelDefaultFactory>();
        builder.BindSingle<ITimedJobControllerFactory, TimedJobControllerDefaultFactory>();
    }
}
