using orvanta.buildings;
using orvanta.resources;

namespace orvanta.unit;

/// <summary>Gives every test a fresh engine and store at time 0, loaded from the two fixture files and without buildings.</summary>
public abstract class BuildingRulesCase : TestCase
{
    protected const string MainBuilding = "MAIN_BUILDING";

    public BuildingsController controller = null!;
    public ResourcesWarehouse resources = null!;

    public override void setup()
    {
        resources = new ResourcesWarehouse();
        resources.Init(ReadFixture("resources.json"));
        controller = new BuildingsController { resources = resources };
        controller.Init(ReadFixture("buildings.json"));
        controller.UpdateTime(0);
    }

    /// <summary>The engine's own template: what a test writes into it holds until the test ends.</summary>
    protected BuildingStaticModel Template(string id) => controller.buildings_templates[id];

    /// <summary>The engine's own record, which shows every later change.</summary>
    protected BuildingDynamicModel Data(string id) => controller.buildings_data[id];

    static string ReadFixture(string name) => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "orvanta/buildings/test", name));
}
