namespace Orvanta.Cities;

/// <summary>A city of the game; its level is its number, from 1.</summary>
public class CityModel(int level, CityStaticModel staticModel)
{
    public int level { get; } = level;

    public CityStaticModel staticModel { get; } = staticModel;
}
