using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Knows the bodies that each type of vehicle comes in, and chooses among them.</summary>
public interface IVehicleViewPrefabsService
{
    void Initialize();

    void Dispose();

    /// <summary>Null for a type without bodies.</summary>
    PrefabCollectionLoader? CreatePrefabLoader(eVehicleType type, SceneObject container);

    int CalculatePrefabsCount(eVehicleType type);

    /// <summary>The number of a body, from 1. None comes twice before all have come.</summary>
    int SelectRandomPrefabSuffix(eVehicleType type);
}

/// <summary>Offers the bodies as templates, such as "Vehicles/VEHICLE_TIER_2_01".</summary>
public sealed class KinetraVehicleViewPrefabsService(Templates templates, ModelCatalogue models, Random random) : IVehicleViewPrefabsService
{
    const string Folder = "Vehicles";

    readonly Dictionary<eVehicleType, RandomNumbersBox> boxes = [];

    public void Initialize()
    {
        foreach (var (type, bodies) in StudioVehicles.Bodies)
        {
            boxes[type] = new RandomNumbersBox(1, bodies.Length, random);
            foreach (var (index, (model, level)) in bodies.Index())
            {
                var path = PrefabCollectionLoader.PathOf(Folder, type.ToString(), $"{index + 1:00}");
                templates.Register(path, () => StudioVehicles.CreateBody(models.Get(model, level)));
            }
        }
    }

    public void Dispose() => boxes.Clear();

    public PrefabCollectionLoader? CreatePrefabLoader(eVehicleType type, SceneObject container) =>
        CalculatePrefabsCount(type) == 0 ? null : new PrefabCollectionLoader(Folder, type.ToString(), container);

    public int CalculatePrefabsCount(eVehicleType type) => StudioVehicles.Bodies.GetValueOrDefault(type)?.Length ?? 0;

    public int SelectRandomPrefabSuffix(eVehicleType type) => boxes.GetValueOrDefault(type)?.PopRandomNumber() ?? 1;
}
