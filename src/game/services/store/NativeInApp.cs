namespace Orvanta.Core.InApp;

/// <summary>A product as the store has reported it.</summary>
/// <param name="price">As the player reads it.</param>
/// <param name="currencySymbol">Always empty: the symbol is part of the price.</param>
/// <param name="priceValue">The same price as a number.</param>
public sealed record NativeInApp(
    string sku, string title, string description, string price, string currencySymbol, string currencyCode, float priceValue);

public sealed class InAppSettings
{
    /// <summary>How often a purchase that the store has failed is tried again.</summary>
    public int maxPurchaseTries { get; init; } = 1;
}
