/*
 * Adds an icon, an optional buy button and an optional color for gain or loss to the counting
 * number of CounterWidget. SetAmount starts the count; when it ends, the base stores the new
 * amount and calls OnCounted, which colors the label.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Counts what the studio has of a currency.</summary>
public sealed class CurrencyWidget : CounterWidget
{
    const string ICON_PREFIX = "icon_";

    /// <summary>The player wants more of it.</summary>
    public event Action? onButtonClicked;

    public required Image icon { get; init; }

    public ButtonBase? buyButton { get; init; }

    /// <summary>For a counter whose color tells a gain from a loss.</summary>
    public (SKColor Positive, SKColor Negative)? valueColors { get; init; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => buyButton is null ? [] : [(buyButton, OnClicked)];

    [Inject]
    IAssetProvider AssetProvider { get; set; } = null!;

    /// <summary>
    /// The enum name in lower case completes the resource name, so MONEY loads "icon_money". A new
    /// currency needs a sprite named that way.
    /// </summary>
    public void SetCurrency(eCurrencyType currencyType) =>
        icon.Sprite = AssetProvider.ProvideResourceByName<Sprite>(ICON_PREFIX + currencyType.ToString().ToLowerInvariant());

    /// <summary>
    /// Goes by the last finished count, so the color changes when the number arrives, not while it
    /// runs. Zero takes the negative color.
    /// </summary>
    public void RefreshColor()
    {
        if (valueColors is { } colors)
            amountLabel.Color = CurrentAmount > 0 ? colors.Positive : colors.Negative;
    }

    protected override void OnCounted() => RefreshColor();

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        onButtonClicked = null;
    }

    void OnClicked() => onButtonClicked?.Invoke();
}
