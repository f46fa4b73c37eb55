/*
 * Supplies campaign and marketing installers that register nothing, and a bonus listener that
 * ignores what it is told.
 */
#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Campaigns
{
    public sealed class CampaignsModuleInstaller : Module;

    public sealed class CampaignsGameInstaller : Module;
}

namespace Orvanta.Kinetra.UI
{
    public sealed class MarketingMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}

namespace Orvanta.Kinetra.Modules.Bonus
{
    /// <summary>
    /// The empty body means that an applied bonus has no effect through this listener.
    /// </summary>
    public sealed class KinetraBonusEventsListener : IBonusEventsListener { public void OnBonusApplied(BonusController bonus) { } }
}
