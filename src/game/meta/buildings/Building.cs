using orvanta.resources;
using Orvanta.Core;

namespace orvanta.buildings;

/// <summary>A building that the player owns, together with its kind. It has no state of its own, so it always shows the engine's.</summary>
/// <remarks>A level outside one of the template's lists reads that list's nearest entry.</remarks>
public sealed class Building(BuildingStaticModel template, BuildingDynamicModel data) : IModel
{
    public Building() : this(new(), new()) { }

    public delegate Building Factory(BuildingStaticModel template, BuildingDynamicModel data);

    public BuildingStaticModel Template { get; set; } = template;

    public BuildingDynamicModel Data { get; set; } = data;

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public string TemplateId => Template.id;

    /// <summary>The highest completed level; -1 while the building is being created.</summary>
    public int Level => Data.level;

    public int StoredResources => Data.storedResources;

    public int LastProductionTime => Data.lastProductionTime;

    public int StartBuildTime => Data.startBuildTime;

    public bool IsBuilding => Data.bIsBuilding != 0;

    public bool IsBoosted => Data.bIsBoosted != 0;

    public int BoostStartTime => Data.boostStartTime;

    public string Name => Template.name;

    public int Width => Template.width;

    public int Height => Template.height;

    public string Category => Template.category;

    public string WorkerRequired => Template.worker_required;

    public int MaxLevel => Template.build_duration.Length - 1;

    public int BoostDuration => Template.boost_duration;

    public double BoostFactor => Template.boost_factor;

    public void Init(BuildingStaticModel template, BuildingDynamicModel data) => (Template, Data) = (template, data);

    /// <param name="resourceIndex">0 or 1: a level has two costs.</param>
    public string GetBuildResource(int level, int resourceIndex) => GetCost(level, resourceIndex).Resource;

    /// <inheritdoc cref="GetBuildResource"/>
    public int GetBuildCost(int level, int resourceIndex) => GetCost(level, resourceIndex).Amount;

    public int GetBuildDuration(int level) => Template.DurationOf(level);

    public int GetExperienceReward(int level) => Template.experience_reward.At(level);

    public int GetMainBuildingRequirement(int level) => Template.MainBuildingLevelFor(level);

    public int GetMaxPerMainBuildingLevel(int mainBuildingLevel) => Template.max_per_main_building_level.At(mainBuildingLevel);

    public string GetResourceProduced(int level) => Template.resource_produced.At(level);

    public int GetResourceProduction(int level) => Template.resource_production.At(level);

    public int GetResourceStorage(int level) => Template.resource_storage.At(level);

    public int GetBoostCost(int level) => Template.boost_cost.At(level);

    (string Resource, int Amount) GetCost(int level, int resourceIndex) =>
        resourceIndex is 0 or 1 ? Template.CostsOf(level)[resourceIndex] : (ResourcesWarehouse.None, 0);
}
