using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>Whether a research can begin; all but the first answer refuse it.</summary>
public enum eInvestigationAvailableResult { AVAILABLE, BUILDING_UPGRADING, NOT_AVAILABLE }

/// <summary>The studio's laboratory, which works on one research at a time.</summary>
public interface IInvestigationsService
{
    bool IsAnyInvestigationInProcess { get; }

    int NumberOfInvestigators { get; }

    int InvestigationBuildingLevel { get; }

    /// <summary>What is being researched now.</summary>
    KinetraInvestigationController? CurrentInvestigation { get; }

    /// <summary>Asks for a free laboratory, the prices and the statistics. The previous research is left to the menus.</summary>
    eInvestigationAvailableResult CanStartInvestigation(KinetraInvestigationController investigation);

    /// <summary>Whether the player could begin something at once.</summary>
    bool CanStartAnyInvestigation();

    /// <summary>Pays idea points and money, and begins. Premium research is bought in its popup instead.</summary>
    void StartInvestigation(KinetraInvestigationController investigation);

    /// <summary>Ends the running research before its time.</summary>
    void FinishInvestigation(KinetraInvestigationController investigation);

    /// <summary>Researchers have come or gone: count them anew.</summary>
    void InvalidateNumberOfInvestigators();

    /// <summary>Looks anew at the level of the research building when it is next asked for.</summary>
    void InvalidateInvestigationBuildingLevel();

    /// <summary>What all levels of all research cost together, by their prices in money.</summary>
    double GetAllInvestigationsIdeaPointsPrice();

    /// <summary>Whether the laboratory still has something that brings such a bonus.</summary>
    bool CanStillFind(eBonusType bonus);

    KinetraInvestigationController? Find(string id);

    List<KinetraInvestigationController> Find(eInvestigationType type);
}
