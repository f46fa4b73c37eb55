namespace Orvanta.Kinetra.Modules;

/// <summary>Turns the price that designers have written down into what the player is shown: so far that is the same.</summary>
public sealed class PseudoPriceConversionService
{
    public string TryConvertToRealPrice(string pseudoPrice) => pseudoPrice;
}
