using Orvanta.Core;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>
/// A building of the studio as it stands in the city. One template at a time shows the building itself, another one the works
/// around it, so that it looks as the designers have drawn its level.
/// </summary>
public class KinetraZoneView(ZoneLayout layout) : Component, IKinetraZoneView, IHovered
{
    const int NothingShown = -1, BuildableShown = -2;
    const float SwellingUnderMouse = .04f;

    readonly KinetraZoneVisualLevelOverrideService visualLevels = new();
    readonly List<ISlotView> slots = [];

    PrefabCollectionLoader? exteriorPrefabLoader;
    PrefabCollectionLoader? buildingPrefabLoader;
    int level;

    public string Id => layout.Id;

    public string TemplateId => layout.TemplateId;

    public int InitialLevel => layout.InitialLevel;

    /// <summary>Where the camera looks when a menu speaks of the building; nothing for the building itself.</summary>
    public ZoneZoomPoint? zoomPoint => layout.ZoomPoint;

    /// <summary>Where the builders' sign hangs.</summary>
    public SceneObject buildIndicatorPivot => layout.Sign;

    public float buildIndicatorScale => layout.BuildIndicatorScale;

    public SceneObject InProcessWidgetParent => layout.Sign;

    public IZoneView? ParentZoneView { get; private set; }

    public IReadOnlyList<ISlotView> Slots => slots;

    /// <summary>The look that is shown; -1 for none, -2 for a lot that is ready to be built on.</summary>
    public int ExteriorLevel { get; private set; } = NothingShown;

    public SceneObject? ExteriorInstance => exteriorPrefabLoader?.InstanceInScene;

    public SceneObject? BuildingInstance => buildingPrefabLoader?.InstanceInScene;

    [Inject]
    PrefabCollectionLoader.Factory CreateLoader { get; set; } = null!;

    public virtual void Initialize()
    {
        exteriorPrefabLoader = CreateLoader(layout.ExteriorPrefabFolder, layout.ExteriorPrefabPrefix, layout.ExteriorParent);
        buildingPrefabLoader = CreateLoader(layout.ExteriorPrefabFolder, layout.ExteriorPrefabPrefix, layout.BuildingParent);
        ParentZoneView = Object.Parent?.GetInParents<IZoneView>();
        visualLevels.Initialize();
        RegisterSlotsFromLevelInstance();
        ExteriorLevel = NothingShown;
    }

    public void Dispose()
    {
        ExteriorLevel = NothingShown;
        exteriorPrefabLoader?.Dispose();
        buildingPrefabLoader?.Dispose();
        visualLevels.Dispose();
    }

    public void ShowLevel(int level)
    {
        this.level = level;
        var visual = GetExteriorLevel(level);
        ShowExterior(visual, visual.ToString("00"));
    }

    public void ShowBuildable()
    {
        if (ExteriorLevel != BuildableShown)
            level = 0;
        ShowExterior(BuildableShown, "00_buildable");
    }

    public void Show() => ExteriorInstance?.IsActive = true;

    public void Hide() => ExteriorInstance?.IsActive = false;

    /// <summary>Makes the building larger for the moment, by this part of its size.</summary>
    public void Swell(float more)
    {
        foreach (var model in ExteriorInstance?.GetAllInChildren<ModelRenderer>() ?? [])
            model.Swelling = 1 + more;
    }

    public void OnHoverChanged(bool isHovered) => Swell(isHovered ? SwellingUnderMouse : 0);

    public void ShowBuilding() => buildingPrefabLoader?.Load("building")?.IsActive = true;

    public void ShowUpgrading() => buildingPrefabLoader?.Load("upgrading")?.IsActive = true;

    public void HideBuilding() => BuildingInstance?.IsActive = false;

    public void ShowBuildingProgress(float progress) { }

    public void ShowUpgradeProgress(float progress) { }

    public void SetLevel(int level)
    {
        if (level == this.level)
            return;
        this.level = level;
        RegisterSlotsFromLevelInstance();
    }

    public void RefreshSlots() => RegisterSlotsFromLevelInstance();

    /// <summary>The building's own places come first, then those of its present look, then those of the works around it.</summary>
    public void RegisterSlotsFromLevelInstance()
    {
        slots.Clear();
        RegisterSlotsFromInstance(Object);
        RegisterSlotsFromVisualInstance();
    }

    public void RegisterSlotsFromInstance(SceneObject? instance)
    {
        foreach (var child in instance?.Children ?? [])
            if (child.IsActiveInHierarchy && child.Get<ISlotView>() is { } place)
                slots.Add(place);
    }

    public void UnregisterSlotsFromInstance(SceneObject? instance)
    {
        foreach (var place in instance?.GetAllInChildren<ISlotView>(includeInactive: true) ?? [])
            slots.Remove(place);
    }

    public void ActivePremiumUpgrade() => layout.PremiumUpgrade?.IsActive = true;

    public void OnUseStarted() { }

    public void OnUseFinished() { }

    public void SetVisualOverrides(int[]? levels) => visualLevels.SetLevelsOverride(levels);

    public void ClearVisualOverrides() => visualLevels.Clear();

    public int GetExteriorLevel(int level) => visualLevels.FindFinalVisualLevel(level);

    protected virtual void RegisterSlotsFromVisualInstance()
    {
        RegisterSlotsFromInstance(ExteriorInstance);
        RegisterSlotsFromInstance(BuildingInstance);
    }

    /// <summary>Levels that look alike cost nothing.</summary>
    void ShowExterior(int visual, string suffix)
    {
        if (visual == ExteriorLevel)
            return;
        ExteriorLevel = visual;
        Swell(0);
        if (exteriorPrefabLoader?.Load(suffix) is not null)
            Show();
    }
}
