/*
 * Checks production, storage and level limits on taverns whose levels are free and take 60
 * seconds. FreeLevels prepares the levels, and the caller adds what they produce and store;
 * CreateStore goes further and starts a construction that the test must still finish. Level -1
 * with the building flag set means that the first level is under construction. Output is hourly,
 * so expected amounts follow from the seconds since the level was finished.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// Only a finished level produces or stores, no building rises past its last level, and none gives more than it holds.
public sealed partial class UnitTests
{
    const string Producer = "WOSEL_WOSEL", Store = "TEST_BUILDING";

    public void testProduceWhileCreating()
    {
        FreeLevels(0).Produces(60, Gold).Stores(60);
        var building = Created(Producer);
        assertGrows(building, fromLevel: -1);
        assertEquals(0, At(30).ProduceResources(Producer));

        // The price is asked after the clock has moved to 30, so it is the price for finishing at
        // that moment.
        Hold(gems: controller.CalculateFinishPremiumCost(Producer, 0));
        assertTrue(controller.FinishBuildInstantly(Producer));
        assertStands(building, level: 0);

        assertProduced(0, controller.ProduceResources(Producer), Producer);
        // Production counts from the finish at 30, not from the creation at 0: 1800 seconds at 60
        // an hour give 30.
        assertProduced(30, At(1830).ProduceResources(Producer), Producer);
    }

    public void testProductionWithCorruptedBuilding()
    {
        FreeLevels(0).Produces(60, Gold).Stores(60);
        var building = Created(Producer);
        assertGrows(building, fromLevel: -1);

        // Clearing the flag by hand leaves the level at -1. An hour would yield 60 at level 0, so
        // the 0 below shows that a cleared flag alone doesn't start production.
        building.bIsBuilding = 0;
        assertEquals(0, At(3600).ProduceResources(Producer));
    }

    public void testCapacity()
    {
        FreeLevels(0).Produces(0, Gold).Stores(60);
        var building = Created(Producer);
        assertGrows(building, fromLevel: -1);
        assertEquals(0, controller.CalculateMaxCapacity(Gold));

        assertTrue(At(60).FinishBuild(Producer));
        assertStands(building, level: 0);
        assertEquals(60, controller.CalculateMaxCapacity(Gold));

        FreeLevels(1).Produces(0, Gold).Stores(120);
        assertTrue(controller.Build(Producer, 1));
        assertGrows(building, fromLevel: 0);
        // During an upgrade the finished level still counts, so capacity stays at 60 until level 1
        // completes at 120 and raises it to 120.
        assertEquals(60, controller.CalculateMaxCapacity(Gold));

        assertTrue(At(120).FinishBuild(Producer));
        assertStands(building, level: 1);
        assertEquals(120, controller.CalculateMaxCapacity(Gold));
    }

    public void testMaxUpgradeWithBuild()
    {
        var building = CreateStore(0, 1, 2);
        assertTrue(controller.FinishBuildInstantly(Store));
        assertStands(building, level: 0);

        foreach (var level in new[] { 1, 2 })
        {
            assertTrue(controller.BuildInstantly(Store, level));
            assertStands(building, level);
        }

        // Levels 0 to 2 are defined, so 3 is the first to be refused. The refusal leaves its code
        // in lastOperation and the building as it was.
        assertFalse(controller.BuildInstantly(Store, 3));
        assertEquals(207, controller.lastOperation?.errorCode);
        assertStands(building, level: 2);
    }

    public void testMaxUpgradeWithFinish()
    {
        var building = CreateStore(0, 1, 2);
        assertTrue(controller.FinishBuildInstantly(Store));
        assertStands(building, level: 0);

        foreach (var level in new[] { 1, 2 })
        {
            // Reaches the same limit by the other route, where each level is started normally and
            // then finished at once, so the building must pass through the growing state every
            // time.
            assertTrue(controller.Build(Store, level));
            assertGrows(building, fromLevel: level - 1);
            assertTrue(controller.FinishBuildInstantly(Store));
            assertStands(building, level);
        }

        assertFalse(controller.Build(Store, 3));
        assertEquals(207, controller.lastOperation?.errorCode);
        assertStands(building, level: 2);
    }

    public void testClear()
    {
        CreateStore(0);

        controller.Clear();

        assertTrue(controller.GetTemplate(Tavern) == null);
        assertTrue(controller.GetData(Store) == null);
    }

    public void testRemoveResources()
    {
        FreeLevels(0).Produces(100, Gold).Stores(100);
        Hold(gold: 0);
        var building = Created(Store);
        assertGrows(building, fromLevel: -1);

        assertTrue(At(60).FinishBuild(Store));
        assertStands(building, level: 0);
        assertEquals(0, building.storedResources);
        // The level was finished at 60, so 3660 is one full hour later and the yield of 100
        // exactly fills the store.
        assertProduced(100, At(3660).ProduceResources(Store), Store);

        assertEquals(40, controller.RemoveResources(Store, 40));
        assertEquals(60, building.storedResources);
        // Only 60 are left after the first removal, so a request for 100 returns 60, the amount
        // really taken, and the store stops at 0.
        assertEquals(60, controller.RemoveResources(Store, 100));
        assertEquals(0, building.storedResources);
    }

    /// <summary>One tavern is allowed, and each of these levels costs nothing but a minute.</summary>
    LevelEditor FreeLevels(params int[] levels)
    {
        assertTrue(controller.GetTemplate(Tavern) != null);
        return tavern.Levels(levels).Allows(1).IsFree().Takes(60);
    }

    /// <summary>Starts a tavern whose levels only store gold, with 100 gems in hand.</summary>
    BuildingDynamicModel CreateStore(params int[] levels)
    {
        FreeLevels(levels).Produces(0, Gold).Stores(60);
        Hold(gems: 100);

        var building = Created(Store);
        assertGrows(building, fromLevel: -1);
        return building;
    }
}
