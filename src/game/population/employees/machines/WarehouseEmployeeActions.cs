/*
 * Supplies the steps with which a warehouse employee builds the set of a film. The employee's
 * AssignedFilm drives them: it sends the machine to the set, names the film whose state changes
 * after the building, and is cleared at the end. The building itself is a timed job of the set's
 * zone, which reports back to StartBuildingSetJob.
 */
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.TimedJobs;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>A step that only those of the warehouse take.</summary>
public abstract class WarehouseEmployeeControllerAction : PeopleControllerStateAction<WarehouseEmployeeController>;

/// <summary>A question that only those of the warehouse ask themselves.</summary>
public abstract class WarehouseEmployeeConditionalAction : ConditionalPeopleControllerAction<WarehouseEmployeeController>;

public sealed class GoToWarehouseEmployeeSubState : GoToSubState<eWarehouseEmployeeState>;

public sealed class IsAssignedToFilm : WarehouseEmployeeConditionalAction
{
    /// <summary>
    /// NoFilm marks an employee without a film, and UnbindWarehouseEmployeeFromFilm writes the same
    /// value.
    /// </summary>
    protected override bool Condition => PeopleController.AssignedFilm != FilmModel.NoFilm;
}

public sealed class SetAssignedFilmState : WarehouseEmployeeControllerAction
{
    public eFilmState state { get; init; }

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    protected override void OnEnter()
    {
        // If the film is no longer in production, the lookup gives null and nothing is set; the
        // machine still goes on.
        Films.FilmsInProduction.GetValueOrDefault(PeopleController.AssignedFilm)?.SetState(state);
        Finish();
    }
}

/// <summary>Builds the scenery of a film set. The state lasts until "JOB_FINISHED".</summary>
public sealed class StartBuildingSetJob : WarehouseEmployeeControllerAction, ITimedJobEventsListener
{
    [Inject]
    KinetraTimedJobsSettings Settings { get; set; } = null!;

    void ITimedJobEventsListener.OnJobStarted(TimedJobController job) { }

    void ITimedJobEventsListener.OnJobProgress(TimedJobController job) { }

    /// <summary>
    /// Turns the end of the job into the event on which the graph leaves BUILD. OnEnter does not
    /// call Finish, so entering the state does not end it.
    /// </summary>
    void ITimedJobEventsListener.OnJobFinished(TimedJobController job) => PeopleController.SendEvent("JOB_FINISHED");

    protected override void OnEnter()
    {
        if (PeopleController.AssociatedZone.AssociatedZone is not LocalZoneController set)
            return;
        // The listener is set before the job starts, so that even a job that finishes at once is
        // reported.
        set.ZoneThematicSet.SetExternalListener(this);
        set.ZoneThematicSet.StartBuildingSet(Settings.GetJobDuration(eKinetraTimedJobType.THEMATIC_SET_BUILDING));
    }
}

public sealed class UnbindWarehouseEmployeeFromFilm : WarehouseEmployeeControllerAction
{
    protected override void OnEnter()
    {
        PeopleController.AssignedFilm = FilmModel.NoFilm;
        Finish();
    }
}
