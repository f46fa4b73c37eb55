using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

public enum ePresetType { LENGTH, GENRE, THEME }

/// <summary>Hears which card the player has picked.</summary>
public interface IPresetSelectionPopupEventsListener
{
    void OnLengthSelected(eFilmLengthType lengthType);

    void OnGenreSelected(eGenreStat genreStat);

    void OnThematicSelected(eThematicType thematicType);
}

/// <summary>Writes each pick into the film at once, so that the player sees what it would mean.</summary>
public sealed class PresetSelectionPopupController : MenuController<PresetSelectionPopup>, IPresetSelectionPopupEventsListener
{
    public void Show(FilmController film, ePresetType presetType)
    {
        menu.SetData(film, presetType);
        Refresh();
        ShowMenu();
    }

    public void Refresh() => menu.Refresh();

    public void OnLengthSelected(eFilmLengthType lengthType) => menu.Film.SetLength(lengthType);

    public void OnGenreSelected(eGenreStat genreStat) => menu.Film.SetGenre(genreStat);

    /// <summary>Actors for whom the theme has no role are free for other films again.</summary>
    public void OnThematicSelected(eThematicType thematicType)
    {
        var cast = menu.Film.Actors.ToList();
        menu.Film.SetMainThematic(thematicType);
        foreach (var actor in cast.Except(menu.Film.Actors))
            actor.MovieWorkerModel.SetPreselected(false);
    }
}
