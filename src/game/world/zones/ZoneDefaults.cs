/*
 * Supplies simple implementations of the interfaces through which a game shapes its zones:
 * settings, factories, the search for views, and build views that draw nothing. The creation
 * service joins them at the start: it takes each view in the scene, has ZonesSystem make a zone
 * for it, and binds the two.
 */
namespace Orvanta.Zones;

public sealed class ZoneDefaultSettings : IZoneSettings
{
    /// <summary>
    /// The index is the speed level. A new job starts at level 0, where the factor 0 lets no time
    /// pass, so it waits until SpeedUp brings it to level 1.
    /// </summary>
    public float[] buildSpeedFactors { get; init; } = [0, 1];

    float[] IZoneSettings.BuildSpeedFactors => buildSpeedFactors;
}

public sealed class ZoneControllerDefaultFactory(Func<ZoneModel, ZoneController> create) : IZoneControllerFactory
{
    public ZoneController Create(ZoneModel model) => create(model);
}

public sealed class ZoneModelDefaultFactory(IZoneStaticModelsService templates) : IZoneModelFactory
{
    /// <summary>
    /// An unknown template gives null, which ZonesSystem.Create passes on to its caller.
    /// </summary>
    public ZoneModel? Create(string id, string templateId) =>
        templates.FindZoneStaticModel(templateId) is { } template ? new ZoneModel(id, template) : null;
}

public sealed class ZonesInSceneDefaultService(Scenes scenes) : IZonesInSceneService
{
    public IReadOnlyList<IZoneView> FindZoneViewsInScene() => scenes.FindAll<ZoneView>();
}

public sealed class ZonesCreationDefaultService(
    IZonesInSceneService zonesInScene, IZonesSystem zonesSystem, IInjector injector, EngineLog log) : IZonesCreationService
{
    public void Create()
    {
        foreach (var view in zonesInScene.FindZoneViewsInScene())
        {
            // Injection comes first, so that Initialize can use what was injected.
            injector.Inject(view);
            view.Initialize();
            if (zonesSystem.Create(view.Id, view.TemplateId) is not { } zone)
            {
                log.Error("Failed to create controller for zone view " + view.Id);
                continue;
            }
            // Set before BindView, which shows the level at once for most templates. An
            // InitialLevel of 0 leaves the model as it is.
            if (view.InitialLevel > ZoneModel.NOT_BUILT_LEVEL)
                zone.model.level = view.InitialLevel;
            zone.BindView(view);
        }
    }
}

/// <summary>For places where builds have nothing to show.</summary>
public sealed class ZoneBuildJobDefaultView : IZoneBuildJobView
{
    public ZoneController? Zone { get; private set; }

    public void Initialize() { }

    public void Dispose() { }

    public void BindTo(ZoneController zone) => Zone = zone;

    public void ShowSpeed(int speed) { }

    public void ShowProgress(float progress) { }

    public void ShowRemainingTime(float remainingTime) { }

    public void Show() { }

    public void Hide() { }
}

public sealed class ZoneBuildJobViewsDefaultPool : IZoneBuildJobViewsPool
{
    /// <summary>
    /// Each build gets a new view, so Despawn has nothing to take back.
    /// </summary>
    public IZoneBuildJobView Spawn() => new ZoneBuildJobDefaultView();

    public void Despawn(IZoneBuildJobView view) { }
}
