using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>Binds the studio's researches, and the laboratory that works on them.</summary>
public sealed class InvestigationsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<InvestigationSystem>();
        builder.BindSingle<IInvestigationsService, InvestigationsService>();
        builder.BindNew<KinetraInvestigationController>().As<InvestigationController>();
    }
}

/// <summary>Binds what research needs of the rest of the studio.</summary>
public sealed class InvestigationsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IInvestigationBuildSpeedService, InvestigationBuildSpeedService>();
        builder.BindSingle<IInvestigationStaticModelsService, InvestigationStaticModelsService>();
        builder.BindSingle<IInvestigationEventListener, InvestigationEventListener>();
        builder.BindSingle<UIInvestigationsAdapter>();
    }
}
