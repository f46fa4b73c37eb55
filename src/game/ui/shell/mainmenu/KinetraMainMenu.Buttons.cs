using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <content>Where the buttons lead. The menu of a department that the studio doesn't have yet is missing.</content>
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

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        from way in Ways where way.Menu is not null select (way.Button, way.Open);

    (ButtonBase Button, object? Menu, Action Open)[] Ways =>
    [
        (research.Button, InvestigationsMenu, () => InvestigationsMenu.ShowMenu()),
        (production.Button, AnalysisMenu, () => AnalysisMenu.ShowMenu()),
        (balanceButton, BalanceMenu, () => BalanceMenu.ShowMenu()),
        (settingsButton, SettingsPopup, () => SettingsPopup.Show()),
        (questsButton, QuestsPopup, () => QuestsPopup.Show()),
        (shopButton, ShopMenu, () => ShopMenu.Show()),
        (contactsButton, ContactListMenu, () => ContactListMenu.ShowMenu()),
        (createButton, CreateAFilmMenu, () => CreateAFilmMenu.Show(null)),
    ];
}
