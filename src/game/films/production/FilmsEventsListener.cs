using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Films;

/// <summary>What the studio does at each step of a film: calls the crew, saves, and keeps signs and menus up to date.</summary>
public sealed class FilmsEventsListener : IFilmsEventsListener
{
    [Inject]
    FilmCrewService Crew { get; set; } = null!;

    [Inject]
    KinetraUISystem UI { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IZoneUsageService ZoneUsage { get; set; } = null!;

    [Inject]
    IDialogEventService Dialogs { get; set; } = null!;

    [Inject]
    StudioJingles Jingles { get; set; } = null!;

    public void OnFilmSetBuildingStarted(FilmController film)
    {
        Crew.CallToSet(film);
        SaveService.Save();
        UI.MainMenu.RefreshCreateButtonState();
        UI.MainMenu.RefreshRecordingWidget();
    }

    public void OnFilmRecordingStarted(FilmController film)
    {
        UpdateFilmsProductionTime();
        UI.RefreshZoneMenu();
    }

    public void OnFilmRecordingFinished(FilmController film)
    {
        SaveService.Save();
        UpdateFilmsProductionTime();
        film.Local?.HideFilmInProcessWidget();
        film.Local?.ShowLocalReadyWidget();
        UI.MainMenu.RefreshCreateButtonState();
        UI.MainMenu.RefreshRecordingWidget();
        UI.RefreshZoneMenu();
        Jingles.Play(Sounds.ProductUnlocked);
        Dialogs.SendEvent(TutorialConstants.StepFilmCompleted);
    }

    /// <summary>
    /// A campaign that still runs ends with its film, and the publicists lay down their work. A save that still held the film would
    /// let it be released twice.
    /// </summary>
    public void OnFilmRemovedFromProduction(FilmController film)
    {
        if (film.HasAnyActiveMarketingCampaign)
            ZoneUsage.UpdateZoneUsage(eKinetraZoneType.MARKETING, false);
        SaveService.Save();
        UI.MainMenu.RefreshCreateButtonState();
    }

    /// <summary>Films share the departments, so one that begins or ends changes the time of the others.</summary>
    void UpdateFilmsProductionTime()
    {
        foreach (var film in Films.Find(film => film.IsRecording))
            film.Resources.UpdateProductionTime();
    }
}
