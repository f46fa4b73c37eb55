/*
 * Sells a box for gems and has it opened as soon as it is paid for. Initialization names the
 * buttons and fills in the chances, and Refresh writes the texts and the note about missing gems.
 * A click on the buy button first checks for room in the contacts and then goes through the base
 * class to the listener. Success comes back to OnPurchaseSuccess, which hands the drafts to the
 * opening menu.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Saves;

namespace Orvanta.Kinetra.UI;

/// <summary>The tiers of boxes; better ones hold bigger stars.</summary>
public enum eGachaRarity { BASIC, ADVANCED, MYTHIC }

/// <summary>The card for a box with one director or actor in it. Its info button shows the chance of each rarity.</summary>
public partial class GachaWidget(eGachaRarity rarity, eKinetraPeopleType peopleType) : ShopInGameBaseWidget
{
    public static readonly IReadOnlyList<eKinetraPeopleType> Trades = [eKinetraPeopleType.ACTOR, eKinetraPeopleType.DIRECTOR];

    protected Image rarityIcon = null!;

    /// <summary>There is none for beginners, who are in no box.</summary>
    readonly GachaInfoWidget[] infoWidgets =
        [.. Enum.GetValues<eRarityStat>().Where(each => each > eRarityStat.BEGINNER).Select(each => new GachaInfoWidget(each))];

    Image tradeIcon = null!;
    Label nameLabel = null!;
    Label tradeLabel = null!;
    Label shortageLabel = null!;
    ButtonBase infoButton = null!;
    ButtonBase infoPanel = null!;

    protected eGachaRarity Rarity => rarity;

    /// <summary>
    /// Starts with the constructor's value, but derived cards can change it. Code here has to read
    /// this property and not the parameter, or it would show the old trade.
    /// </summary>
    protected eKinetraPeopleType PeopleType { get; set; } = peopleType;

    /// <summary>
    /// The panel is itself a button, so a click on it closes it.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [.. base.Buttons, (infoButton, ToggleInfoPanel), (infoPanel, HideInfoPanel)];

    [Inject]
    protected IAssetProvider Assets { get; private set; } = null!;

    [Inject]
    protected IKinetraSaveService SaveService { get; private set; } = null!;

    [Inject]
    protected GachaOpeningMenuController Opening { get; private set; } = null!;

    [Inject]
    protected IContactListService Contacts { get; private set; } = null!;

    [Inject]
    UIContactListAdapter ContactListAdapter { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    /// <summary>
    /// The opening animation builds on the same name, adding "_body" and "_lid" for the two parts
    /// of the box.
    /// </summary>
    public static string PictureOf(eGachaRarity rarity) => SpriteNames.Of("pack_", rarity);

    public void HideInfoPanel() => infoPanel.Object.IsActive = false;

    public override void Refresh()
    {
        base.Refresh();
        nameLabel.Text = DraftTitleWidget.NameOf(rarity, Engine.Texts);
        tradeLabel.Text = Engine.Texts.Get($"UI_GACHA_HOLDS_{PeopleType}");
        // The empty text clears an earlier note once there are enough gems.
        shortageLabel.Text = buyButton.HasEnoughCurrency(InGame.amount) ? "" : Engine.Texts.Get("UI_SHOP_NOT_ENOUGH_GEMS");
    }

    /// <summary>
    /// Save is handed over as a callback and isn't called here.
    /// </summary>
    public override void OnPurchaseSuccess() => Opening.ShowGachaOpening(InGame.drafts, GuaranteedStatsSettings.Default, SaveService.Save);

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        buyButton.Object.Name = "Buy_" + inGameStaticId;
        infoButton.Object.Name = "Info_" + inGameStaticId;
        tradeIcon.Sprite = Assets.FindSprite("icon_widget_", PeopleType);
        // The chances come from the first draft alone, so the product needs at least one.
        ShowChances(Design.drafts[InGame.drafts[0]].raritiesDistribution);
    }

    protected override void OnBuyClicked()
    {
        // Checked before the payment, because the box is opened right after it and its one person
        // needs a place.
        if (Contacts.CanDirectlyAddToContacts(1))
            base.OnBuyClicked();
        else
            ErrorPopup.Show(ContactListAdapter.GetFullLabel());
    }

    /// <summary>The first two chances share the first line, and the later one decides it.</summary>
    void ShowChances(float[] distribution)
    {
        foreach (var (index, percentage) in distribution.Index())
        {
            var line = infoWidgets[Math.Max(index - 1, 0)];
            line.SetData(percentage);
            line.Object.IsActive = percentage > 0;
        }
    }

    /// <summary>The second half of a double click must not undo the first.</summary>
    void ToggleInfoPanel()
    {
        if (!Engine.Input.IsDoubleClick)
            infoPanel.Object.IsActive = !infoPanel.Object.IsActiveInHierarchy;
    }
}
