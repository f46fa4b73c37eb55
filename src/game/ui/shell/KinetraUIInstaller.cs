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
        builder.BindSingle<NoGuidance>().PreserveExistingDefaults();
        BindMenus(builder);
    }

    /// <summary>Menus are set up, ticked and taken down in this order.</summary>
    /// <remarks>
    /// Those that the studio gets with its departments go to their places in the whole order: ZoneMenu, CreateAFilmMenu, ReleaseFilmMenu,
    /// BuildMenu, AnalysisMenu, PresetSelectionPopup, CreateAFilmStaffPopup, ReleasePopup, StatsInfoPopup, the four popups below,
    /// ContactListMenu, MarketingPopup, VideoBoosterPopup, SettingsPopup, WelcomeMenu, QuestsPopup, ShopMenu, GachaOpeningMenu,
    /// InvestigationsMenu, InvestigationPopup, ImprovementTierMenu, RemoveContactPopup, SelectContactPopup, BalanceMenu, FinishFilmPopup,
    /// NewVersionReworkPopup, AnalysisReportPopup, RatePopup, VideoProfitsPopup.
    /// </remarks>
    void BindMenus(ContainerBuilder builder)
    {
        Bind<SimpleMessagePopup, SimpleMessagePopupController>(builder);
        Bind<LoadingPopup, LoadingPopupController>(builder);
        Bind<ErrorPopup, ErrorPopupController>(builder);
        Bind<BinaryChoicePopup, BinaryChoicePopupController>(builder);
        Bind<SettingsPopup, SettingsPopupController>(builder);
        Bind<NewVersionReworkPopup, NewVersionPopupController>(builder);
        Bind<RatePopup, RatePopupController>(builder);
    }

    void Bind<TMenu, TController>(ContainerBuilder builder)
        where TMenu : KinetraMenu, new() where TController : MenuController<TMenu>
    {
        var menu = new TMenu();
        screen.Place(menu);
        Bind(builder, menu);
        builder.BindSingle<TController>();
    }

    /// <summary>The scene looks after its own objects.</summary>
    static IRegistrationBuilder<T, SimpleActivatorData, SingleRegistrationStyle> Bind<T>(ContainerBuilder builder, T part)
        where T : class =>
        builder.BindInstance(part).ExternallyOwned();
}
