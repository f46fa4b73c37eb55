/*
 * Counts work time for one build and reports start, progress, speed changes and the end to a
 * listener. StartJob begins from zero and Load takes over stored values; after that each Tick adds
 * time scaled by the speed factor until the duration is reached. The duration must be above 0,
 * because Progress divides by it, and the list of speed factors must hold at least one entry.
 */
namespace Orvanta.Zones;

/// <summary>The work on one level of a zone. It knows nothing of zones: it runs its time and tells its listener.</summary>
public sealed class BuildJobController(
    float[] speedFactors, float duration, IBuildJobListener? listener, IBuildJobBonusProvider? bonusprovider = null)
{
    readonly BuildJobModel model = new(speedFactors, duration);

    public bool IsWorking { get; private set; }

    public int SpeedLevel => model.speedLevel;

    /// <summary>
    /// Without a bonus provider the factor from the list counts unchanged.
    /// </summary>
    public float SpeedFactor => (bonusprovider?.Bonus ?? 1) * model.speedFactors[model.speedLevel];

    public float OriginalDuration => model.duration;

    /// <summary>Real seconds at the present speed.</summary>
    public float Duration => SpeedFactor > 0 ? model.duration / SpeedFactor : model.duration;

    public float Progress => Math.Clamp(model.timeElapsed / model.duration, 0, 1);

    /// <summary>
    /// With a Duration of 30 and half the work done, 15 seconds remain.
    /// </summary>
    public float RemainingDuration => Duration * (1 - Progress);

    public void StartJob()
    {
        model.timeElapsed = 0;
        model.speedLevel = 0;
        IsWorking = true;
        listener?.OnBuildJobStarted();
    }

    public void Tick(float deltaTime)
    {
        if (!IsWorking)
            return;
        // Elapsed time is work, not clock time: half a second at factor 2 adds 1.
        model.timeElapsed += SpeedFactor * deltaTime;
        if (model.timeElapsed >= model.duration)
            FinishJob();
        else
            listener?.OnBuildJobUpdated(Progress);
    }

    public void FinishJob()
    {
        if (!IsWorking)
            return;
        // The listener hears of the end while IsWorking is still true. It is let go afterwards, so
        // a finished job reports nothing more.
        listener?.OnBuildJobFinished();
        model.speedLevel = 0;
        IsWorking = false;
        listener = null;
    }

    public void SpeedUp() => SetSpeedLevel(model.speedLevel + 1);

    public void SpeedDown() => SetSpeedLevel(model.speedLevel - 1);

    public void SetSpeedLevel(int level)
    {
        // Steps beyond either end stay at that end, and the listener is told even if the level
        // didn't change.
        model.speedLevel = Math.Clamp(level, 0, model.speedFactors.Length - 1);
        listener?.OnBuildJobSpeedChanged(model.speedLevel);
    }

    public BuildJobSaveModel Save() =>
        new() { duration = model.duration, timeElapsed = model.timeElapsed, speedLevel = model.speedLevel };

    /// <summary>Goes on where a stored build was. Its duration is the one that designers want today.</summary>
    public void Load(BuildJobSaveModel saveModel)
    {
        model.speedLevel = Math.Clamp(saveModel.speedLevel, 0, model.speedFactors.Length - 1);
        model.timeElapsed = saveModel.timeElapsed;
        // Today's duration may be shorter than the stored one: 90 seconds done of a former 120
        // finish at once if 60 are enough now.
        if (model.timeElapsed >= model.duration)
        {
            listener?.OnBuildJobFinished();
            return;
        }
        IsWorking = true;
        listener?.OnBuildJobStarted();
        listener?.OnBuildJobUpdated(Progress);
    }
}
