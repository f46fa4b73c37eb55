using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;

namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>Tells how many gems it costs not to wait.</summary>
public sealed class TimeToPremiumCurrencyService(ICitySystem cities)
{
    /// <summary>Without a city every second is a gem.</summary>
    public int GetFinishTimeHardCurrencyPrice(int seconds) => CityRates is { } city
        ? (int)MathF.Ceiling((float)seconds / city.secsPerHardCurrency)
        : seconds;

    /// <summary>The price of the rest of a recording: long films cost more than their time.</summary>
    /// <param name="seconds">What is left.</param>
    /// <param name="filmLengthIndex">0 for a clip; beyond the known lengths the time alone counts.</param>
    public int GetFilmFinishHardCurrencyPrice(int seconds, int filmLengthIndex)
    {
        var price = GetFinishTimeHardCurrencyPrice(seconds);
        return CityRates?.hardCurrencyPerLengthMultiplier is { } multipliers && (uint)filmLengthIndex < multipliers.Length
            ? (int)MathF.Ceiling(multipliers[filmLengthIndex] * price)
            : price;
    }

    public CityController? GetCurrentCity() => cities.CurrentLoadedCity;

    KinetraCityStaticModel? CityRates => GetCurrentCity()?.Model.staticModel as KinetraCityStaticModel;
}
