/*
 * Carries one job from start to finish and tells its effects, its view and its listener of each
 * step, in that order. Start sets the time to zero, Tick adds to it, and the tick that reaches the
 * duration calls Finish instead of reporting progress. A view is optional and can come or go while
 * the job runs.
 */
namespace Orvanta.TimedJobs;

/// <summary>One piece of work: a set being built, a photo being developed.</summary>
public class TimedJobController(
    TimedJobModel model, ITimedJobSpeedFactorService speedFactorService, ITimedJobEventsListener? listener, ITimedJobViewsPool viewsPool)
{
    public ITimedJobView? view { get; private set; }

    public TimedJobModel model { get; } = model;

    public bool IsWorking { get; private set; }

    public bool IsFinished { get; private set; }

    /// <summary>
    /// 3 of 12 seconds give .25, and time past the end gives 1.
    /// </summary>
    public float Progress => Math.Clamp(model.timeElapsed / model.duration, 0, 1);

    public void Start()
    {
        (IsWorking, IsFinished, model.timeElapsed) = (true, false, 0);
        foreach (var effect in model.effects)
            effect.Start();
        view?.ShowStart();
        listener?.OnJobStarted(this);
    }

    public void Tick(float deltaTime)
    {
        if (!IsWorking || IsFinished)
            return;
        // The factor is asked for at each tick, so a change counts at once. A factor of 2 turns .5
        // seconds into 1.
        model.timeElapsed += speedFactorService.GetSpeedFactor() * deltaTime;
        if (model.timeElapsed >= model.duration)
        {
            Finish();
            return;
        }
        ApplyEffects(Progress);
        view?.ShowProgress(Progress);
        listener?.OnJobProgress(this);
    }

    public void Finish()
    {
        // Finish may also be called before the time is up. A second call does nothing, so the
        // listener isn't told twice.
        if (IsFinished)
            return;
        (IsWorking, IsFinished) = (false, true);
        // The flags are set by now, so effects and listener see a finished job.
        foreach (var effect in model.effects)
            effect.Finish();
        view?.ShowFinish();
        listener?.OnJobFinished(this);
    }

    public void ApplyEffects(float progress)
    {
        foreach (var effect in model.effects)
            effect.Apply(progress);
    }

    public void BindView(ITimedJobView view)
    {
        this.view = view;
        // A view bound to a running job has missed Start, so it is shown the start now.
        if (IsWorking)
            view.ShowStart();
    }

    public void UnbindView() => view = null;

    public virtual ITimedJobView SpawnInWorld()
    {
        BindView(viewsPool.Spawn());
        return view!;
    }

    public virtual void DespawnFromWorld()
    {
        // Kept aside because unbinding clears it. The job lets go of the view before the pool gets
        // it back, so it can't draw on another job's gauge.
        var shown = view;
        UnbindView();
        if (shown is not null)
            viewsPool.Despawn(shown);
    }

    public TimedJobSaveModel Save() =>
        new() { duration = model.duration, speedFactor = model.speedFactor, timeElapsed = model.timeElapsed };

    public void Load(TimedJobSaveModel saveModel)
    {
        (model.speedFactor, model.timeElapsed) = (saveModel.speedFactor, saveModel.timeElapsed);
        if (model.timeElapsed >= model.duration)
        {
            listener?.OnJobFinished(this);
            return;
        }
        // Goes on without Start, which would set the loaded time back to zero.
        IsWorking = true;
        listener?.OnJobStarted(this);
        listener?.OnJobProgress(this);
    }
}
