/*
 * Offers boxes for the role being cast and carries out their purchases. SetData must come first:
 * it gives the packs their role, id and genre, makes this page their listener and initializes
 * them. A pack's purchase then arrives in OnPurchaseInGame, which passes it to the purchases
 * service and hands the outcome back to the pack. Refresh updates the advice and the packs
 * together.
 */
using Orvanta.Core.InApp;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Shop;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>A tab page of boxes for the role that is being cast. Its packs come to life with <see cref="SetData"/>.</summary>
public sealed class VipSubmenu : NavigationSubsection, IShopInGameBaseWidgetEventsListener
{
    /// <summary>
    /// The position decides which pack gets an id, so the order here has to follow the values of
    /// eGachaRarity.
    /// </summary>
    static readonly string[] actorsStaticID = ["GACHA_BASIC_ACTOR", "GACHA_ADVANCED_ACTOR", "GACHA_MYTHIC_ACTOR"];
    static readonly string[] directorsStaticID = ["GACHA_BASIC_DIRECTOR", "GACHA_ADVANCED_DIRECTOR", "GACHA_MYTHIC_DIRECTOR"];

    readonly VipPackWidget[] vipPackWidgets = [.. Enum.GetValues<eGachaRarity>().Select(rarity => new VipPackWidget(rarity))];

    Label adviceLabel = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    UIContactListAdapter ContactListAdapter { get; set; } = null!;

    [Inject]
    PurchasesService Purchases { get; set; } = null!;

    [Inject]
    IKinetraHeaderWidget Header { get; set; } = null!;

    [Inject]
    UnsavedStudioWarning Warning { get; set; } = null!;

    public UIObject Build() => new PageRoot(this, 24)
    {
        new Remark("ADA").As(out adviceLabel),
        new CardGrid(3, 3).Holding(vipPackWidgets.Select(pack => pack.Build())),
    };

    public void SetData(eKinetraPeopleType peopleType, eGenreStat currentFilmGenre)
    {
        // Zip pairs by position and stops at the shorter side: the first pack gets the first id,
        // and a pack beyond the third would get none. A role other than ACTOR takes the directors'
        // ids.
        foreach (var (pack, id) in vipPackWidgets.Zip(peopleType == eKinetraPeopleType.ACTOR ? actorsStaticID : directorsStaticID))
        {
            // Packs are constructed as ACTOR, so the role must be set before Initialize, or a
            // director's pack would load an actor's icon.
            pack.SetData(peopleType, id, currentFilmGenre);
            pack.SetListener(this);
            pack.Initialize();
        }
    }

    public override void Refresh()
    {
        var hasRoom = ContactList.CanDirectlyAddToContacts(1);
        // Without room for one more contact the advice gives way to the adapter's text about the
        // full list.
        adviceLabel.Text = hasRoom ? Engine.Texts.Get("UI_VIP_ADVICE") : ContactListAdapter.GetFullLabel();
        foreach (var pack in vipPackWidgets)
            pack.Refresh();
    }

    public void OnPurchaseInGame(PurchaseData purchaseData)
    {
        // The pack is kept for the callbacks below; it may be null, and then only the page itself
        // reacts.
        var pack = purchaseData.eventsListener;
        Purchases.PurchaseInGame(
            purchaseData,
            successResponse: () =>
            {
                Header.RefreshGems();
                pack?.OnPurchaseSuccess();
            },
            failResponse: () =>
            {
                ShowErrorPopup();
                pack?.OnPurchaseError();
            },
            cancelResponse: () =>
            {
                ShowErrorPopup();
                pack?.OnPurchaseCancel();
            });
    }

    public void ShowErrorPopup() => Warning.ShowPurchaseError();

    protected override void DisposeInternal()
    {
        foreach (var pack in vipPackWidgets)
            pack.Dispose();
    }
}
