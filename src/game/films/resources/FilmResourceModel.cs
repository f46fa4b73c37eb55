using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>How many units of a resource a film needs and has.</summary>
public sealed class FilmResourceModel(FilmResourceStaticModel staticModel)
{
    public FilmResourceStaticModel staticModel { get; } = staticModel;

    public eFilmResourceType Type { get; } = staticModel.id.ToEnumType<eFilmResourceType>();

    public int AssignedFilmID { get; private set; }

    public int PointsInvested { get; private set; }

    public int MaxInvestedPointsAllowed { get; private set; }

    /// <summary>What its own focus points call for.</summary>
    public int BaseGoalProductAmount { get; private set; }

    /// <summary>What the film's other resources call for.</summary>
    public int SpreadGoalProductAmount { get; private set; }

    public int TotalGoalProductAmount => BaseGoalProductAmount + SpreadGoalProductAmount;

    public int CurrentProductAmount { get; private set; }

    public int LeftToProduce => TotalGoalProductAmount - CurrentProductAmount;

    /// <summary>Server time. The resource that has waited longest gets the next unit.</summary>
    public int LastProducedTimestamp { get; private set; }

    /// <summary>More than is allowed changes nothing.</summary>
    public void SetPointsInvested(int amount)
    {
        if (amount <= MaxInvestedPointsAllowed)
            PointsInvested = amount;
    }

    public void SetMaxFocusPointsAllowed(int amount) => MaxInvestedPointsAllowed = amount;

    public void SetGoalAmount(int amount) => BaseGoalProductAmount = amount;

    public void SetSpreadGoalAmount(int amount) => SpreadGoalProductAmount = amount;

    public void SetCurrentAmount(int amount) => CurrentProductAmount = amount;

    public void AddAmount(int amount) => CurrentProductAmount += amount;

    public void SetProductionTimestamp(int timestamp) => LastProducedTimestamp = timestamp;

    public void SetFilmID(int filmID) => AssignedFilmID = filmID;
}
