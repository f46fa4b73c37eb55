namespace Orvanta.Zones;

/// <summary>Hears what happens to zones.</summary>
public interface IZonesEventsListenerProxy
{
    /// <summary>The player tapped a zone.</summary>
    void OnZoneClicked(ZoneController zone);

    void OnZoneBuildStarted(ZoneController zone);

    void OnZoneBuildFinished(ZoneController zone);
}

public interface IZoneControllerFactory
{
    ZoneController Create(ZoneModel model);
}

public interface IZoneModelFactory
{
    /// <summary>Nothing for a template that isn't known.</summary>
    ZoneModel? Create(string id, string templateId);
}

public interface IZoneStaticModelsService
{
    ZoneStaticModel? FindZoneStaticModel(string id);
}

public interface IZoneSettings
{
    /// <summary>How fast builders work at each speed level; 1 is real time.</summary>
    float[] BuildSpeedFactors { get; }
}

public interface IZonesInSceneService
{
    IReadOnlyList<IZoneView> FindZoneViewsInScene();
}

/// <summary>Makes the zones whose views stand in the city.</summary>
public interface IZonesCreationService
{
    void Create();
}

/// <summary>Tells every zone what it lies in.</summary>
public interface IZonesHierarchyService
{
    void ResolveHierarchy();
}
