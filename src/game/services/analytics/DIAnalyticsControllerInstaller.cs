using Autofac;

namespace Orvanta.Core.Analytics;

/// <summary>Binds the provider that every feature reports to, and the services behind it.</summary>
public sealed class DIAnalyticsControllerInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(new AnalyticsProviders());
        builder.BindSingle<AnalyticsController>();
    }
}
