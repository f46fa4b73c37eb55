using Orvanta.Kinetra.Game;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Finds the buildings in the studio's game data.</summary>
public sealed class KinetraZoneStaticModelsService(KinetraGameStaticModel gameData) : IZoneStaticModelsService
{
    public ZoneStaticModel? FindZoneStaticModel(string id) => gameData.GetZone(id);
}
