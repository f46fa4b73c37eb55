using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>What is decided about a new film before its menu opens.</summary>
/// <param name="defaultLocalId">The film set on which it is shot.</param>
public sealed record CreateAFilmSettings(string defaultLocalId);

/// <summary>Where a film begins.</summary>
public interface ICreateAFilmMenuController
{
    /// <param name="settings">Without them the film is shot on the first set.</param>
    void Show(CreateAFilmSettings? settings);
}

/// <summary>Hears what the player does in the steps of a new film.</summary>
public interface ICreateAFilmMenuEventsListener
{
    void OnNameSet(string name);

    void OnNameRandomizerButtonClicked();

    /// <summary>Anything about the film has changed.</summary>
    void OnResourcePresetSet();
}

/// <summary>Opens an empty page for each new film, and tells the tutorials how far the player has come on it.</summary>
public sealed class CreateAFilmMenuController(IFilmsSystem films, IZonesSystem zones, IDialogEventService dialogEvents)
    : MenuController<CreateAFilmMenu>, ICreateAFilmMenuController, ICreateAFilmMenuEventsListener
{
    const string EVT_NAME_SET = "NAME_SET";
    const string EVT_TUTORIAL_POITNS = "TUTORIAL_POINTS_USED";

    /// <summary>All focus points that a new studio has.</summary>
    const int TutorialPoints = 3;

    public void Show(CreateAFilmSettings? settings)
    {
        menu.SetData(CreateFilm(settings));
        ShowMenu();
    }

    public FilmController CreateFilm(CreateAFilmSettings? settings)
    {
        var film = films.Create();
        if (settings is not null)
            film.SetLocal(zones.Find<LocalZoneController>(zone => zone.ID == settings.defaultLocalId)[0]);
        return film;
    }

    public void OnNameSet(string name)
    {
        menu.Film?.SetName(name);
        menu.Refresh();
        if (!string.IsNullOrEmpty(name))
            dialogEvents.SendEvent(EVT_NAME_SET);
    }

    public void OnNameRandomizerButtonClicked()
    {
        menu.Film?.GenerateRandomName();
        menu.Refresh();
        dialogEvents.SendEvent(EVT_NAME_SET);
    }

    public void OnResourcePresetSet()
    {
        if (menu.Film?.Resources.GetTotalPointsAssigned() == TutorialPoints)
            dialogEvents.SendEvent(EVT_TUTORIAL_POITNS);
    }
}
