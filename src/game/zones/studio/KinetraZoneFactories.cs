using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Makes the record of a building from its template in the game data.</summary>
public sealed class KinetraZoneModelFactory(IZoneStaticModelsService templates) : IZoneModelFactory
{
    public ZoneModel? Create(string id, string templateId)
    {
        if (templates.FindZoneStaticModel(templateId) is KinetraZoneStaticModel template)
            return new KinetraZoneModel(id, template);
        Debug.LogError("Failed to create zone model " + id + ". No static model " + templateId + " found.");
        return null;
    }
}

/// <summary>Makes the building for a record of <see cref="KinetraZoneModelFactory"/>.</summary>
public sealed class KinetraZoneControllerFactory(Func<KinetraZoneModel, KinetraZoneController> create) : IZoneControllerFactory
{
    public ZoneController Create(ZoneModel model) => create((KinetraZoneModel)model);
}
