namespace Orvanta.Cities;

/// <summary>A city that can be opened.</summary>
public sealed class CityController(CityModel model)
{
    public CityModel Model { get; } = model;
}
