using orvanta.buildings;
using Orvanta.Messaging;

namespace Orvanta.Core;

public readonly record struct BuildingCreatedEvent(Building building) : IMessageBusEvent;

/// <summary>A building's creation or level-up has ended.</summary>
public readonly record struct BuildingFinishedEvent(Building building) : IMessageBusEvent;

/// <summary>
/// Announces new and finished buildings on the message bus, and finishes the constructions whose time is up. It polls, so it also
/// notices what a reply of the server has changed. It is silent until it is enabled.
/// </summary>
public sealed class BuildingsEventsDispatcher(
    IWarehouse<Building> warehouse, IMessageBusGlobalSubscriber messageBus, BuildingSystem buildingSystem, GameTime gameTime)
    : IInitializable, ITickable
{
    /// <summary>Seconds between two checks.</summary>
    public float checkCycle = 1;

    readonly Dictionary<string, BuildingStateNode> buildingsStateHistory = [];
    bool isInitialized;
    bool isEnabled;
    float timeElapsed;

    /// <summary>The buildings that are there now are not announced as new.</summary>
    public void Initialize()
    {
        if (isInitialized)
            return;

        (isInitialized, timeElapsed) = (true, 0);
        UpdateHistory();
    }

    public void Enable() => (isEnabled, timeElapsed) = (true, 0);

    public void Disable() => isEnabled = false;

    public void Tick()
    {
        if (!isEnabled || !isInitialized)
            return;
        if (timeElapsed < checkCycle)
        {
            timeElapsed += gameTime.Delta;
            return;
        }

        timeElapsed = 0;
        CheckForEvents();
    }

    void CheckForEvents()
    {
        // A copy, because a subscriber may create buildings.
        foreach (var building in warehouse.ToArray())
        {
            CheckIsNew(building);
            CheckFinishedBuilding(building);
        }
        UpdateHistory();
    }

    void CheckIsNew(Building building)
    {
        if (!buildingsStateHistory.ContainsKey(building.Id))
            messageBus.Notify(new BuildingCreatedEvent(building));
    }

    void CheckFinishedBuilding(Building building)
    {
        if (!buildingsStateHistory.TryGetValue(building.Id, out var lastSeen))
            return;
        if (building.IsBuilding ? TryFinish(building) : lastSeen.isBuilding)
            messageBus.Notify(new BuildingFinishedEvent(building));
    }

    bool TryFinish(Building building) =>
        buildingSystem.CalculateBuildRemainingTime(building.Id, building.Level + 1) <= 0
        && buildingSystem.FinishBuild(building.Id, spendResources: true) == ErrorCodes.BuildingsNone;

    void UpdateHistory()
    {
        foreach (var building in warehouse)
            buildingsStateHistory[building.Id] = new(building.IsBuilding);
    }

    readonly record struct BuildingStateNode(bool isBuilding);
}
