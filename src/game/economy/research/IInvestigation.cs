namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>Something that the studio can research, level by level.</summary>
public interface IInvestigation
{
    int Level { get; }

    bool IsAtMaxLevel { get; }

    /// <summary>0 to 1 while it is being researched.</summary>
    float CurrentResearchProgress { get; }

    bool MeetTheRequirements(int level);

    /// <summary>Whether the one that it builds upon is complete.</summary>
    bool PreviousInvestigationResearched();
}
