/*
 * Registers in the Autofac container the parts of one KinetraInterface and the services that go
 * with them. The screen must already be built, since its parts are read while Load runs: the
 * header's BuildersWidget, for one, is null until the header's Build has made it. BindMenus then
 * creates the popups and binds each with its controller.
 */
using Autofac;
using Autofac.Builder;
using Orvanta.Core;
using Orvanta.Kinetra.Modules;

namespace Orvanta.Kinetra.UI;

/// <summary>Binds the interface of the game scene, with all its menus.</summary>
public sealed class KinetraUIInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        Bind(builder, screen.System).As<UISystem>();
        Bind(builder, screen.System.MainMenu);
        Bind(builder, screen.System.Header);
        Bind(builder, screen.System.Header.BuildersWidget);
        builder.BindSingle<KinetraUIEventListener>();
        builder.BindSingle<PseudoPriceConversionService>();
        builder.BindSingle<UnsavedStudioWarning>();
        builder.BindSingle<StudioJingles>();
        BindMenus(builder);
    }

    void BindMenus(ContainerBuilder builder)
    {
        // Each call creates its menu and places it on the screen at once, so these lines also fix
        // the order of placing. The order of set-up comes from MenusOrder.
        builder.BindMenu<SimpleMessagePopup, SimpleMessagePopupController>(screen);
        builder.BindMenu<LoadingPopup, LoadingPopupController>(screen);
        builder.BindMenu<ErrorPopup, ErrorPopupController>(screen);
        builder.BindMenu<BinaryChoicePopup, BinaryChoicePopupController>(screen);
        builder.BindMenu<SettingsPopup, SettingsPopupController>(screen);
        builder.BindMenu<NewVersionReworkPopup, NewVersionPopupController>(screen);
        builder.BindMenu<RatePopup, RatePopupController>(screen);
    }

    /// <summary>The scene looks after its own objects.</summary>
    static IRegistrationBuilder<T, SimpleActivatorData, SingleRegistrationStyle> Bind<T>(ContainerBuilder builder, T part)
        where T : class =>
        builder.BindInstance(part).ExternallyOwned();
}
