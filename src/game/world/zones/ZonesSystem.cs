/*
 * Keeps the zones by id in the order in which they were made, and owns them from Create until
 * Remove or Dispose. Create has the model factory look up the template, wraps the model in a
 * controller, initializes it and only then registers it. The searches go through the same
 * collection, so their results follow that order.
 */
namespace Orvanta.Zones;

public sealed class ZonesSystem(IZoneModelFactory modelFactory, IZoneControllerFactory controllerFactory) : IZonesSystem
{
    readonly OrderedDictionary<string, ZoneController> zonesInScene = [];

    /// <summary>
    /// A live view of the collection, not a snapshot: zones made or removed later show up in it.
    /// </summary>
    public IReadOnlyList<ZoneController> All => zonesInScene.Values;

    public void Initialize() { }

    public void Dispose()
    {
        foreach (var zone in zonesInScene.Values)
            zone.Dispose();
        zonesInScene.Clear();
    }

    public void Tick(float deltaTime)
    {
        // Goes by index because a Tick may lead to a new zone, and an enumerator would throw once
        // the collection changes.
        for (var i = 0; i < zonesInScene.Count; i++)
            zonesInScene.GetAt(i).Value.Tick(deltaTime);
    }

    public ZoneController? Create(string id, string templateId)
    {
        if (string.IsNullOrEmpty(id))
            return null;
        // A known id returns the zone that is there, whatever templateId says, so asking twice is
        // harmless.
        if (zonesInScene.TryGetValue(id, out var known))
            return known;
        if (modelFactory.Create(id, templateId) is not { } model)
            return null;
        var zone = controllerFactory.Create(model);
        zone.Initialize();
        return zonesInScene[id] = zone;
    }

    public void Remove(string id)
    {
        if (zonesInScene.Remove(id, out var zone))
            zone.Dispose();
    }

    /// <summary>
    /// The dictionary throws on a null key, so null is answered here.
    /// </summary>
    public ZoneController? Find(string? id) => id is null ? null : zonesInScene.GetValueOrDefault(id);

    public List<ZoneController> Find(Predicate<ZoneController> filter) => Find<ZoneController>(filter);

    public ZoneController? FindFirst(Predicate<ZoneController> filter) => FindFirst<ZoneController>(filter);

    public List<T> Find<T>(Predicate<T> filter) where T : ZoneController
    {
        List<T> found = [];
        // This enumerates the collection, so the filter must not create or remove zones.
        foreach (var each in zonesInScene.Values)
            if (each is T zone && filter(zone))
                found.Add(zone);
        return found;
    }

    public T? FindFirst<T>(Predicate<T> filter) where T : ZoneController
    {
        for (var i = 0; i < zonesInScene.Count; i++)
            if (zonesInScene.GetAt(i).Value is T zone && filter(zone))
                return zone;
        return null;
    }

    /// <summary>
    /// Compares the views by reference, so the parent zone must already be bound to its view; until
    /// then the answer is null.
    /// </summary>
    public ZoneController? FindParentZoneInScene(ZoneController zone) =>
        zone.baseView?.ParentZoneView is { } view ? FindFirst(other => other.baseView == view) : null;
}
