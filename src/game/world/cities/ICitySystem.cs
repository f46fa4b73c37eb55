namespace Orvanta.Cities;

/// <summary>Knows all cities, and the one that is open.</summary>
public interface ICitySystem
{
    /// <summary>Nothing before the first city is open.</summary>
    CityController? CurrentLoadedCity { get; }
}
