using Autofac;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the shop, the store's payment screen and the opening of boxes.</summary>
public sealed class ShopMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindMenu<ShopMenu, ShopMenuController>(screen);
        builder.BindMenu<CheckoutPopup, CheckoutPopupController>(screen);
        builder.BindMenu<GachaOpeningMenu, GachaOpeningMenuController>(screen);
    }
}
