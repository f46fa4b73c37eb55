using System.Collections;
using System.Numerics;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>Shows every film in production as if the game had never been closed.</summary>
public interface IFilmCrewPlacement
{
    void PlaceCrews();
}

/// <summary>Brings directors and actors to their sets: one by one when a film begins, all at once when the game does.</summary>
public sealed class FilmCrewService(IFilmsSystem films, Random random) : IFilmCrewPlacement
{
    const double SecondsBetweenArrivals = .5;

    /// <summary>The routine belongs to the set, so it ends with the city.</summary>
    public void CallToSet(FilmController film) => film.Local?.LocalView?.StartRoutine(ProcessMovieWorkerSpawn(film));

    public void PlaceCrews()
    {
        foreach (var film in films.FilmsInProduction.Values)
            PlaceCrew(film, film.Local!);
    }

    static IEnumerator ProcessMovieWorkerSpawn(FilmController film)
    {
        foreach (var worker in film.Crew.ToList())
        {
            if (film.Local is not { IsFilming: true, LocalView.MovieWorkersSpawnPoint: var entrance })
                yield break;
            worker.SpawnInWorld();
            worker.Navigation.Teleport(entrance.Position, entrance.Rotation);
            yield return Wait.Seconds(SecondsBetweenArrivals);
        }
    }

    void PlaceCrew(FilmController film, LocalZoneController set)
    {
        if (film.IsRecording || film.HasFinishedProduction)
            set.ZoneThematicSet.LoadThematicVisuals();
        foreach (var worker in film.Crew)
            Place(worker, set);
        foreach (var actor in film.Actors)
            Dress(actor, film.IsRecording);
        if (film.IsRecording)
            film.SendEventToMovieWorkers(CrewEvents.ForceActing);
    }

    void Place(MovieWorkerController worker, LocalZoneController set)
    {
        worker.SpawnInWorld();
        worker.Slot.LockAnyOf(set.Slots.FindSlots(slot => slot.IsFree && slot.Type == (int)eSlotType.REST), random);
        if (worker.Slot.CurrentLockedSlot?.view is { } place)
            worker.Navigation.Teleport(place.Position, Quaternion.Identity);
    }

    static void Dress(ActorController actor, bool isRecording)
    {
        if (isRecording)
            actor.Skin.ShowRoleSkin();
        else
            actor.Skin.ShowCommonSkin();
        actor.IsActing = isRecording;
    }
}
