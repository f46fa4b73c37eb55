/*
 * Registers the film menu and the preset popup, each with its controller and both on the same
 * screen, and adds the UIStatsAdapter binding.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the menus in which a film is composed.</summary>
public sealed class CreateAFilmMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<CreateAFilmMenu, CreateAFilmMenuController>(screen);
        builder.BindMenu<PresetSelectionPopup, PresetSelectionPopupController>(screen);
        builder.BindSingle<UIStatsAdapter>();
    }
}
