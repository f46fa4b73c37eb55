/*
 * Holds the film and the role being cast, opens the popup for them and writes the choice into the
 * film. Show must come before the other calls, since it sets the film they work on. OnStaffHired
 * changes the cast and refreshes the film menu but leaves the popup open, so its caller goes on
 * with ShowNextRole or closes with HideMenu.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

public interface ICreateAFilmStaffPopupEventsListener
{
    /// <summary>Casts somebody in the role that is open. Whoever is cast already leaves the film instead.</summary>
    void OnStaffHired(MovieWorkerController worker);

    /// <summary>Goes on with the next open role that somebody could take, and closes the popup after the last.</summary>
    void ShowNextRole();

    Sequence HideMenu();
}

/// <summary>Remembers which role is being cast.</summary>
public sealed class CreateAFilmStaffPopupController : MenuController<CreateAFilmStaffPopup>, ICreateAFilmStaffPopupEventsListener
{
    FilmController film = null!;
    eKinetraPeopleType peopleType;
    int workerIndex;

    [Inject]
    ICreateAFilmMenu CreateAFilmMenu { get; set; } = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    public void Show(FilmController film, eKinetraPeopleType peopleType, int workerIndex)
    {
        this.film = film;
        ShowRole(peopleType, workerIndex);
        ShowMenu();
    }

    public void OnStaffHired(MovieWorkerController worker)
    {
        // The index only matters for an actor. With any other trade the film stays as it is,
        // though the menu is still refreshed.
        if (peopleType == eKinetraPeopleType.DIRECTOR)
            film.SetDirector(worker);
        else if (peopleType == eKinetraPeopleType.ACTOR)
            film.SetActor(worker, workerIndex);
        CreateAFilmMenu.Refresh();
    }

    public void ShowNextRole()
    {
        // False sorts before true, so roles of the current trade come first: after an actor, the
        // next empty actor role is offered before an empty director's chair, although OpenRoles
        // yields the director first.
        var roles = OpenRoles().Where(role => HasCandidate(role.Type)).OrderBy(role => role.Type != peopleType);
        if (roles.ToList() is [var (type, role), ..])
            ShowRole(type, role);
        else
            HideMenu();
    }

    /// <summary>
    /// Stores the role along with showing it, so that OnStaffHired writes to the role the player
    /// sees.
    /// </summary>
    void ShowRole(eKinetraPeopleType type, int role)
    {
        (peopleType, workerIndex) = (type, role);
        menu.SetData(film, type, role);
    }

    IEnumerable<(eKinetraPeopleType Type, int Role)> OpenRoles()
    {
        if (film.Director is null)
            yield return (eKinetraPeopleType.DIRECTOR, 0);
        // IndexOf gives -1 when no slot is empty, which fails the pattern. Only the first empty
        // slot is yielded: a cast of somebody, null, null gives role 1.
        if (film.model.actors.IndexOf(null) is >= 0 and var role)
            yield return (eKinetraPeopleType.ACTOR, role);
    }

    bool HasCandidate(eKinetraPeopleType type) =>
        ContactList.GetAllWorkersOfType(type).Any(worker => worker.MovieWorkerModel is { IsWorkingOnFilm: false, IsPreselected: false });
}
