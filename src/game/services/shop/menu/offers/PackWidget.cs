/*
 * Sells a pack through the store and has its boxes opened afterwards, if it holds any. The click
 * on the buy button checks that the contacts have room, and only then does the base class pass the
 * purchase on to the listener. After success the same drafts go to the opening menu.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Saves;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The shop's banner for a pack. Its boxes are opened right after the purchase, so the contacts must have room for them.</summary>
public sealed class PackWidget(SKColor color) : ShopBaseWidget
{
    /// <summary>
    /// Empty both for a product that the design doesn't know and for one without drafts, so callers
    /// only have to check the length.
    /// </summary>
    string[] Drafts => InApp?.drafts ?? [];

    [Inject]
    IContactListService Contacts { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    GachaOpeningMenuController Opening { get; set; } = null!;

    [Inject]
    UIContactListAdapter ContactListAdapter { get; set; } = null!;

    [Inject]
    ErrorPopupController ErrorPopup { get; set; } = null!;

    public UIObject Build() => new Banner(color)
    {
        this,
        new Column(8)
        {
            Text.Title($"UI_{inAppStaticId}_NAME", Palette.White),
            Text.Strong($"UI_{inAppStaticId}_DESC", Palette.White).Wrapping(),
            new Spacer(),
            new Row(28)
            {
                new ActionButton("Buy_" + inAppStaticId, kind: ButtonKind.Collect).As(out buyButton).As(out priceLabel).Wide(280),
                (gemsFigure = new Row(10) { new Icon("icon_gems", 60), Text.Number("", Palette.White) }),
            },
        }.Share(),
        new Icon(PictureOf(inAppStaticId), Banner.PictureSize),
    };

    public override void OnPurchaseSuccess()
    {
        if (Drafts.Length > 0)
            Opening.ShowGachaOpening(Drafts, GuaranteedStatsSettings.Default, SaveService.Save);
    }

    protected override void OnBuyButtonClicked()
    {
        // The boxes have to fit all together: a pack of three asks for three places, and without
        // them the popup appears and no purchase starts. A pack without drafts skips the check.
        if (Drafts.Length > 0 && !Contacts.CanDirectlyAddToContacts(Drafts.Length))
            ErrorPopup.Show(ContactListAdapter.GetFullLabel());
        else
            base.OnBuyButtonClicked();
    }
}
