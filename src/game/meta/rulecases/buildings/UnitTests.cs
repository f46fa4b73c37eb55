using orvanta.unit;

namespace orvanta.buildings.test;

/// <summary>The cases of the buildings engine. Each begins at time 0 with the main building and the builders' guild at level 0.</summary>
/// <remarks>The fixture prices 10 seconds at 1 gem, 100 wood at 1 gem, and 1000 gold at 5 gems.</remarks>
public sealed partial class UnitTests : BuildingRulesCase
{
    const string Tavern = "TAVERN", BuildersGuild = "BUILDERS_GUILD";
    const string Wood = "wood", Gold = "gold", Gems = "gems", Lives = "lives", Builder = "builder", None = "none";

    BuildingStaticModel tavern = null!;

    public override void setup()
    {
        base.setup();
        var main = Template(MainBuilding);
        main.Level(0).Takes(0);
        controller.main_building_id = main.id;
        GrantCostsOf(main);
        controller.Create(MainBuilding, main.id);
        controller.Create(BuildersGuild, BuildersGuild);
        tavern = Template(Tavern);
    }

    /// <summary>Sets the store to exactly what the first level costs.</summary>
    void GrantCostsOf(BuildingStaticModel template)
    {
        resources.Set(template.build_resource_1[0], template.build_cost_1[0]);
        resources.Set(template.build_resource_2[0], template.build_cost_2[0]);
    }

    /// <summary>Sets the amounts that are named.</summary>
    void Hold(int? wood = null, int? gold = null, int? gems = null, int? builders = null, int? lives = null)
    {
        foreach (var (resource, amount) in Named(wood, gold, gems, builders, lives))
            resources.Set(resource, amount);
    }

    /// <summary>Checks the amounts that are named.</summary>
    void assertHolds(int? wood = null, int? gold = null, int? gems = null, int? builders = null, int? lives = null)
    {
        foreach (var (resource, amount) in Named(wood, gold, gems, builders, lives))
            assertEquals($"{amount} {resource}", $"{resources.Get(resource)} {resource}");
    }

    static IEnumerable<(string Resource, int Amount)> Named(params int?[] amounts) =>
        new[] { Wood, Gold, Gems, Builder, Lives }.Zip(amounts)
            .Where(each => each.Second != null)
            .Select(each => (each.First, each.Second!.Value));

    /// <summary>No construction runs.</summary>
    void assertStands(BuildingDynamicModel building, int level) => assertState(building, level, isBuilding: 0);

    /// <summary>The level after this one is under construction.</summary>
    void assertGrows(BuildingDynamicModel building, int fromLevel) => assertState(building, fromLevel, isBuilding: 1);

    void assertState(BuildingDynamicModel building, int level, int isBuilding) =>
        assertEquals(new { level, isBuilding }, new { building.level, isBuilding = building.bIsBuilding });

    /// <summary>Asserts that a creation succeeds and leaves a record, and returns that record.</summary>
    BuildingDynamicModel Created(string id, string templateId = Tavern)
    {
        assertTrue(controller.Create(id, templateId));
        return Data(id);
    }

    /// <inheritdoc cref="Created"/>
    BuildingDynamicModel CreatedInstantly(string id)
    {
        assertTrue(controller.CreateInstantly(id, Tavern));
        return Data(id);
    }

    /// <summary>Moves the clock, and gives the engine for what happens then.</summary>
    BuildingsController At(int time)
    {
        controller.UpdateTime(time);
        return controller;
    }
}
