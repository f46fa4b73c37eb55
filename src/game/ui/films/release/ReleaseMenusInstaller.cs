using Autofac;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the screens that lead from a finished film to its premiere.</summary>
public sealed class ReleaseMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<ReleasePopup, ReleasePopupController>(screen);
        builder.BindMenu<ReleaseFilmMenu, ReleaseFilmMenuController>(screen);
    }
}
