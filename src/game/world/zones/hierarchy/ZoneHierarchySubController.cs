namespace Orvanta.Zones;

/// <summary>What a zone lies in, and what lies in it.</summary>
public sealed class ZoneHierarchySubController(ZoneController zone) : ZoneSubController(zone)
{
    public ZoneController? ParentZone { get; private set; }

    /// <summary>Those directly in this zone.</summary>
    public List<ZoneController> Children { get; } = [];

    public void Add(ZoneController? childZone)
    {
        if (childZone is null || Children.Contains(childZone))
            return;
        childZone.Hierarchy.SetParent(zone);
        Children.Add(childZone);
    }

    /// <summary>A zone in something that isn't built can't be seen.</summary>
    public void SetParent(ZoneController? parent)
    {
        ParentZone = parent;
        if (parent is null or { IsBuilt: true })
            zone.baseView?.Show();
        else
            zone.baseView?.Hide();
    }

    /// <summary>Takes a zone out; it then stands beside this one.</summary>
    public void Remove(ZoneController childZone)
    {
        if (Children.Remove(childZone))
            childZone.Hierarchy.SetParent(ParentZone);
    }

    public List<ZoneController> Find(Predicate<ZoneController> filter) => Children.FindAll(filter);

    public ZoneController? Find(string id) => Children.Find(child => child.model.id == id);

    public List<T> Find<T>(Predicate<T> filter) where T : ZoneController => [.. Children.OfType<T>().Where(child => filter(child))];

    public List<T> FindAll<T>() where T : ZoneController => Find<T>(_ => true);

    public T? FindFirst<T>(Predicate<T> filter) where T : ZoneController => Children.OfType<T>().FirstOrDefault(child => filter(child));

    /// <summary>The nearest on the way up, this zone included.</summary>
    public T? FindParent<T>(Predicate<T> filter) where T : ZoneController =>
        zone is T match && filter(match) ? match : ParentZone?.Hierarchy.FindParent(filter);

    public T? FindParent<T>() where T : ZoneController => FindParent<T>(_ => true);
}
