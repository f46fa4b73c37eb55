using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Opens the list of released films and their analyses.</summary>
public sealed class FilmingListsHacks : Hacks
{
    [Inject]
    AnalysisMenuController AnalysisMenu { get; set; } = null!;

    public void ShowUpgradesMenu()
    {
        AnalysisMenu.ShowMenu();
        Log.Info("#HACK# Showing Filming Lists Menu");
    }
}
