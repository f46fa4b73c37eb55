using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The people who belong to a building, each once, in the order in which they came.</summary>
public sealed class ZoneAssignedPeopleSubController(KinetraZoneController zone, IPeopleSystem people) : KinetraZoneSubController(zone)
{
    readonly List<int> assigned = [];

    public IReadOnlyList<int> PeopleAssigned => assigned;

    public int TotalPeopleAssigned => assigned.Count;

    public void Dispose() => assigned.Clear();

    public void AssignPeople(int id)
    {
        if (!assigned.Contains(id))
            assigned.Add(id);
    }

    public void UnassignPeople(int id) => assigned.Remove(id);

    /// <summary>Those of this building first, then those of what is built into it.</summary>
    public List<int> GetPeopleInHierarchy() =>
        [.. assigned, .. zone.Hierarchy.FindAll<KinetraZoneController>().SelectMany(child => child.AssignedPeople.GetPeopleInHierarchy())];

    public List<T> FindPeopleAssigned<T>(Predicate<T> filter) where T : PeopleController =>
        [.. assigned.Select(people.Find).OfType<T>().Where(person => filter(person))];
}
