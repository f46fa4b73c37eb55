using orvanta.unit;

namespace orvanta.buildings.test;

// A level that takes no time is complete within the call that starts it; any other can be finished at exactly its end.
public sealed partial class UnitTests
{
    public void testCreationWithNoTime() => testCreateBuildingWithNoTime();

    public void testBuildWithNoTime()
    {
        var building = CreateAndStartSecondLevel(seconds: 0);

        assertStands(building, level: 1);
    }

    public void testBuildWithMixedTime()
    {
        var building = CreateAndStartSecondLevel(seconds: 10);
        assertGrows(building, fromLevel: 0);

        assertTrue(At(10).FinishBuild(First));
        assertStands(building, level: 1);
        assertHolds(wood: 50, gold: 5);
    }

    public void testSimpleBuild()
    {
        Hold(wood: 1000);
        foreach (var (level, seconds) in new[] { 10, 20, 30, 40, 50, 60 }.Index())
            Template(MainBuilding).Level(level).Costs(0).Takes(seconds);

        foreach (var (level, end) in new[] { (1, 20), (2, 50), (3, 90), (4, 140), (5, 200) })
        {
            assertTrue(controller.Build(MainBuilding, level));
            assertTrue(At(end).FinishBuild(MainBuilding));
        }
        assertTrue(controller.Create("ID1", "SIMPLE_BUILDING"));
    }

    /// <summary>The first level takes no time. Both are paid when they start.</summary>
    BuildingDynamicModel CreateAndStartSecondLevel(int seconds)
    {
        StandardLevels(0).Takes(0);
        StandardLevels(1).Takes(seconds);
        Hold(wood: 250, gold: 25);

        var building = Created(First);
        assertStands(building, level: 0);
        assertHolds(wood: 150, gold: 15);

        assertTrue(controller.Build(First, 1));
        assertHolds(wood: 50, gold: 5);
        return building;
    }
}
