using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Has the scenery of a film built, and calls "action" when it stands.</summary>
public sealed class FilmThematicSubController(FilmController film, KinetraTimedJobsSettings jobs) : ITimedJobEventsListener
{
    /// <summary>If the set's builders are at work already, the end of their job serves.</summary>
    public void StartThematicBuildJob()
    {
        var scenery = film.Local!.ZoneThematicSet;
        scenery.SetExternalListener(this);
        scenery.StartBuildingSet(jobs.GetJobDuration(eKinetraTimedJobType.THEMATIC_SET_BUILDING));
    }

    public void OnJobStarted(TimedJobController job) { }

    public void OnJobProgress(TimedJobController job) { }

    public void OnJobFinished(TimedJobController job)
    {
        film.Local!.ZoneThematicSet.SetExternalListener(null);
        film.SetState(eFilmState.RECORDING);
    }
}
