/*
 * Applies the rewards of a chosen option by giving each one an applicator that suits its type.
 * Applicators are made on first use and kept by reward id, and the film is passed in with each
 * call.
 */
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.Game.SpecialEvents;

public sealed class SpecialEventRewardsService(ISpecialEventStaticModelsService designs, IFilmsSystem films, ICurrencyService currency)
    : ISpecialEventRewardsService
{
    /// <summary>By reward id. An applicator keeps nothing of a film, so one serves them all.</summary>
    readonly Dictionary<string, IRewardApplicator> _rewardApplicators = [];

    /// <summary>
    /// Each applicator holds the design model it was made with; after this, lookups build new ones.
    /// </summary>
    public void Initialize() => _rewardApplicators.Clear();

    public IRewardApplicator GetApplicator(string rewardId)
    {
        if (_rewardApplicators.TryGetValue(rewardId, out var known))
            return known;
        var reward = designs.FindReward(rewardId) ?? throw new KeyNotFoundException($"There is no special event reward {rewardId}.");
        return _rewardApplicators[rewardId] = CreateApplicator(reward);
    }

    /// <summary>
    /// Does nothing while no option is selected. Nothing records that rewards were given, so each
    /// call applies them again.
    /// </summary>
    public void ApplyInstantRewards(SpecialEventController specialEvent)
    {
        if (specialEvent.Model.SelectedOptionId is not { } optionId)
            return;
        // Ids missing from the data are already left out of this list, so GetApplicator does not
        // throw for them here.
        foreach (var reward in designs.FindRewardsByOptionId(optionId))
            GetApplicator(reward.id).ApplyInstantly(specialEvent.Model.FilmId);
    }

    /// <summary>
    /// "all" in any letter case picks the applicator for all unfinished resources; another
    /// externalId names a single one. Types without an arm, such as QUALITY, get
    /// ReleaseRewardApplicator, which changes nothing when applied.
    /// </summary>
    IRewardApplicator CreateApplicator(SpecialEventRewardStaticModel reward) => reward.rewardType switch
    {
        eRewardType.RESOURCE_POINTS when reward.externalId.Equals("all", StringComparison.OrdinalIgnoreCase) =>
            new AllResourcesPointRewardApplicator(reward, films),
        eRewardType.RESOURCE_POINTS => new ResourcePointRewardApplicator(reward, films),
        eRewardType.MONEY => new MoneyRewardApplicator(reward, films, currency),
        eRewardType.HYPE => new HypeRewardApplicator(reward, films),
        _ => new ReleaseRewardApplicator(reward, films),
    };
}
