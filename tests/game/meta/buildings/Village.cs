using orvanta.buildings;
using orvanta.resources;

namespace Orvanta.Game.Tests.Meta.Buildings;

/// <summary>Design data for the buildings engine. A minute, or 100 of a resource, is worth a gem.</summary>
static class Village
{
    public const string Hall = "MAIN_BUILDING";

    public static ResourceStaticModel[] Resources() =>
    [
        new() { id = "gems", premium = true },
        new() { id = "builder" },
        Priced("time", perGem: 60),
        Priced("wood", perGem: 100),
        Priced("gold", perGem: 100),
    ];

    /// <summary>Each has three levels. The hall is free and takes no time; the others take a builder and a minute for each level.</summary>
    public static BuildingStaticModel[] Templates()
    {
        var hall = Template(Hall, "builder", rate: 0, storage: 1);
        (hall.worker_required, hall.build_duration, hall.build_cost_1, hall.build_cost_2) = ("none", [0, 0, 0], [0, 0, 0], [0, 0, 0]);
        var well = Template("WELL", "wood", rate: 60, storage: 100);
        well.produce_when_full = false;
        return [hall, well, Template("MINE", "gold", rate: 60, storage: 100), Template("BARN", "wood", rate: 0, storage: 2000)];
    }

    /// <summary>At time 10,000, with a hall, a builder, 1000 wood, 1000 gold and 100 gems.</summary>
    public static BuildingsController Engine()
    {
        var engine = new BuildingsController { time = 10_000 };
        engine.resources.InitWithArray(Resources());
        engine.SetTemplates(Templates());
        engine.Create(Hall, Hall);
        foreach (var (resource, amount) in new[] { ("builder", 1), ("wood", 1000), ("gold", 1000), ("gems", 100) })
            engine.resources.Set(resource, amount);
        return engine;
    }

    static ResourceStaticModel Priced(string id, int perGem) => new()
    {
        id = id, interpolate_conversion = true, premium_conversion_range = [0, perGem], premium_conversion_value = [0, 1],
        min_warehouse_capacity = 1000,
    };

    static BuildingStaticModel Template(string id, string product, int rate, int storage) => new()
    {
        id = id, name = id.ToLower(), worker_required = "builder",
        build_resource_1 = ["wood", "wood", "wood"], build_cost_1 = [100, 200, 300],
        build_resource_2 = ["gold", "none", "gold"], build_cost_2 = [50, 0, 100],
        build_duration = [60, 60, 60], experience_reward = [10, 20, 30],
        main_building_requeriment = [0, 0, 1], max_per_main_building_level = [1, 2],
        resource_produced = [product], resource_production = [rate], resource_storage = [storage],
        boost_cost = [5], boost_duration = 1800, boost_factor = 2, produce_when_full = true,
    };
}
