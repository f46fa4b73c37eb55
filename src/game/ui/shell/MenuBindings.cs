using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

public static class MenuBindings
{
    /// <summary>Gives a menu its place on the screen, and binds it with its controller.</summary>
    public static void BindMenu<TMenu, TController>(this ContainerBuilder builder, KinetraInterface screen)
        where TMenu : KinetraMenu, new() where TController : MenuController<TMenu>
    {
        var menu = new TMenu();
        screen.Place(menu);
        builder.BindInstance(menu).ExternallyOwned();
        builder.BindSingle<TController>();
    }
}
