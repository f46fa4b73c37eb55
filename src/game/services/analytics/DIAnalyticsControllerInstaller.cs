using Autofac;

namespace Orvanta.Core.Analytics;

/// <summary>Binds the provider that every feature reports to, and the services behind it.</summary>
public sealed class DIAnalyticsControllerInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<AnalyticsJournal>();
        builder.BindSingle<LocalGameplayAnalytics>();
        builder.BindSingle<LocalAppAnalytics>();
        builder.BindSingle<LocalSocialAppEvents>();
        builder.BindSingle<LocalAttribution>();
        builder.BindSingle<AttributionCallbackObject>();

        // As their own types only: whoever asks for the interface gets the controller.
        builder.RegisterTypes(
            typeof(GameplayAnalyticsProvider),
            typeof(AppAnalyticsProvider),
            typeof(SocialAppEventsAnalyticsProvider),
            typeof(AttributionAnalyticsProvider),
            typeof(EditorAnalyticsProvider)).SingleInstance();
        builder.Register(services => new AnalyticsProviders(
            services.Resolve<GameplayAnalyticsProvider>(),
            services.Resolve<AppAnalyticsProvider>(),
            services.Resolve<SocialAppEventsAnalyticsProvider>(),
            services.Resolve<AttributionAnalyticsProvider>())).SingleInstance();
        builder.BindSingle<AnalyticsController>();
    }
}
