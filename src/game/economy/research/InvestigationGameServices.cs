using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>Nothing in the studio makes research faster or slower.</summary>
public sealed class InvestigationBuildSpeedService : IInvestigationBuildSpeedService
{
    public float GetBuildSpeedForInvestigation(InvestigationController investigation) => 1;
}

/// <summary>Finds the researches in the design data.</summary>
public sealed class InvestigationStaticModelsService(KinetraGameStaticModel design) : IInvestigationStaticModelsService
{
    public InvestigationStaticModel[] GetStaticModels() => [.. design.investigations.Values];
}
