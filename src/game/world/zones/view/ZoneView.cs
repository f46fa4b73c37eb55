/*
 * Shows a zone's level by loading the matching template and collecting the slot markers that come
 * with it. Initialize has to run first, because it creates the loader; until then ShowLevel has
 * nothing to load. ShowLevel translates the level through the overrides, loads the instance, and
 * replaces the material changer and state machine that highlights, Tick and the using events work
 * on. It then reads the slots again, since some of them stand in the instance.
 */
using Orvanta.Core;
using Orvanta.StateMachines;
using Orvanta.Times;

namespace Orvanta.Zones;

/// <summary>Shows a zone by one template for each look, with the places for people that stand in it.</summary>
public class ZoneView : Component, IZoneView
{
    static readonly string[] MATERIAL_EXCLUDE_WORDS = ["shadow"];

    readonly ZoneLevelOverrideService levelOverrideService = new();
    readonly List<ISlotView> slots = [];
    PrefabCollectionLoader? prefabLoader;
    MaterialChanger? materialChanger;
    IFsm? fsm;

    public required string Id { get; init; }

    public required string TemplateId { get; init; }

    public int InitialLevel { get; init; }

    public ZoneZoomPoint? zoomPoint { get; init; }

    public string prefabFolder { get; init; } = "";

    public string prefabPrefix { get; init; } = "";

    public SceneObject? buildIndicatorPivot { get; init; }

    public Material? placeholderMaterial { get; init; }

    public Material? highlightMaterial { get; init; }

    public IZoneView? ParentZoneView { get; private set; }

    public IReadOnlyList<ISlotView> Slots => slots;

    /// <summary>The level that was shown last.</summary>
    public int level { get; private set; }

    [Inject]
    ITimeService TimeService { get; set; } = null!;

    SceneObject? Instance => prefabLoader?.InstanceInScene;

    public virtual void Initialize()
    {
        prefabLoader = new PrefabCollectionLoader(prefabFolder, prefabPrefix, Object);
        ParentZoneView = Object.Parent?.GetInParents<IZoneView>();
        levelOverrideService.Clear();
        RefreshSlots();
    }

    public virtual void Dispose() => prefabLoader?.Dispose();

    public void Tick(float deltaTime) => fsm?.Tick(deltaTime);

    public int GetVisualLevel(int level) => levelOverrideService.FindFinalLevel(level);

    public void ShowLevel(int level)
    {
        this.level = level;
        // Has to come before Load: Instance still gives the outgoing components here, and the time
        // service must be told to drop them.
        foreach (var scheduled in ScheduledInInstance())
        {
            TimeService.Unregister(scheduled);
            scheduled.Dispose();
        }
        // The overrides pick the look and the format pads it. With 1 to 1 and 4 to 2 given, level
        // 5 keeps the distance -2 of level 4, so template "03" is loaded.
        var shown = prefabLoader?.Load(GetVisualLevel(level).ToString("00"));
        // When nothing was loaded, both the changer and the state machine become null, so
        // highlights, ticks and using events do nothing.
        materialChanger = shown is null ? null : new MaterialChanger(shown.GetAllInChildren<ModelRenderer>(includeInactive: true));
        fsm = shown?.GetInChildren<IFsm>();
        fsm?.Initialize();
        fsm?.Enable();
        RefreshSlots();
        // Asks again because Instance now gives the new level's components. Each is initialized
        // before the time service gets to know it.
        foreach (var scheduled in ScheduledInInstance())
        {
            scheduled.Initialize();
            TimeService.Register(scheduled);
        }
    }

    public void ShowBuilding()
    {
        prefabLoader?.Load("Building");
        RefreshSlots();
    }

    public void ShowBuildingProgress(float progress) { }

    public void Show() => Object.IsActive = true;

    public void Hide() => Object.IsActive = false;

    public void OnUseStarted() { }

    public void OnUseFinished() { }

    /// <summary>
    /// Null or an empty array counts as [1], which leaves each level from 1 up its own number if no
    /// other overrides are present. New entries replace those of the same level; the rest stay
    /// until ClearVisualOverrides.
    /// </summary>
    public void SetVisualOverrides(int[]? levels) => levelOverrideService.Add(levels is null or [] ? [1] : levels);

    public void ClearVisualOverrides() => levelOverrideService.Clear();

    /// <summary>The view's own places come first, then those of the level that is shown.</summary>
    public virtual void RefreshSlots()
    {
        // The order matters beyond this class: ZoneSlotsSubController takes a marker's position as
        // the slot's id, so the view's own places keep their ids whichever level is shown.
        slots.Clear();
        foreach (var child in Object.Children)
            if (child.Get<ISlotView>() is { } marker)
                slots.Add(marker);
        if (Instance is { } instance)
            slots.AddRange(instance.GetAllInChildren<BaseSlotView>());
    }

    public void ShowPlaceholder()
    {
        // Comes first because it makes the changer for the very instance whose materials are
        // swapped next.
        ShowLevel(1);
        materialChanger?.ChangeMaterial(placeholderMaterial, MATERIAL_EXCLUDE_WORDS);
    }

    public void HidePlaceholder()
    {
        materialChanger?.ResetMaterial();
        materialChanger = null;
        ShowLevel(ZoneModel.NOT_BUILT_LEVEL);
    }

    public void ShowSelectionHighlight() => materialChanger?.ChangeMaterial(highlightMaterial, MATERIAL_EXCLUDE_WORDS);

    public void HideSelectionHighlight() => materialChanger?.ResetMaterial();

    public void OnStartUsing() => fsm?.SendEvent("USING_STARTED");

    public void OnFinishUsing() => fsm?.SendEvent("USING_FINISHED");

    List<ITimeScheduled> ScheduledInInstance() => Instance?.GetAllInChildren<ITimeScheduled>(includeInactive: true) ?? [];
}
