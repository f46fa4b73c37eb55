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
