using System.Numerics;
using Orvanta.Core;

namespace Orvanta.UnitWalk;

/// <summary>The ways of the city that stands at the moment. Whoever builds a city lays them.</summary>
public sealed class CityWays
{
    readonly List<Vector3> openPlaces = [];

    /// <summary>For people: pavements, zebra crossings and the paths to the doors.</summary>
    public NavigationGraph Pavements { get; } = new();

    /// <summary>Doors and spots on the pavement: where somebody may be heading who has nothing else to do.</summary>
    public List<Vector3> Places { get; } = [];

    public bool AreOpen => openPlaces.Count > 0;

    public Vector3 AnyPlace(Random random) => random.Pick(openPlaces);

    /// <summary>Opens all that has been laid, except where strangers have no business.</summary>
    public void Open(params IReadOnlyList<GroundArea> closed)
    {
        Pavements.Rebuild(closed);
        openPlaces.Clear();
        openPlaces.AddRange(Places.Where(place => !closed.Any(area => area.Contains(place))));
    }

    public void Clear()
    {
        Pavements.Clear();
        Places.Clear();
        openPlaces.Clear();
    }
}
