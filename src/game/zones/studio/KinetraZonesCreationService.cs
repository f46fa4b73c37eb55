using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Makes a building for every view that stands in the city. One that nobody has designed stays a picture.</summary>
public sealed class KinetraZonesCreationService(
    IZonesSystem zones, IZonesInSceneService zonesInScene, IKinetraPathfindingSystem paths, IInjector injector) : IZonesCreationService
{
    public void Create() => paths.WithoutScans(() =>
    {
        foreach (var view in zonesInScene.FindZoneViewsInScene())
            Create(view);
    });

    void Create(IZoneView view)
    {
        injector.Inject(view);
        view.Initialize();
        if (zones.Create(view.Id, view.TemplateId) is not { } zone)
        {
            Debug.LogError("Failed to create controller for zone view " + view.Id);
            return;
        }
        if (view.InitialLevel >= 1)
            zone.model.level = view.InitialLevel;
        zone.BindView(view);
    }
}
