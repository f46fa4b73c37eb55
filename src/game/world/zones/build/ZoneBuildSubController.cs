/*
 * Runs the building of one zone by starting a BuildJobController and listening to it. LevelUp
 * makes the job, Tick drives it, and its callbacks update the progress view, the zone's own view
 * and the game's listener. The job and its view exist while work is going on; OnBuildJobFinished
 * raises the level and lets go of both.
 */
namespace Orvanta.Zones;

/// <summary>Raises a zone level by level. Whether the player may do so, and what it costs, is decided before.</summary>
public sealed class ZoneBuildSubController(
    ZoneController zone, IZoneSettings settings, IZoneBuildJobViewsPool viewsPool, IZonesEventsListenerProxy? listener = null)
    : ZoneSubController(zone), IBuildJobListener
{
    BuildJobController? buildJob;
    IZoneBuildJobView? view;

    public bool IsBuilding => buildJob is { IsWorking: true };

    /// <summary>
    /// Without work going on this is 1, as for something completed.
    /// </summary>
    public float Progress => IsBuilding ? buildJob!.Progress : 1;

    public float RemainingTime => IsBuilding ? buildJob!.RemainingDuration : 0;

    public int SpeedLevel => buildJob?.SpeedLevel ?? 0;

    public bool CanLevelUp => IsUnderMaxLevel;

    public bool IsUnderMaxLevel => zone.model.level < zone.model.template.maxLevel;

    public void Tick(float deltaTime) => buildJob?.Tick(deltaTime);

    public void LevelUp()
    {
        // With build times of 30 and 60, level 0 takes 30 to reach level 1, and each later level
        // takes 60.
        var duration = zone.model.GetBuildDuration(zone.model.level + 1);
        // An empty list of build times gives 0. The level is then raised at once, with no job and
        // no started event.
        if (duration <= 0)
        {
            OnBuildJobFinished();
            return;
        }
        // The field must be set before StartJob, whose callback reads the remaining time from it.
        buildJob = new BuildJobController(settings.BuildSpeedFactors, duration, this);
        buildJob.StartJob();
    }

    /// <summary>Raises the level without builders, limits or events.</summary>
    public void LevelUpInstantly()
    {
        zone.model.level++;
        zone.baseView?.ShowLevel(zone.model.level);
        zone.Slots.RefreshSlots();
    }

    public void FinishBuildingProcess() => buildJob?.FinishJob();

    public void SpeedUp() => buildJob?.SpeedUp();

    public void SpeedDown() => buildJob?.SpeedDown();

    public BuildJobSaveModel? Save() => buildJob?.Save();

    public void Load(BuildJobSaveModel? saveModel)
    {
        // Nothing is resumed if no build was stored, if its time had already run out, or if the
        // zone is at its maximum level.
        if (saveModel is null || saveModel.duration <= saveModel.timeElapsed || !CanLevelUp)
            return;
        LevelUp();
        // There may be no job here: if the level takes no time today, LevelUp has already finished
        // it.
        buildJob?.Load(saveModel);
    }

    public void OnBuildJobStarted()
    {
        // Load reports a start after StartJob has done so, so a view that was already spawned is
        // kept.
        view ??= viewsPool.Spawn();
        view.BindTo(zone);
        view.ShowProgress(0);
        view.ShowRemainingTime(buildJob!.RemainingDuration);
        view.ShowSpeed(buildJob.SpeedLevel);
        zone.ShowViewCurrentLevel();
        listener?.OnZoneBuildStarted(zone);
    }

    public void OnBuildJobUpdated(float progress)
    {
        view?.ShowProgress(progress);
        view?.ShowRemainingTime(buildJob!.RemainingDuration);
        zone.baseView?.ShowBuildingProgress(progress);
    }

    public void OnBuildJobSpeedChanged(int speedLevel) => view?.ShowSpeed(speedLevel);

    public void OnBuildJobFinished()
    {
        // Capped here because LevelUp itself doesn't check the maximum.
        zone.model.level = Math.Min(zone.model.level + 1, zone.model.template.maxLevel);
        // Cleared before the zone is shown, so that IsBuilding is already false and the new level
        // appears instead of the building look.
        buildJob = null;
        if (view is not null)
            viewsPool.Despawn(view);
        view = null;
        zone.ShowViewCurrentLevel();
        listener?.OnZoneBuildFinished(zone);
    }
}
