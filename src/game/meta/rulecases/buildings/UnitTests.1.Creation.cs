/*
 * Checks which ids a creation accepts, what it spends and when the first level is complete. Each
 * test prices the tavern with StandardLevels, fills the store, calls the controller, and compares
 * both the answer and what is left. Levels count from 0, so a building whose first level is still
 * under construction is at level -1.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// The id of a new building, what its creation spends, and when its first level is complete.
public sealed partial class UnitTests
{
    const string First = "building_01";

    public void testCreateBuildingInvalidId()
    {
        StandardLevels(0).Takes(0);
        Hold(wood: 150, gold: 15);

        // The stock covers the cost and one tavern is allowed, so the id is what gets refused, and
        // nothing may be spent.
        assertFalse(controller.Create("01", Tavern));
        assertHolds(wood: 150, gold: 15);
    }

    public void testCreateBuildingUsedId()
    {
        StandardLevels(0).Takes(0);
        Hold(wood: 250, gold: 25);

        assertTrue(controller.Create(First, Tavern));
        assertHolds(wood: 150, gold: 15);
        // The 150 wood and 15 gold that are left would pay again, so the refusal isn't a matter of
        // cost.
        assertFalse(controller.Create(First, Tavern));
        assertHolds(wood: 150, gold: 15);
    }

    public void testCreateBuildingWithNoTime()
    {
        StandardLevels(0).Takes(0);
        Hold(wood: 150, gold: 15);

        assertStands(Created(First), level: 0);
        assertHolds(wood: 50, gold: 5);
    }

    public void testCreateBuildingWithTime()
    {
        StandardLevels(0).Takes(60);
        Hold(wood: 150, gold: 15);

        var building = Created(First);
        assertGrows(building, fromLevel: -1);
        assertHolds(wood: 50, gold: 5);
        assertEquals(60, controller.CalculateBuildRemainingTime(First, 0));

        assertFinish(time: 0, succeeds: false, isBuilding: 1, remaining: 60);
        assertFinish(time: 30, succeeds: false, isBuilding: 1, remaining: 30);
        assertFinish(time: 60, succeeds: true, isBuilding: 0, remaining: 0);
        // The call at 60 ended the construction, so there is nothing left to finish.
        assertFinish(time: 90, succeeds: false, isBuilding: 0, remaining: 0);

        void assertFinish(int time, bool succeeds, int isBuilding, int remaining)
        {
            assertEquals(succeeds, At(time).FinishBuild(First));
            assertEquals(isBuilding, building.bIsBuilding);
            assertEquals(remaining, controller.CalculateBuildRemainingTime(First, 0));
        }
    }

    /// <summary>One tavern is allowed, and each of these levels costs 100 wood and 10 gold.</summary>
    LevelEditor StandardLevels(params int[] levels) => tavern.Levels(levels).Allows(1).Costs(100, Wood).AndCosts(10, Gold);
}
