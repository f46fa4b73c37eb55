using Orvanta.Core.Game.Base.Model.Seasons;

namespace Orvanta.Core;

/// <summary>The seasons, each with the rewards that bear its mark.</summary>
public sealed class SeasonsWarehouse(IWarehouse<ISeasonReward> rewards, EngineLog log) : DataWarehouse<ISeason>(log)
{
    protected override bool Resolve(ISeason model)
    {
        foreach (var reward in rewards.Find(reward => reward.Id.Contains(model.PrizesPrefix) && !model.HasReward(reward)))
            model.AddReward(reward);
        return true;
    }
}
