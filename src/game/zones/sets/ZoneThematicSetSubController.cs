/*
 * Builds and removes the scenery of one film set by way of a timed job. StartBuildingSet creates
 * the job with this object as its listener, and the job's callbacks do the rest: the start loads
 * the building prefab, the finish unloads it and calls LoadThematicVisuals. The loader for the
 * building stage is made once in Initialize, while the one for the theme is made anew when scenery
 * is loaded. The main theme must be set before the job finishes, because the theme's loader is
 * chosen then.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The scenery in a film set: half-painted walls while it is built, then the film's theme as grand as its level.</summary>
public sealed class ZoneThematicSetSubController(
    LocalZoneController local,
    ITimedJobsSystem timedJobs,
    IThematicSetsPrefabsService sceneries,
    IThematicSystem thematics,
    IZoneThematicSetEventsListener listener,
    Tweens tweens) : KinetraZoneSubController(local), ITimedJobEventsListener
{
    const string BUILDING_SUFFIX = "00_building";

    TimedJobController? timedJob;
    PrefabCollectionLoader? prefabLoader;
    PrefabCollectionLoader? buildingPrefabLoader;
    ITimedJobEventsListener? externalListener;

    public eThematicType MainThematic { get; private set; }

    public eThematicType SubThematic { get; private set; }

    public bool IsBuildingSet => timedJob is { IsWorking: true };

    public bool InstanceExists => prefabLoader?.InstanceInScene is not null;

    /// <summary>
    /// The name is put together from the loader's own prefix and the present level, so scenery
    /// loaded at level 1 no longer matches once the level is 2.
    /// </summary>
    public bool IsCorrectInstanceInScene => InstanceExists && prefabLoader!.InstanceInScene!.Name == GetInstanceName();

    /// <summary>
    /// A theme that is not in the dictionary counts as level 0, which asks for the prefab with
    /// suffix "00".
    /// </summary>
    int ThematicLevel => thematics.Thematics.GetValueOrDefault(MainThematic)?.Level ?? 0;

    public void Initialize() => buildingPrefabLoader = CreateLoader(eThematicType.UNKNOWN);

    public void Dispose()
    {
        prefabLoader?.Dispose();
        buildingPrefabLoader?.Dispose();
    }

    public void SetMainThematic(eThematicType type) => MainThematic = type;

    public void SetSubThematic(eThematicType type) => SubThematic = type;

    /// <summary>Whoever has ordered the scenery.</summary>
    public void SetExternalListener(ITimedJobEventsListener? listener) => externalListener = listener;

    /// <summary>Does nothing while the builders are at work.</summary>
    public void StartBuildingSet(float buildingTime)
    {
        if (IsBuildingSet)
            return;
        timedJob = timedJobs.Create(buildingTime, [], this);
        timedJob.Start();
    }

    public void LoadThematicVisuals()
    {
        if (MainThematic != eThematicType.UNKNOWN)
        {
            if (IsCorrectInstanceInScene)
                return;
            prefabLoader?.Dispose();
            prefabLoader = CreateLoader(MainThematic);
            // The suffix has at least two digits: level 3 loads "03", level 12 loads "12".
            prefabLoader?.Load(GetThematicSuffix(ThematicLevel));
        }
        // Reached with an UNKNOWN theme too: no scenery is loaded then, but the places are
        // refreshed and the listener is told.
        RefreshPlaces();
        listener.OnThematicSetBuildFinished(local);
    }

    /// <summary>Whatever stands there goes, also when its theme has risen a level since.</summary>
    public void UnloadThematicVisuals()
    {
        if (!InstanceExists)
            return;
        prefabLoader!.Unload();
        // The old loader is given up, so InstanceExists turns false and the next load makes a new
        // one.
        prefabLoader = null;
        RefreshPlaces();
        listener.OnThematicSetDestroyed(local);
    }

    public void OnJobStarted(TimedJobController job)
    {
        buildingPrefabLoader?.Load(BUILDING_SUFFIX);
        job.ShowGaugeAt(local.LocalView?.TimedJobView, "builder");
        externalListener?.OnJobStarted(job);
        listener.OnThematicSetBuildStarted(local);
    }

    public void OnJobProgress(TimedJobController job) => externalListener?.OnJobProgress(job);

    public void OnJobFinished(TimedJobController job)
    {
        buildingPrefabLoader?.Unload();
        LoadThematicVisuals();
        job.RemoveGaugeSoon(tweens);
        // Cleared before the external listener hears of the end, so IsBuildingSet is already false
        // there and it may order new scenery at once.
        timedJob = null;
        externalListener?.OnJobFinished(job);
    }

    string GetInstanceName() => PrefabCollectionLoader.NameOf(prefabLoader!.prefix, GetThematicSuffix(ThematicLevel));

    static string GetThematicSuffix(int level) => level.ToString("00");

    /// <summary>
    /// Null while the set has no view. Initialize must therefore run after the view is bound, or
    /// the building stage stays without a loader and is skipped by the null checks.
    /// </summary>
    PrefabCollectionLoader? CreateLoader(eThematicType thematic) =>
        local.LocalView is { } view ? sceneries.CreatePrefabLoader(thematic, view.ThematicSetParent) : null;

    void RefreshPlaces()
    {
        local.View?.RefreshSlots();
        local.RefreshZoneLogic();
    }
}
