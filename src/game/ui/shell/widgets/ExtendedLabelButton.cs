/*
 * Puts an icon and a text beside a BuyButton and passes its clicks on to a single callback.
 * SetData hands currency and price to the inner button, and TickInternal then calls Refresh on it,
 * so that whether it can be pressed follows the player's balance.
 */
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>A price button that also says what the player gets.</summary>
public sealed class ExtendedLabelButton : ComposedWidget
{
    public required BuyButton buyButton { get; init; }

    public required Image extensionIcon { get; init; }

    public required Label extensionLabel { get; init; }

    public required Label buttonLabel { get; init; }

    public Action? onClickEvent { get; set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, OnClicked)];

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    /// <param name="isPremium">The price is in gems.</param>
    public void SetData(float price, string iconName, string label, bool isPremium)
    {
        // Neither of these two calls asks whether the player can pay; that waits for the next
        // Refresh.
        buyButton.SetCurrency(isPremium ? BuyButton.eCurrencyType.GEMS : BuyButton.eCurrencyType.MONEY);
        buyButton.SetValue(price);
        // An empty icon name or label leaves what was shown before, so a widget that is used again
        // keeps its former icon or text.
        if (!string.IsNullOrEmpty(iconName))
        {
            extensionIcon.Sprite = assetProvider.ProvideResourceByName<Sprite>(iconName);
            // A name that yields no sprite turns the icon off, and a later one that does turns it
            // on again.
            extensionIcon.IsEnabled = extensionIcon.Sprite is not null;
        }
        if (!string.IsNullOrEmpty(label))
            RefreshExtensionLabel(label);
    }

    public void SetButtonLabel(string label) => buttonLabel.Text = label;

    public void RefreshExtensionLabel(string label) => extensionLabel.Text = label;

    public void SetButtonActive(bool isActive) => buyButton.SetInteractable(isActive);

    /// <summary>What the player can pay changes all the time.</summary>
    protected override void TickInternal(float deltaTime) => buyButton.Refresh();

    void OnClicked() => onClickEvent?.Invoke();
}
