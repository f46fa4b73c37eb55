/*
 * Pairs each button of the main menu with the menu or popup it opens. Build in the layout part
 * fills the button fields, and the container supplies the controllers. The base class takes the
 * pairs from Buttons.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <content>Where the buttons lead.</content>
partial class KinetraMainMenu
{
    ButtonBase balanceButton = null!;
    ButtonBase settingsButton = null!;
    ButtonBase questsButton = null!;
    ButtonBase shopButton = null!;
    ButtonBase contactsButton = null!;
    ButtonBase createButton = null!;

    [Inject]
    SettingsPopupController SettingsPopup { get; set; } = null!;

    [Inject]
    IAnalysisMenuController AnalysisMenu { get; set; } = null!;

    [Inject]
    IBalanceMenuController BalanceMenu { get; set; } = null!;

    [Inject]
    IInvestigationsMenuController InvestigationsMenu { get; set; } = null!;

    [Inject]
    IQuestsPopupController QuestsPopup { get; set; } = null!;

    [Inject]
    IShopMenuController ShopMenu { get; set; } = null!;

    [Inject]
    IContactListMenuController ContactListMenu { get; set; } = null!;

    [Inject]
    ICreateAFilmMenuController CreateAFilmMenu { get; set; } = null!;

    /// <summary>
    /// The list is made anew on each read and takes the buttons as they are at that moment, so it
    /// must not be read before Build: research and production would still be null. The controllers
    /// are looked up later, at the click, because the lambdas read the properties when they run.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
    [
        (research.Button, () => InvestigationsMenu.ShowMenu()),
        (production.Button, () => AnalysisMenu.ShowMenu()),
        (balanceButton, () => BalanceMenu.ShowMenu()),
        (settingsButton, () => SettingsPopup.Show()),
        (questsButton, () => QuestsPopup.Show()),
        (shopButton, () => ShopMenu.Show()),
        (contactsButton, () => ContactListMenu.ShowMenu()),
        (createButton, () => CreateAFilmMenu.Show(null)),
    ];
}
