using Orvanta.Kinetra.Modules.Cities;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Hears what becomes of the scenery in a film set.</summary>
public interface IZoneThematicSetEventsListener
{
    void OnThematicSetBuildFinished(LocalZoneController local);

    void OnThematicSetDestroyed(LocalZoneController local);

    void OnThematicSetBuildStarted(LocalZoneController local);
}

/// <summary>Scenery stands in people's way, so they look for new ones whenever it changes.</summary>
public sealed class ZoneThematicSetEventsListener(IKinetraPathfindingSystem paths) : IZoneThematicSetEventsListener
{
    public void OnThematicSetBuildFinished(LocalZoneController local) => paths.Rebuild();

    public void OnThematicSetDestroyed(LocalZoneController local) => paths.Rebuild();

    public void OnThematicSetBuildStarted(LocalZoneController local) => paths.Rebuild();
}
