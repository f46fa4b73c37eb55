using Autofac;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the screens on which the player learns from released films.</summary>
public sealed class AnalysisMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<AnalysisMenu, AnalysisMenuController>(screen);
        builder.BindMenu<AnalysisReportPopup, AnalysisReportPopupController>(screen);
    }
}
