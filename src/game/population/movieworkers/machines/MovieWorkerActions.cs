using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>Whether the worker's film is in production and has come exactly so far.</summary>
public sealed class IsFilmAssignedAtState : MovieWorkerControllerConditionalAction
{
    public eFilmState state { get; init; }

    protected override bool Condition =>
        Films.FilmsInProduction.GetValueOrDefault(PeopleController.MovieWorkerModel.CurrentFilmID)?.model.state == state;

    [Inject]
    IFilmsSystem Films { get; set; } = null!;
}

public sealed class IsMovieWorkerWorkingOnFilm : MovieWorkerControllerConditionalAction
{
    protected override bool Condition => PeopleController.MovieWorkerModel.IsWorkingOnFilm;
}

/// <summary>Walks back to where the crew of the film set arrives. The state lasts until "NAVIGATION_COMPLETED".</summary>
public sealed class MovieWorkerGoToSpawnPoint : MovieWorkerControllerAction
{
    protected override void OnEnter()
    {
        if (Zone is LocalZoneController { LocalView: { } set })
            PeopleController.Navigation.MoveTo(set.MovieWorkersSpawnPoint.Position);
        else
            PeopleController.SendEvent(PeopleNavigationSubController.NAVIGATION_COMPLETED_EVENT);
    }
}

/// <summary>Leaves the city, but stays among the studio's contacts.</summary>
public sealed class MovieWorkerDespawn : MovieWorkerControllerAction
{
    protected override void OnEnter()
    {
        PeopleController.DespawnFromWorld();
        Finish();
    }
}

/// <summary>A step of those who have come by car.</summary>
public abstract class MovieWorkerCarAction : MovieWorkerControllerAction
{
    protected VehicleController? Car => Vehicles.Find(PeopleController.MovieWorkerModel.vehicleAssignedID);

    [Inject]
    IVehiclesSystem Vehicles { get; set; } = null!;
}

public sealed class HasCar : MovieWorkerControllerConditionalAction
{
    protected override bool Condition => PeopleController.MovieWorkerModel.vehicleAssignedID != MovieWorkerModel.None;
}

public sealed class MovieWorkerGoToCar : MovieWorkerCarAction
{
    protected override void OnEnter()
    {
        if (Car?.View is { } car)
            PeopleController.Navigation.MoveTo(car.DoorPoint.Position);
        Finish();
    }
}

/// <summary>Gets in and is driven away.</summary>
public sealed class MovieWorkerDespawnInCar : MovieWorkerCarAction
{
    protected override void OnEnter()
    {
        PeopleController.DespawnFromWorld();
        Car?.SendEvent(VehicleEvents.GoToExit);
        Finish();
    }
}

/// <summary>Tells the worker's machines how long designers let an actor play.</summary>
public sealed class SetMinMaxRandom : MovieWorkerControllerAction
{
    public const string Shortest = "minActorPlayTime", Longest = "maxActorPlayTime";

    [Inject]
    RecordingSimulationSettings Settings { get; set; } = null!;

    protected override void OnEnter()
    {
        PeopleController.Fsm?.SetGlobalFloat(Shortest, Settings.minActorPlayTime);
        PeopleController.Fsm?.SetGlobalFloat(Longest, Settings.maxActorPlayTime);
        Finish();
    }
}
