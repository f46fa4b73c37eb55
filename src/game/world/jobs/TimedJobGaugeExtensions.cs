using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.TimedJobs;

/// <summary>Hangs a gauge over a place of work. The job itself starts, fills and finishes it.</summary>
public static class TimedJobGaugeExtensions
{
    const double SecondsToFade = 1;

    /// <param name="job">The work.</param>
    /// <param name="place">Without one nothing is shown.</param>
    /// <param name="icon">The picture of what is made there.</param>
    public static void ShowGaugeAt(this TimedJobController job, Transform? place, string icon)
    {
        if (place is null)
            return;
        var gauge = job.SpawnInWorld();
        gauge.Position = place.Position;
        (gauge as KinetraTimedJobView)?.ShowIcon(icon);
    }

    /// <summary>Leaves the gauge the time to show that the work is done.</summary>
    public static void RemoveGaugeSoon(this TimedJobController job, Tweens tweens) =>
        tweens.Sequence().AppendInterval(SecondsToFade).Append(job.DespawnFromWorld);
}
