/*
 * Presents a SeasonRewardStaticModel as a reward, reading an empty model until AssociateWith
 * supplies one. Names and amounts sit in parallel arrays, so one index must mean the same entry in
 * both.
 */
namespace Orvanta.Core.Game.Base.Model.Seasons;

/// <inheritdoc/>
public sealed class SeasonReward : ISeasonReward
{
    public SeasonRewardStaticModel Template { get; private set; } = new();

    public string Id
    {
        get => Template.id;
        set => Template.id = value;
    }

    public int Percentage => Template.percent;

    public int Position => Template.position;

    public int MinElo => Template.min_elo;

    public int MaxElo => Template.max_elo;

    public string Rank => Template.rank;

    public string GachaId => Template.gacha;

    public void AssociateWith(SeasonRewardStaticModel template) => Template = template;

    public string GetResourceName(int index) => Template.resources.ElementAtOrDefault(index) ?? "none";

    /// <summary>
    /// Gives 0 outside the list, so a name without a matching amount brings nothing.
    /// </summary>
    public int GetResourceAmount(int index) => Template.amounts.ElementAtOrDefault(index);

    public string GetItemName(int index) => Template.items.ElementAtOrDefault(index) ?? "";

    public int GetItemAmount(int index) => Template.item_amounts.ElementAtOrDefault(index);
}
