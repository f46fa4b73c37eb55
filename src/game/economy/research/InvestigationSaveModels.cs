namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>What is saved of one research.</summary>
public sealed record InvestigationSaveModel(string Id, int Level, int TimeFinishLevelUp, bool IsLeveling);

/// <summary>The save's block for all research.</summary>
public sealed class InvestigationSystemSaveModel
{
    public InvestigationSaveModel[] InvestigationSaveModels = [];
}
