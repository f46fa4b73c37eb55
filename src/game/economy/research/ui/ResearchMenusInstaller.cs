using Autofac;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the list of researches, and the popup of a single one.</summary>
public sealed class ResearchMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<InvestigationsMenu, InvestigationsMenuController>(screen);
        builder.BindMenu<InvestigationPopup, InvestigationPopupController>(screen);
    }
}
