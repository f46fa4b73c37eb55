namespace orvanta.buildings;

/// <summary>A kind of building. Every list is indexed by level; level 0 is the one that a creation builds.</summary>
public sealed class BuildingStaticModel
{
    public string id = "";
    public string name = "";
    public int width;
    public int height;
    public string category = "";

    /// <summary>The kind of worker that construction keeps busy, or "none".</summary>
    public string worker_required = "";

    public string[] build_resource_1 = [];
    public int[] build_cost_1 = [];
    public string[] build_resource_2 = [];
    public int[] build_cost_2 = [];

    /// <summary>Seconds; a negative time marks a level that can't be built.</summary>
    public int[] build_duration = [];

    public int[] experience_reward = [];

    /// <summary>The level that the main building must have; null when there is no such rule.</summary>
    public int[]? main_building_requeriment;

    public int[] max_per_main_building_level = [];
    public string[] resource_produced = [];

    /// <summary>Per hour; 0 marks a level that only stores.</summary>
    public int[] resource_production = [];

    public int[] resource_storage = [];
    public int[] boost_cost = [];
    public int boost_duration;
    public double boost_factor;
    public bool produce_when_full;
}
