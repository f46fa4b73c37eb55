/*
 * Sorts the menu controllers by a fixed list of types, so that the listed ones are set up in the
 * same order however the container hands them over. KinetraUISystem sorts them when it initializes
 * and walks the result from first to last, both to initialize and to dispose.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>In which order the menus are set up and taken down, wherever they are bound.</summary>
static class MenusOrder
{
    /// <summary>
    /// A controller's index here is its rank: ZoneMenuController has 0, VideoProfitsPopupController
    /// 31. The lookup compares exact types, so a subclass of a listed controller counts as unlisted
    /// and gets 32, the length of the list.
    /// </summary>
    static readonly Type[] order =
    [
        typeof(ZoneMenuController), typeof(CreateAFilmMenuController), typeof(ReleaseFilmMenuController), typeof(BuildMenuController),
        typeof(AnalysisMenuController), typeof(PresetSelectionPopupController), typeof(CreateAFilmStaffPopupController),
        typeof(ReleasePopupController), typeof(StatsInfoPopupController), typeof(SimpleMessagePopupController),
        typeof(LoadingPopupController), typeof(ErrorPopupController), typeof(BinaryChoicePopupController),
        typeof(ContactListMenuController), typeof(MarketingPopupController), typeof(VideoBoosterPopupController),
        typeof(SettingsPopupController), typeof(WelcomeMenuController), typeof(QuestsPopupController), typeof(ShopMenuController),
        typeof(GachaOpeningMenuController), typeof(InvestigationsMenuController), typeof(InvestigationPopupController),
        typeof(ImprovementTierMenuController), typeof(RemoveContactPopupController), typeof(SelectContactPopupController),
        typeof(BalanceMenuController), typeof(FinishFilmPopupController), typeof(NewVersionPopupController),
        typeof(AnalysisReportPopupController), typeof(RatePopupController), typeof(VideoProfitsPopupController),
    ];

    /// <summary>Menus that the list doesn't name come after these, in the order of their bindings.</summary>
    public static IMenuController[] Sort(IEnumerable<IMenuController> controllers) =>
        [.. controllers.OrderBy(controller => Array.IndexOf(order, controller.GetType()) is >= 0 and var place ? place : order.Length)];
}
