/*
 * Shows a product and passes the player's decision to the listener, without deciding anything
 * itself. CheckoutPopupController calls SetData before it shows the menu, and as the listener it
 * answers the store once the popup has hidden.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;

namespace Orvanta.Kinetra.UI;

/// <summary>The payment screen of the <see cref="LocalStore"/>. It says that no money is charged.</summary>
public sealed partial class CheckoutPopup : KinetraMenu
{
    Image picture = null!;
    Label titleLabel = null!;
    Label descriptionLabel = null!;
    Label listPriceLabel = null!;
    ButtonBase cancelButton = null!;
    ButtonBase confirmButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(cancelButton, Listener.OnCancelButtonClicked), (confirmButton, Listener.OnConfirmButtonClicked)];

    [Inject]
    ICheckoutPopupEventsListener Listener { get; set; } = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public void SetData(string inAppId, StoreProduct product)
    {
        picture.Sprite = Assets.ProvideResourceByName<Sprite>(ShopBaseWidget.PictureOf(inAppId));
        (titleLabel.Text, descriptionLabel.Text, listPriceLabel.Text) = (product.Title, product.Description, product.PriceText);
    }

    /// <summary>
    /// Leaving by the back button counts as a cancellation, so the store still gets its answer and
    /// the purchase doesn't stay in process.
    /// </summary>
    public override void OnAndroidBackButtonClicked() => Listener.OnCancelButtonClicked();
}

/// <summary>Carries out what the player decides in the <see cref="CheckoutPopup"/>.</summary>
public interface ICheckoutPopupEventsListener
{
    void OnCancelButtonClicked();

    void OnConfirmButtonClicked();
}
