/*
 * Registers the jobs module together with a single pool of gauges, to whose constructor the
 * template is handed by its type.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.TimedJobs;

/// <summary>The studio's jobs, with the gauges that show them.</summary>
public sealed class KinetraTimedJobsInstaller(Template viewTemplate) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule<TimedJobsModuleInstaller>();
        builder.BindSingle<ITimedJobViewsPool, KinetraTimedJobViewsPool>().WithParameter(TypedParameter.From(viewTemplate));
    }
}
