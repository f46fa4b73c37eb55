using System.Numerics;

namespace Orvanta.UnitWalk;

/// <summary>The ways of the city that stands at the moment. Whoever builds a city lays them.</summary>
public sealed class CityWays
{
    /// <summary>For people: pavements, zebra crossings and the paths to the doors.</summary>
    public NavigationGraph Pavements { get; } = new();

    /// <summary>Doors and spots on the pavement: where somebody may be heading who has nothing else to do.</summary>
    public List<Vector3> Places { get; } = [];

    public Vector3 AnyPlace(Random random) => Places[random.Next(Places.Count)];

    public void Clear()
    {
        Pavements.Clear();
        Places.Clear();
    }
}
