using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>A research: what each level costs, how long it takes, and what must be reached before.</summary>
public class InvestigationStaticModel
{
    public string Id = "";
    public string Bonus = "";

    /// <summary>Names of statistics, a group for each level: [[],[a,b],[c]].</summary>
    public string? prerequisitesRaw
    {
        get;
        set => prerequisitesToLevelUp = RequisitesUtils.GetRequisitesFormatted(field = value) ?? [];
    }

    public string[][] prerequisitesToLevelUp { get; private set; } = [];

    /// <summary>What each of them must reach.</summary>
    public float[][]? prerequisitesGoalsRaw
    {
        get;
        set => prerequisitesGoalsToLevelUp = [.. (field = value ?? []).Select(RoundAll)];
    }

    public int[][] prerequisitesGoalsToLevelUp { get; private set; } = [];

    /// <summary>Price of reaching each level. There are as many levels as prices, less one.</summary>
    public float[] LevelUpCost = [];

    /// <summary>Seconds to reach each level.</summary>
    public int[] LevelUpTime = [];

    public string[]? Parents;

    static int[] RoundAll(float[] goals) => [.. goals.Select(goal => (int)MathF.Round(goal))];
}

public enum eInvestigationType { UNKNOWN, ECONOMY, MOVIES, BUILDING }

/// <summary>A research of the film studio, paid in idea points as well.</summary>
public sealed class KinetraInvestigationStaticModel : InvestigationStaticModel
{
    /// <summary>The page of the research menu.</summary>
    public eInvestigationType type;

    /// <summary>Price of the step from each level to the next.</summary>
    public int[] ideaPointsCost = [];

    /// <summary>The research that must be complete before; empty when there is none.</summary>
    public string previousInvestigation = "";

    /// <summary>Whether the price of a level is in money or in gems.</summary>
    public eCurrencyType currencyType;
}
