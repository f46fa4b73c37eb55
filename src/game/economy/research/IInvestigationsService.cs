namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>The studio's research department.</summary>
public interface IInvestigationsService
{
    /// <summary>What all levels of all research cost together, by their prices in money.</summary>
    double GetAllInvestigationsIdeaPointsPrice();
}
