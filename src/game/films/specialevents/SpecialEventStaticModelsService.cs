/*
 * Looks up events, options and rewards in the design data by id; an unknown event or option id
 * throws, while an unknown reward id is logged and gives null.
 */
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.Game.SpecialEvents;

public sealed class SpecialEventStaticModelsService(KinetraGameStaticModel design) : ISpecialEventStaticModelsService
{
    public string[] SpecialEventIds => [.. design.specialEvents.Keys];

    public SpecialEventStaticModel FindEvent(string eventId) => design.specialEvents[eventId];

    public SpecialEventOptionStaticModel FindOption(string optionId) => design.specialEventOptions[optionId];

    public SpecialEventRewardStaticModel? FindReward(string rewardId)
    {
        if (!design.specialEventRewards.TryGetValue(rewardId, out var reward))
            Debug.LogError($"#SpecialEvents# No Special event reward with id {rewardId} found");
        return reward;
    }

    /// <summary>
    /// OfType drops the nulls that FindReward gives, so rewards a, b and c with b missing from the
    /// data yield a and c.
    /// </summary>
    public List<SpecialEventRewardStaticModel> FindRewardsByOptionId(string optionId) =>
        [.. FindOption(optionId).rewards.Select(FindReward).OfType<SpecialEventRewardStaticModel>()];
}
