/*
 * Finds the duration for a kind of work in a list of settings.
 */
namespace Orvanta.Kinetra.Modules.TimedJobs;

public enum eKinetraTimedJobType { DEFAULT, THEMATIC_SET_BUILDING }

/// <summary>How long the studio's kinds of work take.</summary>
public sealed class KinetraTimedJobsSettings
{
    public TimedJobDurationSetting[] durations { get; init; } = [];

    /// <summary>
    /// The first setting of the type counts. A type without one gets 0, and such a job ends at its
    /// first tick.
    /// </summary>
    public float GetJobDuration(eKinetraTimedJobType jobType) =>
        Array.Find(durations, setting => setting.jobType == jobType)?.duration ?? 0;
}

public sealed record TimedJobDurationSetting(eKinetraTimedJobType jobType, float duration);
