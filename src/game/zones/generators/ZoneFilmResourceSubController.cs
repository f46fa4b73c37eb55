/*
 * Produces film resources as a chain of timed jobs, one at a time. Tick starts a job when none is
 * working and the zone has employees; the job then calls back here, as its listener, to report
 * progress and its end. Finishing books the units and clears the job, which lets a later Tick
 * start the next one.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Keeps a workplace busy, unit after unit, as long as it has an employee and a film waits for it.</summary>
public sealed class ZoneFilmResourceSubController(
    ResourceGeneratorZoneController generator,
    IFilmResourcesSystem resources,
    ITimedJobsSystem timedJobs,
    IZonesBonusService bonuses,
    IZoneFilmResourceEventsListener listener,
    Tweens tweens) : KinetraZoneSubController(generator), ITimedJobEventsListener
{
    /// <summary>Seconds; no improvement makes a unit out of nothing.</summary>
    const float ShortestProductionTime = .1f;

    /// <summary>
    /// Stays set after a job has finished, until StartNewJob asks for the next one; the callbacks
    /// work on whatever it holds.
    /// </summary>
    FilmResourceController? currentResource;
    TimedJobController? timedJob;

    public bool IsProducing => timedJob is { IsWorking: true };

    /// <summary>Between two units the employee stays at work.</summary>
    public void Tick()
    {
        if (IsProducing || !zone.Employees.HasEmployees)
            return;
        StartNewJob();
        // IsProducing is read afresh here, since StartNewJob may have found no film to produce
        // for; the workplace then counts as not in use.
        zone.Usage.SetUsing(IsProducing);
    }

    /// <summary>Seconds for one unit.</summary>
    public float GetProductionTime() => Math.Max(
        ShortestProductionTime,
        resources.GetBaseProductionTime(generator.ResourceType) * bonuses.GetResourceGenerationTimeMultiplierBonus(generator));

    /// <summary>Units that one job yields.</summary>
    public int GetProductionGenerated() => resources.GetSingleAmountProduced(generator.ResourceType);

    /// <summary>
    /// The shortest production time keeps the divisor above 0. At 20 seconds this gives 3, and it
    /// can't exceed about 600.
    /// </summary>
    public float GetProductionInOneMinute() => 60 / GetProductionTime();

    public void OnJobStarted(TimedJobController job) =>
        job.ShowGaugeAt(generator.View?.TimedJobView, generator.ResourceType.ToString().ToLowerInvariant());

    public void OnJobProgress(TimedJobController job) => currentResource?.SetProductionProgress(job.Progress);

    public void OnJobFinished(TimedJobController job)
    {
        // Read once, so that the amount added and the amount reported as finished are the same.
        var units = GetProductionGenerated();
        currentResource?.AddProductAmount(units);
        currentResource?.FinishProduction(units);
        job.RemoveGaugeSoon(tweens);
        timedJob = null;
        listener.OnFilmResourceProduced(currentResource, generator);
    }

    void StartNewJob()
    {
        currentResource = resources.GetFilmResourceForNextProduction(generator.ResourceType);
        // No job is created then, so IsProducing stays false and the next Tick with an employee
        // asks again.
        if (currentResource is null)
            return;
        // Fixed for the whole unit: the resource and the job get the same duration, and a bonus
        // that changes meanwhile counts from the next unit on.
        var duration = GetProductionTime();
        currentResource.SetProductionTime(duration);
        currentResource.StartProduction();
        currentResource.SetProductionProgress(0);
        timedJob = timedJobs.Create(duration, [], this);
        timedJob.Start();
    }
}
