using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A button with a price: it can be pressed only by who can pay.</summary>
public class BuyButton : ButtonBase
{
    const string MONEY_ICON_NAME = "icon_money";
    const string MONEY_BACKGROUND_COLOR = "money_background";
    const string GEMS_ICON_NAME = "icon_gems";
    const string GEMS_BACKGROUND_COLOR = "gems_background";
    const string FREE_KEY = "UI_FREE";
    const string DISABLED_COLOR = "buy_button_disabled";
    const string UNAVAILABLE_COLOR_KEY = "money_unavailable";

    bool isWished = true;

    /// <summary>What a price button takes.</summary>
    public enum eCurrencyType { MONEY, GEMS }

    public required Image resourceImage { get; init; }

    public required Label valueLabel { get; init; }

    /// <summary>Whether a word stands before the price, as in "Hire free".</summary>
    public bool hasLabel { get; init; }

    public eCurrencyType currencyType { get; set; }

    /// <summary>Whether the background has the color of the currency.</summary>
    public bool overrideColors { get; init; }

    /// <summary>The price.</summary>
    public double Value { get; private set; }

    [Inject]
    protected ICurrencyService currencyService { get; private set; } = null!;

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    /// <summary>Changes the price alone; <see cref="Refresh"/> asks whether the player can pay it.</summary>
    public void SetValue(float value)
    {
        Value = value;
        resourceImage.Object.IsActive = value != 0;
        valueLabel.Text = value == 0 ? GetFreeLabel() : MoneyUtils.ToReadableMoney(value);
    }

    /// <summary>Says whether the button may be pressed at all.</summary>
    public void SetInteractable(bool interactable)
    {
        isWished = interactable;
        Refresh();
    }

    /// <summary>Asked in every frame, since the player earns and spends all the time.</summary>
    public void Refresh()
    {
        var canBePressed = isWished && HasEnoughCurrency(Value);
        if (Interactable != canBePressed)
            Interactable = canBePressed;
        valueLabel.Color = ColorOfPrice(canBePressed || CanAfford(Value));
    }

    public virtual bool HasEnoughCurrency(double price) => CanAfford(price);

    public void SetCurrency(eCurrencyType currency)
    {
        if (currencyType == currency)
            return;
        currencyType = currency;
        SetVisuals();
    }

    public void SetCurrency(Modules.Currency.eCurrencyType currency) =>
        SetCurrency(currency == Modules.Currency.eCurrencyType.GEMS ? eCurrencyType.GEMS : eCurrencyType.MONEY);

    public void SetVisuals()
    {
        var isGems = currencyType == eCurrencyType.GEMS;
        soundName = isGems ? Sounds.ClickPremium : Sounds.Click;
        resourceImage.Sprite = assetProvider.ProvideResourceByName<Sprite>(isGems ? GEMS_ICON_NAME : MONEY_ICON_NAME);
        var color = !Interactable ? DISABLED_COLOR : isGems ? GEMS_BACKGROUND_COLOR : MONEY_BACKGROUND_COLOR;
        SetColorBackground(colorLibrary.GetAssociatedColor(color));
    }

    /// <summary>A price that the player can't pay is red, so that a gray button tells why it is gray.</summary>
    protected SKColor ColorOfPrice(bool isAffordable) =>
        !isAffordable ? colorLibrary.GetAssociatedColor(UNAVAILABLE_COLOR_KEY) : Interactable ? Palette.White : Palette.DisabledInk;

    protected override void InitializeInternal() => SetVisuals();

    protected override void OnInteractableSet()
    {
        if (overrideColors)
            SetVisuals();
        else
            base.OnInteractableSet();
    }

    string GetFreeLabel()
    {
        var free = Engine.Texts.Get(FREE_KEY);
        return hasLabel ? free.ToLowerInvariant() : free;
    }

    bool CanAfford(double price) =>
        currencyType == eCurrencyType.GEMS ? currencyService.CanAffordGemsPrice((int)price) : currencyService.CanAffordMoneyPrice(price);
}
