using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

public interface ICreateAFilmStaffPopupEventsListener
{
    /// <summary>Casts somebody in the role that is open. Whoever is cast already leaves the film instead.</summary>
    void OnStaffHired(MovieWorkerController worker);
}

/// <summary>Remembers which role is being cast.</summary>
public sealed class CreateAFilmStaffPopupController : MenuController<CreateAFilmStaffPopup>, ICreateAFilmStaffPopupEventsListener
{
    FilmController film = null!;
    eKinetraPeopleType peopleType;
    int workerIndex;

    [Inject]
    ICreateAFilmMenu CreateAFilmMenu { get; set; } = null!;

    public void Show(FilmController film, eKinetraPeopleType peopleType, int workerIndex)
    {
        (this.film, this.peopleType, this.workerIndex) = (film, peopleType, workerIndex);
        menu.SetData(film, peopleType);
        menu.Refresh();
        ShowMenu();
    }

    public void OnStaffHired(MovieWorkerController worker)
    {
        if (peopleType == eKinetraPeopleType.DIRECTOR)
            film.SetDirector(worker);
        else if (peopleType == eKinetraPeopleType.ACTOR)
            film.SetActor(worker, workerIndex);
        CreateAFilmMenu.Refresh();
    }
}
