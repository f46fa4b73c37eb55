using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Opens the menu in which films are planned, and shows the lengths that they can have.</summary>
public sealed class CreateAFilmHacks : Hacks
{
    [Inject]
    CreateAFilmMenuController Menu { get; set; } = null!;

    [Inject]
    IFilmLengthStaticModelsService LengthDesigns { get; set; } = null!;

    [Inject]
    IFilmLengthService Lengths { get; set; } = null!;

    public void ShowCreateAFilmMenu()
    {
        Menu.Show(settings: null);
        Log.Info("#HACK# Showing CreateAFilm Menu");
    }

    public void ShowFilmLengthStaticModels()
    {
        foreach (var length in LengthDesigns.FilmLengths.Values)
        {
            Log.Info($"id: {length.id} base budget: {length.baseBudget} maximum: {length.maximumFocusPoints}"
                + $" quality: {length.baseQualityObjective} market: {length.baseMarketSize}");
        }
    }

    /// <summary>Shows only that the model can be made.</summary>
    public void CreateAFilmLengthModel() => Lengths.GetLength(eFilmLengthType.AAA);
}
