namespace Orvanta.Kinetra.Modules.SpecialEvents;

/// <summary>Looks events up in the design data.</summary>
public interface ISpecialEventStaticModelsService
{
    string[] SpecialEventIds { get; }

    SpecialEventStaticModel FindEvent(string eventId);

    SpecialEventOptionStaticModel FindOption(string optionId);

    SpecialEventRewardStaticModel? FindReward(string rewardId);

    /// <summary>In the option's order, without those that the data lacks.</summary>
    List<SpecialEventRewardStaticModel> FindRewardsByOptionId(string optionId);
}

/// <summary>Decides when something happens on a film set. At most one event is under way.</summary>
public interface ISpecialEventsSpawnService
{
    SpecialEventController? CurrentEvent { get; }

    void Tick(float deltaTime);
}

public interface ISpecialEventsSpawnEventListener
{
    void OnSpecialEventReady(SpecialEventController specialEvent);

    void OnSpecialEventEnded(SpecialEventController specialEvent);
}
