/*
 * Opens the premiere for a film's earnings and acts on what the menu reports. Show keeps the
 * earnings because the start click brings none along, and ReleaseFilm needs them.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>Releases the film at the end of its premiere, and tells waiting dialogs when a step has played out.</summary>
public sealed class ReleaseFilmMenuController(IFilmReleaseService filmReleaseService, IDialogEventService dialogService)
    : MenuController<ReleaseFilmMenu>, IReleaseFilmMenuEventsListener
{
    FilmEarningsData earningsData;

    public void Show(FilmEarningsData earnings)
    {
        earningsData = earnings;
        menu.SetData(earnings);
        ShowMenu();
    }

    public void OnStartButtonClicked()
    {
        filmReleaseService.ReleaseFilm(earningsData);
        HideMenu();
    }

    public void OnCriticsAnimationFinished() => dialogService.SendEvent(TutorialConstants.MENU_ANIMATION_FINISHED);

    /// <summary>
    /// The same event as after the critics, so it does not tell a dialog which of the two steps has
    /// ended.
    /// </summary>
    public void OnRevenueAnimationFinished() => dialogService.SendEvent(TutorialConstants.MENU_ANIMATION_FINISHED);
}
