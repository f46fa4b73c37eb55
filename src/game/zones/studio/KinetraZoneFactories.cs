/*
 * Turns a template id into a model, and a model into its controller. The template's type picks the
 * model class, and the model class then picks the controller, so a new kind of building with its
 * own model needs a case in both factories.
 */
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Makes the record of a building from its template in the game data.</summary>
public sealed class KinetraZoneModelFactory(IZoneStaticModelsService templates) : IZoneModelFactory
{
    public ZoneModel? Create(string id, string templateId)
    {
        // A template of another class is treated like a missing one: an error is logged and the
        // caller gets null.
        if (templates.FindZoneStaticModel(templateId) is not KinetraZoneStaticModel template)
        {
            Debug.LogError("Failed to create zone model " + id + ". No static model " + templateId + " found.");
            return null;
        }
        return template.kinetraZoneType switch
        {
            eKinetraZoneType.RESOURCE => new ResourceGeneratorZoneModel(id, template),
            eKinetraZoneType.LOCAL => new LocalZoneModel(id, template),
            _ => new KinetraZoneModel(id, template),
        };
    }
}

/// <summary>Makes the building for a record of <see cref="KinetraZoneModelFactory"/>.</summary>
public sealed class KinetraZoneControllerFactory(
    Func<KinetraZoneModel, KinetraZoneController> createBuilding,
    Func<LocalZoneModel, LocalZoneController> createFilmSet,
    Func<ResourceGeneratorZoneModel, ResourceGeneratorZoneController> createGenerator,
    Func<KinetraZoneModel, WarehouseZoneController> createWarehouse) : IZoneControllerFactory
{
    /// <summary>
    /// The derived models must be tried before the last case, which takes whatever is left. A
    /// warehouse has no model class of its own, so its template's type decides. A model that is no
    /// KinetraZoneModel fails at the cast.
    /// </summary>
    public ZoneController Create(ZoneModel model) => (KinetraZoneModel)model switch
    {
        ResourceGeneratorZoneModel generator => createGenerator(generator),
        LocalZoneModel filmSet => createFilmSet(filmSet),
        { kinetraStaticModel.kinetraZoneType: eKinetraZoneType.WAREHOUSE } warehouse => createWarehouse(warehouse),
        var building => createBuilding(building),
    };
}
