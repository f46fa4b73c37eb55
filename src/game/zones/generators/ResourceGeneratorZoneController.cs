/*
 * Joins the model, the view and the production of a workplace. Initialize creates the
 * sub-controller that Tick drives and that answers for the production time, so it has to run
 * before either is used. What is produced is told by the view: binding writes its type into the
 * model, where ResourceType and the searches of the extension class read it.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A workplace of a department, whose employee produces one kind of film resource.</summary>
public sealed class ResourceGeneratorZoneController(ResourceGeneratorZoneModel model)
    : KinetraZoneController(model), IResourceTokenSpawner, IFilmResourceGenerator
{
    public ResourceGeneratorZoneModel generatorModel { get; } = model;

    public eFilmResourceType ResourceType => generatorModel.ResourceType;

    public ZoneFilmResourceSubController ZoneFilmResourceSubController { get; private set; } = null!;

    /// <summary>
    /// Null while no view is bound, and also when the bound one is of another kind.
    /// </summary>
    public new ResourceGeneratorZoneView? View => base.View as ResourceGeneratorZoneView;

    /// <summary>
    /// Ask only once a generator view is bound; without one this throws.
    /// </summary>
    public IReadOnlyList<Transform> ResourceTokenSpawnPositions => View!.ResourceTokenSpawnPositions;

    [Inject]
    Func<ResourceGeneratorZoneController, ZoneFilmResourceSubController> CreateFilmResource { get; set; } = null!;

    public override void Initialize()
    {
        base.Initialize();
        ZoneFilmResourceSubController = CreateFilmResource(this);
    }

    public override void Tick(float deltaTime)
    {
        base.Tick(deltaTime);
        ZoneFilmResourceSubController.Tick();
    }

    public float GetSingleAmountProductionTime() => ZoneFilmResourceSubController.GetProductionTime();

    protected override void BindViewInternal(IZoneView view)
    {
        base.BindViewInternal(view);
        // Binding a view of another kind sets UNKNOWN, even over a type that was known before.
        generatorModel.SetType(View?.FilmResourceType ?? eFilmResourceType.UNKNOWN);
    }
}

/// <summary>
/// Both searches compare the type in the model, so a workplace is found under its real type only
/// after its view was bound.
/// </summary>
public static class ResourceGeneratorsExtensions
{
    /// <summary>The built workplaces that produce a resource.</summary>
    public static List<ResourceGeneratorZoneController> FindGenerators(this IZonesSystem zones, eFilmResourceType type) =>
        zones.Find<ResourceGeneratorZoneController>(generator => generator.ResourceType == type && generator.IsBuilt);

    /// <summary>The first workplace of a department, built or not.</summary>
    public static ResourceGeneratorZoneController? FindFirstGenerator(this IZonesSystem zones, eFilmResourceType type) =>
        zones.FindFirst<ResourceGeneratorZoneController>(generator => generator.ResourceType == type);
}
