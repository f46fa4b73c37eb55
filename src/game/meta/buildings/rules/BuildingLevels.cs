using Orvanta.Core;

namespace orvanta.buildings;

/// <summary>What one level of a building makes and holds.</summary>
/// <param name="Rate">Units per hour; 0 for a level that only stores.</param>
readonly record struct LevelOutput(string Resource, int Rate, int Storage, int BoostCost);

/// <summary>Reads templates and buildings level by level. A level outside a list reads the nearest entry.</summary>
static class BuildingLevels
{
    extension<T>(T[] perLevel)
    {
        public int ClampLevel(int level) => Math.Clamp(level, 0, perLevel.Length - 1);

        /// <summary>Unlike <see cref="ArrayExtensions.AtOrNearest"/>, it throws for an empty list: a 0 would make a level free.</summary>
        public T At(int level) => perLevel[perLevel.ClampLevel(level)];
    }

    extension(BuildingStaticModel template)
    {
        public int LastLevel => template.build_cost_1.Length - 1;

        public int DurationOf(int level) => template.build_duration.At(level);

        public int MainBuildingLevelFor(int level) => template.main_building_requeriment is [_, ..] needed ? needed.At(level) : 0;

        public (string Resource, int Amount)[] CostsOf(int level) =>
        [
            (template.build_resource_1.At(level), template.build_cost_1.At(level)),
            (template.build_resource_2.At(level), template.build_cost_2.At(level)),
        ];

        /// <summary>The list of rates says how many levels of production there are.</summary>
        public LevelOutput OutputAt(int level)
        {
            var index = template.resource_production.ClampLevel(level);
            return new(template.resource_produced.At(index), template.resource_production[index],
                template.resource_storage.At(index), template.boost_cost.AtOrNearest(index));
        }

        /// <summary>The list of storages says how many levels of storage there are.</summary>
        public string StoredResourceAt(int level) => template.resource_produced.At(template.resource_storage.ClampLevel(level));
    }

    extension(BuildingDynamicModel building)
    {
        /// <summary>The level that is, or would be, under construction.</summary>
        public int NextLevel => building.level + 1;

        public bool IsUnderConstruction => building.bIsBuilding == 1;

        /// <summary>At least its first level is complete.</summary>
        public bool IsStanding => building.level >= 0;

        /// <summary>Only an open building produces.</summary>
        public bool IsOpen => building.IsStanding && !building.IsUnderConstruction;
    }
}
