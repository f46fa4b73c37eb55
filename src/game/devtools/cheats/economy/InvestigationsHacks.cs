using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Researches for free, whatever is still missing for it.</summary>
public sealed class InvestigationsHacks : Hacks
{
    [Inject]
    IInvestigationSystem Research { get; set; } = null!;

    [Inject]
    InvestigationsMenuController Menu { get; set; } = null!;

    /// <summary>Raises every node of the tree by one level.</summary>
    public void UnlockAllInvestigations()
    {
        foreach (var node in Research.Investigations.Where(node => !node.Model.IsAtMaxLevel))
        {
            if (!node.Model.IsLeveling)
                node.StartLevelUp();
            if (node.Model.IsLeveling)
                node.FinishLevelUp();
        }
    }

    public void ShowInvestigationsMenu() => Menu.ShowMenu();
}
