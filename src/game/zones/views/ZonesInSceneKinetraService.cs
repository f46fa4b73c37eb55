using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Finds the studio's buildings and workplaces in the city that is open.</summary>
public sealed class ZonesInSceneKinetraService(Scenes scenes) : IZonesInSceneService
{
    public IReadOnlyList<IZoneView> FindZoneViewsInScene() => scenes.FindAll<KinetraZoneView>();
}
