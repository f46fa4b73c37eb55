using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.VideoProfits;

namespace Orvanta.Kinetra.Modules;

/// <summary>For a studio that lives on its buildings alone: no research, no managers and no advertising add to what it earns.</summary>
public sealed class NoBoosts :
    IInvestigationsService, IManagerService, IKinetraManagerService, IKinetraManagerMultipliersService, IVideoProfitsService
{
    public bool IsAnyInvestigationInProcess => false;

    public IInvestigation? CurrentInvestigation => null;

    public bool IsActive => false;

    public bool CanStartAnyInvestigation() => false;

    public double GetAllInvestigationsIdeaPointsPrice() => 0;

    public void InvalidateNumberOfInvestigators() { }

    public void InvalidateInvestigationBuildingLevel() { }

    public void InitializeScene(SceneObject managersView) { }

    public void CheckRemovedManagers() { }

    public float GetTotalActorPerformanceBonus() => 0;

    public float GetTotalDirectorPerformanceBonus() => 0;

    public float GetProfitsBonus() => 0;
}
