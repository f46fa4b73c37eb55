namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>The studio's research department.</summary>
public interface IInvestigationsService : IUnbuiltPersistence<InvestigationSystemSaveModel>
{
    bool IsAnyInvestigationInProcess { get; }

    /// <summary>Researchers have come or gone: count them anew.</summary>
    void InvalidateNumberOfInvestigators();

    /// <summary>What is being researched now.</summary>
    IInvestigation? CurrentInvestigation { get; }

    /// <summary>Whether the player could begin something at once.</summary>
    bool CanStartAnyInvestigation();

    /// <summary>What all levels of all research cost together, by their prices in money.</summary>
    double GetAllInvestigationsIdeaPointsPrice();

    /// <summary>Looks anew at the level of the research building when it is next asked for.</summary>
    void InvalidateInvestigationBuildingLevel();
}
