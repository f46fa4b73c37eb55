using Orvanta.Core;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Kinetra.Modules.SpecialEvents;

/// <summary>Makes events, and knows which answers the studio is able to give.</summary>
public interface ISpecialEventsService
{
    /// <summary>Any of the designed events, for a film in production.</summary>
    SpecialEventController CreateSpecialEvent(int filmId);

    bool IsOptionAvailable(string optionId);
}

public sealed class SpecialEventsService(
    ISpecialEventStaticModelsService designs,
    IStatisticsSystem statistics,
    Func<SpecialEventModel, SpecialEventController> createController,
    Random random) : ISpecialEventsService
{
    public SpecialEventController CreateSpecialEvent(int filmId) =>
        createController(new SpecialEventModel(designs.FindEvent(random.Pick(designs.SpecialEventIds)), filmId));

    public bool IsOptionAvailable(string optionId)
    {
        var option = designs.FindOption(optionId);
        return option.prerequisites.Zip(option.prerequisitesValues).All(needed => statistics.GetInt(needed.First) >= needed.Second)
            && option.rewards.All(rewardId => designs.FindReward(rewardId) is not null);
    }
}
