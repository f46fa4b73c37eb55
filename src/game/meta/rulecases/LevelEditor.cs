/*
 * Lets a test state the rules of a building as one chain, such as Level(0).Allows(1).Takes(10).
 * Level and Levels choose the indexes, and each call in the chain writes one value at those
 * indexes of a per-level array and returns the same editor. A later call therefore overwrites an
 * earlier one for the same array.
 */
using orvanta.buildings;

namespace orvanta.unit;

/// <summary>Rewrites levels of a template in place. What a test doesn't name stays as the fixture has it.</summary>
sealed class LevelEditor(BuildingStaticModel template, int[] levels)
{
    public LevelEditor Takes(int seconds) => Write(template.build_duration, seconds);

    /// <summary>How many such buildings a main building of this level allows.</summary>
    public LevelEditor Allows(int buildings) => Write(template.max_per_main_building_level, buildings);

    public LevelEditor Costs(int amount) => Write(template.build_cost_1, amount);

    public LevelEditor Costs(int amount, string resource) => Costs(amount).Write(template.build_resource_1, resource);

    public LevelEditor AndCosts(int amount, string resource) =>
        Write(template.build_cost_2, amount).Write(template.build_resource_2, resource);

    /// <summary>
    /// Zeroes both amounts but leaves the resource names as they were.
    /// </summary>
    public LevelEditor IsFree() => Costs(0).Write(template.build_cost_2, 0);

    public LevelEditor Produces(int perHour, string resource) =>
        Write(template.resource_production, perHour).Write(template.resource_produced, resource);

    public LevelEditor Stores(int units) => Write(template.resource_storage, units);

    public LevelEditor Rewards(int xp) => Write(template.experience_reward, xp);

    /// <summary>
    /// Levels are used as array indexes, so the first level is 0, and one beyond the template's
    /// arrays throws.
    /// </summary>
    LevelEditor Write<T>(T[] perLevel, T value)
    {
        foreach (var level in levels)
            perLevel[level] = value;
        return this;
    }
}

static class LevelEditing
{
    public static LevelEditor Level(this BuildingStaticModel template, int level) => new(template, [level]);

    public static LevelEditor Levels(this BuildingStaticModel template, params int[] levels) => new(template, levels);
}
