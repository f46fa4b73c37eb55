/*
 * Takes taverns through creation and upgrades, and checks the store and the level at each step. A
 * test rewrites the levels it needs, fills the store, starts a construction with Create or Build,
 * moves the clock, and completes it with FinishBuild or FinishBuildInstantly. Times are absolute,
 * so an upgrade is due at its own start plus its duration. A level that takes 0 seconds stands at
 * once and needs no finishing call.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// Costs are spent when a construction starts, and the level rises when it is finished.
public sealed partial class UnitTests
{
    const string Data01 = "Test_Building_Data_01", Data02 = "Test_Building_Data_02", Data03 = "Test_Building_Data_03";

    public void testBuildingUpgradeLevel()
    {
        const string id = "TEST_TAVERN";
        StandardLevels(0, 1).Takes(60);
        Hold(wood: 200, gold: 20);

        var building = Created(id);
        assertHolds(wood: 100, gold: 10);
        assertGrows(building, fromLevel: -1);

        assertTrue(At(60).FinishBuild(id));
        assertHolds(wood: 100, gold: 10);
        assertStands(building, level: 0);

        assertTrue(controller.Build(id, 1));
        assertHolds(wood: 0, gold: 0);
        assertGrows(building, fromLevel: 0);

        // The upgrade started at 60 and takes 60 seconds, so it is due at 120.
        assertTrue(At(120).FinishBuild(id));
        assertHolds(wood: 0, gold: 0);
        assertStands(building, level: 1);
    }

    public void testCreateVarious()
    {
        // Allows(2) comes after StandardLevels because it has to overwrite the limit of 1 written
        // there.
        StandardLevels(0).Allows(2).Takes(10);
        Hold(wood: 300, gold: 30);

        assertTrue(controller.Create(First, Tavern));
        assertTrue(At(10).FinishBuild(First));
        assertTrue(controller.Create("building_02", Tavern));
        assertTrue(At(20).FinishBuild("building_02"));
        // 100 wood and 10 gold are left, enough for a third tavern, so it is the limit of 2 that
        // refuses it.
        assertFalse(controller.Create("building_03", Tavern));
    }

    public void testUpgradeBuilding()
    {
        StandardLevels(0).Takes(0);
        tavern.Level(1).Allows(2).Costs(200, Wood).AndCosts(20, Gold).Takes(10);
        Hold(wood: 1000, gold: 100);

        var building = Created(First);
        assertStands(building, level: 0);
        assertTrue(controller.Build(First, 1));
        assertGrows(building, fromLevel: 0);
        assertTrue(At(10).FinishBuild(First));
        assertStands(building, level: 1);

        // The fixture's third level costs more than is left.
        assertFalse(controller.Build(First, 2));
    }

    public void testUpgradeBuildingStillBuilding()
    {
        StandardLevels(0).Takes(0);
        tavern.Level(1).Allows(2).Costs(200, Wood).AndCosts(20, Gold).Takes(0);
        tavern.Level(2).Allows(2).Costs(200, Wood).AndCosts(20, Gold).Takes(10);
        Hold(wood: 1000, gold: 100);

        assertTrue(controller.Create(First, Tavern));
        assertTrue(controller.Build(First, 1));
        // Level 1 takes no time and is already complete, so level 2 can start without a call to
        // FinishBuild.
        assertTrue(controller.Build(First, 2));
        // Level 2 is now under construction until time 10. The store still has 500 wood and 50
        // gold, so the refusal comes from the running construction and not from the cost.
        assertFalse(controller.Build(First, 2));
    }

    public void testCreation()
    {
        tavern.Level(0).Allows(1).Costs(100, Wood).AndCosts(50, Gold).Takes(10);
        Hold(wood: 500, gold: 100);
        assertHolds(wood: 500, gold: 100);

        var building = Created(Data01, tavern.id);
        assertHolds(wood: 400);
        assertGrows(building, fromLevel: -1);
        assertEquals(0, building.storedResources);

        assertTrue(At(10).FinishBuild(Data01));
        assertStands(building, level: 0);
    }

    public void testCheckFinished()
    {
        tavern.Level(0).Allows(99).Takes(2);
        GrantCostsOf(tavern);
        var building = Created(Data02);

        assertTrue(At(5).CheckBuildCompletion(Data02));
        controller.FinishBuildInstantly(Data02);

        assertStands(building, level: 0);
        assertEquals(0, building.storedResources);
        // Production counts from the moment of finishing, 5, and not from 2, when the construction
        // was due.
        assertEquals(5, building.lastProductionTime);
    }

    public void testCheckUnfinished()
    {
        tavern.Level(0).Allows(1).Costs(100, Wood).AndCosts(0, None).Takes(10);
        Hold(wood: 200);
        var building = Created(Data03);

        assertFalse(At(5).CheckBuildCompletion(Data03));

        assertGrows(building, fromLevel: -1);
        assertEquals(0, building.storedResources);
    }

    public void testUpgrade()
    {
        const string id = "Test_Building_Data_04";
        tavern.Level(0).Allows(1).Costs(100, Wood).AndCosts(0, None).Takes(0);
        tavern.Level(1).Costs(100, Wood).AndCosts(0, None).Takes(10);
        Hold(wood: 9999);
        var building = Created(id);

        assertTrue(controller.Build(id, 1));
        assertTrue(At(20).CheckBuildCompletion(id));
        // This succeeds only while a construction is running, so CheckBuildCompletion has merely
        // reported that the time is up and has not raised the level.
        assertTrue(controller.FinishBuildInstantly(id));
        assertStands(building, level: 1);
    }
}
