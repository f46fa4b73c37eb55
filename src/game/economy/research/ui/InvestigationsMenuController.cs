using Orvanta.Core;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Leads from the list of researches to the one that the player picks.</summary>
public sealed class InvestigationsMenuController(InvestigationPopupController popup)
    : MenuController<InvestigationsMenu>, IInvestigationsMenuController, IInvestigationsMenuListener
{
    public void OnInvestigationSelected(KinetraInvestigationController investigation) => Show(investigation);

    public void Show(eInvestigationType type)
    {
        menu.ShowSubsection(type);
        ShowMenu();
    }

    public void Show(KinetraInvestigationController investigation) => popup.Show(investigation);

    /// <summary>A research has begun or ended: whichever of the two menus is open shows it.</summary>
    public void Refresh()
    {
        if (menu.Object.IsActive)
            menu.ReSpawnWidgets();
        if (popup.menu.Object.IsActive)
            popup.menu.Refresh();
    }

    protected override void InitializeInternal() => menu.SetData(this);
}
