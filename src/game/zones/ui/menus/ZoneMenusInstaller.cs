using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the menus of the studio's buildings, and of what they have earned while the player was away.</summary>
public sealed class ZoneMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<ZoneMenu, ZoneMenuController>(screen);
        builder.BindMenu<BuildMenu, BuildMenuController>(screen);
        builder.BindMenu<WelcomeMenu, WelcomeMenuController>(screen);
        builder.BindMenu<ImprovementTierMenu, ImprovementTierMenuController>(screen);
        builder.BindSingle<ZoneFocusService>();
        builder.BindSingle<TierPrizesService>();
        builder.BindSingle<BuildingPictures>();
    }
}
