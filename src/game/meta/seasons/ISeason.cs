namespace Orvanta.Core.Game.Base.Model.Seasons;

/// <summary>A time in which players compete, and what it pays in the end.</summary>
public interface ISeason : IModel
{
    /// <summary>Rewards whose id contains it belong to the season.</summary>
    string PrizesPrefix { get; }

    void AddReward(ISeasonReward reward);

    bool HasReward(ISeasonReward reward);
}

public interface ISeasonReward : IModel;
