using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>In which order the menus are set up and taken down, wherever they are bound.</summary>
static class MenusOrder
{
    static readonly string[] menus =
    [
        "ZoneMenu", "CreateAFilmMenu", "ReleaseFilmMenu", "BuildMenu", "AnalysisMenu", "PresetSelectionPopup", "CreateAFilmStaffPopup",
        "ReleasePopup", "StatsInfoPopup", "SimpleMessagePopup", "LoadingPopup", "ErrorPopup", "BinaryChoicePopup", "ContactListMenu",
        "MarketingPopup", "VideoBoosterPopup", "SettingsPopup", "WelcomeMenu", "QuestsPopup", "ShopMenu", "GachaOpeningMenu",
        "InvestigationsMenu", "InvestigationPopup", "ImprovementTierMenu", "RemoveContactPopup", "SelectContactPopup", "BalanceMenu",
        "FinishFilmPopup", "NewVersionPopup", "AnalysisReportPopup", "RatePopup", "VideoProfitsPopup", "ComingAttractionsMenu",
        "HelpMenu",
    ];

    public static IMenuController[] Sort(IEnumerable<IMenuController> controllers) =>
        [.. controllers.OrderBy(controller => Array.IndexOf(menus, controller.GetType().Name.Replace("Controller", "")))];
}
