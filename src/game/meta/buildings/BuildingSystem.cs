using orvanta.buildings;
using orvanta.coreserver.controllers;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core;

/// <summary>
/// The game's way to the buildings engine. It feeds the engine the server's time and the player's amounts, applies the outcome to the
/// account at once, and then tells the server, whose reply has the last word.
/// </summary>
public sealed partial class BuildingSystem(
    BuildingsController engine,
    IWarehouse<Building> warehouse,
    IWarehouse<Character> characters,
    IGameStaticModel staticModel,
    IGameDynamicModel dynamicModel,
    IAnalyticsProvider analytics,
    UserController account,
    ServerTimeController serverTime,
    CallFactory calls,
    Building.Factory buildingFactory) : IPremiumPrices
{
    /// <summary>In the order of their creation. A canceled creation stays, below level 0, until the next <see cref="Init"/>.</summary>
    public List<Building> buildings { get; } = [];

    /// <summary>The player's own character, who earns the experience; null while there is none.</summary>
    public Character? user => characters.Find(dynamicModel.GetMainCharacter()?.id);

    /// <summary>Loads the engine anew from the game's models. The buildings' warehouse must have been filled.</summary>
    public void Init()
    {
        var records = dynamicModel.GetBuildingsArray();
        engine.Clear();
        engine.SetTemplates(staticModel.Buildings.Select(staticModel.GetBuilding).OfType<BuildingStaticModel>());
        engine.SetData(records);
        engine.resources.InitWithArray(staticModel.GetResourcesArray());

        buildings.Clear();
        buildings.AddRange(records.Select(record => warehouse.Find(record.id)).OfType<Building>());
    }

    public void Update()
    {
        UpdateTime();
        UpdateResources();
    }

    public void UpdateTime() => engine.UpdateTime(serverTime.GetServerTimestamp());

    public void UpdateResources()
    {
        foreach (var resource in staticModel.Resources)
            engine.resources.Set(resource, account.GetResourceAmount(resource));
    }

    /// <summary>As of the last update.</summary>
    public bool CheckBuildCompletion(string id) => engine.CheckBuildCompletion(id);

    /// <param name="level">The level under construction.</param>
    public int CalculateBuildRemainingTime(string id, int level)
    {
        UpdateTime();
        return engine.CalculateBuildRemainingTime(id, level);
    }

    public int CalculateRemainingBoostTime(string id)
    {
        UpdateTime();
        return engine.CalculateRemainingBoostTime(id);
    }

    /// <inheritdoc cref="BuildingsController.UpdateBoostState"/>
    public bool UpdateBoostState(string id)
    {
        Update();
        return engine.UpdateBoostState(id);
    }

    /// <summary>The main building bears the id of its template.</summary>
    public string GetNewBuildingId(string templateId) =>
        templateId == engine.main_building_id ? templateId : RandomIdGenerator.GenerateNewId();

    public int GetMaxCapacity(string resource) =>
        Math.Max(engine.CalculateMaxCapacity(resource), engine.resources.GetDefinition(resource)?.min_warehouse_capacity ?? 0);

    public int GetPremiumForResource(string resourceName, int amount) =>
        engine.resources.CalculateConversionToPremium(resourceName, amount);
}
