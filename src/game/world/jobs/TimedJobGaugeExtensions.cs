using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.TimedJobs;

/// <summary>Hangs a gauge over a place of work. The job itself starts, fills and finishes it.</summary>
public static class TimedJobGaugeExtensions
{
    const double SecondsToFade = 1;

    public static void ShowGaugeAt(this TimedJobController job, Transform? place)
    {
        if (place is not null)
            job.SpawnInWorld().Position = place.Position;
    }

    /// <summary>Leaves the gauge the time to show that the work is done.</summary>
    public static void RemoveGaugeSoon(this TimedJobController job, Tweens tweens) =>
        tweens.Sequence().AppendInterval(SecondsToFade).Append(job.DespawnFromWorld);
}
