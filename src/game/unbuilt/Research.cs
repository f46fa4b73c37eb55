#pragma warning disable IDE0161, IDE0005
using Autofac;
using Orvanta.Kinetra.Modules;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Investigations
{
    public sealed class InvestigationsModuleInstaller() : UnbuiltInstaller(typeof(IInvestigationSystem), typeof(IInvestigationsService), typeof(IInvestigationPersistentService));

    public sealed class InvestigationsGameInstaller : Module;

    public interface IInvestigationSystem : IUnbuilt;

    public sealed class InvestigationSystemSaveModel;

    public interface IInvestigationPersistentService : IUnbuiltPersistence<InvestigationSystemSaveModel>;
}

namespace Orvanta.Kinetra.Modules.Bonus
{
    public sealed class BonusInstaller : Module;

    public sealed class BonusModuleInstaller : Module;
}

namespace Orvanta.Kinetra.Modules.Campaigns
{
    public sealed class CampaignsModuleInstaller : Module;

    public sealed class CampaignsGameInstaller : Module;
}

namespace Orvanta.Kinetra.Modules.Managers
{
    public sealed class ManagersModuleInstaller() : UnbuiltInstaller(typeof(IManagerService), typeof(IKinetraManagerService), typeof(IKinetraManagerMultipliersService));

    public sealed class ManagersGameInstaller : Module;

    public sealed class ManagerServicePersistentModel;
}

namespace Orvanta.Kinetra.UI
{
    public sealed class ResearchMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }

    public sealed class MarketingMenusInstaller(KinetraInterface screen) : UnbuiltInstaller() { public KinetraInterface Screen => screen; }
}
