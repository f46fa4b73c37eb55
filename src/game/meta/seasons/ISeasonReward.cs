namespace Orvanta.Core.Game.Base.Model.Seasons;

/// <summary>What a season pays for a place in a ranking. It goes by rating if it has one, else by position, else by percentage.</summary>
public interface ISeasonReward : IModel
{
    SeasonRewardStaticModel Template { get; }

    /// <summary>The best this many percent earn it.</summary>
    int Percentage { get; }

    /// <summary>The best this many players earn it.</summary>
    int Position { get; }

    int MinElo { get; }

    /// <summary>The first rating that is too high for it.</summary>
    int MaxElo { get; }

    string Rank { get; }

    string GachaId { get; }

    void AssociateWith(SeasonRewardStaticModel template);

    /// <summary>"none" outside the list.</summary>
    string GetResourceName(int index);

    int GetResourceAmount(int index);

    /// <summary>Empty outside the list.</summary>
    string GetItemName(int index);

    int GetItemAmount(int index);
}

public delegate ISeasonReward SeasonRewardFactory();
