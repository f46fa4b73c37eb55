namespace Orvanta.Zones;

/// <summary>Knows every zone of the city.</summary>
public interface IZonesSystem
{
    IReadOnlyList<ZoneController> All { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>The zone of that id; made when there is none. Nothing for a kind that nobody knows.</summary>
    ZoneController? Create(string id, string templateId);

    void Remove(string id);

    ZoneController? Find(string? id);

    List<ZoneController> Find(Predicate<ZoneController> filter);

    ZoneController? FindFirst(Predicate<ZoneController> filter);

    List<T> Find<T>(Predicate<T> filter) where T : ZoneController;

    T? FindFirst<T>(Predicate<T> filter) where T : ZoneController;

    ZoneController? FindParentZoneInScene(ZoneController zone);
}
