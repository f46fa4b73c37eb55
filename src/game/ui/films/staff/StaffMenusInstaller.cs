using Autofac;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the menus in which directors and actors are scouted, cast and let go.</summary>
public sealed class StaffMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<CreateAFilmStaffPopup, CreateAFilmStaffPopupController>(screen);
        builder.BindMenu<SelectContactPopup, SelectContactPopupController>(screen);
        builder.BindMenu<StatsInfoPopup, StatsInfoPopupController>(screen);
        builder.BindMenu<ContactListMenu, ContactListMenuController>(screen);
        builder.BindMenu<RemoveContactPopup, RemoveContactPopupController>(screen);
    }
}
