using Orvanta.Kinetra.Modules.Cities;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Hears what becomes of the scenery in a film set.</summary>
public interface IZoneThematicSetEventsListener
{
    void OnThematicSetBuildFinished(KinetraZoneController local);

    void OnThematicSetDestroyed(KinetraZoneController local);

    void OnThematicSetBuildStarted(KinetraZoneController local);
}

/// <summary>Scenery stands in people's way, so they look for new ones whenever it changes.</summary>
public sealed class ZoneThematicSetEventsListener(IKinetraPathfindingSystem paths) : IZoneThematicSetEventsListener
{
    public void OnThematicSetBuildFinished(KinetraZoneController local) => paths.Rebuild();

    public void OnThematicSetDestroyed(KinetraZoneController local) => paths.Rebuild();

    public void OnThematicSetBuildStarted(KinetraZoneController local) => paths.Rebuild();
}
