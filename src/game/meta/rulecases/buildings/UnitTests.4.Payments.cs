/*
 * Checks what instant operations, cancellations and finished levels do to the store and the
 * building. An instant operation turns the costs and the build time of a level into gems and takes
 * only those, even when wood and gold would suffice. Canceling returns what the running
 * construction cost: a first level disappears with its building, while an upgrade falls back to
 * the level before. BuyFirstLevel and BuildFirstLevel bring the tavern to level 0 by the instant
 * and the ordinary way, so that a test can concentrate on the second level.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// Instant operations are paid in gems alone, a canceled construction is refunded in full, and a finished one earns experience.
public sealed partial class UnitTests
{
    const string Building01 = "Test_Building_01";

    public void testInstantBuilding()
    {
        tavern.Level(0).Allows(999).Costs(100, Wood).AndCosts(0, None).Takes(10);
        Hold(wood: 99999, gems: 500);
        assertTrue(controller.CreateInstantly(Data01, Tavern));
        // The 100 wood and the 10 seconds are worth 1 gem each; None adds nothing.
        assertHolds(gems: 498);

        // The level that is passed chooses the price, whatever level the building has.
        tavern.Level(1).Takes(10);
        Hold(gems: 500);
        assertTrue(controller.BuildInstantly(Data01, 0));
        assertHolds(gems: 498);

        tavern.Level(0).Takes(0);
        Hold(gems: 500);
        assertTrue(controller.Create(Data02, Tavern));
        // With no build time the creation is already complete, so there is nothing to finish and
        // no gem is taken.
        assertFalse(controller.FinishBuildInstantly(Data02));
        assertHolds(gems: 500);

        assertStands(CreatedInstantly(Data03), level: 0);
        // Without build time only the wood is left to price, at 1 gem.
        assertHolds(gems: 499);

        tavern.Level(1).Takes(0);
        // Level 1 keeps its fixture costs here, so the engine is asked for the price and the store
        // gets exactly that.
        Hold(gems: controller.CalculateBuildPremiumCost(Data03, 1));
        assertTrue(controller.BuildInstantly(Data03, 1));
        assertHolds(gems: 0);
    }

    public void testCancelBuilding()
    {
        tavern.Level(0).Allows(999).Costs(100, Wood).AndCosts(50, Gold).Takes(10);
        Hold(wood: 100, gold: 100);
        assertGrows(Created(Data01), fromLevel: -1);
        assertHolds(wood: 0, gold: 50);

        assertTrue(controller.CancelBuild(Data01));
        assertHolds(wood: 100, gold: 100);
        // Canceling the first level removes the record too, which frees the id for the second
        // creation below.
        assertTrue(controller.GetData(Data01) == null);

        // The first level now stands at once, so the next cancellation meets an upgrade.
        tavern.Level(0).Takes(0);
        tavern.Level(1).Costs(100, Wood).AndCosts(50, Gold).Takes(10);
        Hold(wood: 200, gold: 150);
        assertStands(Created(Data01), level: 0);
        assertHolds(wood: 100, gold: 100);

        assertTrue(controller.Build(Data01, 1));
        assertHolds(wood: 0, gold: 50);
        assertGrows(Data(Data01), fromLevel: 0);

        assertTrue(controller.CancelBuild(Data01));
        assertHolds(wood: 100, gold: 100);
        assertStands(Data(Data01), level: 0);
    }

    public void testInstantlyCreationOnlyPremium()
    {
        LevelsWorthTenGems(0);
        Hold(wood: 0, gold: 0, gems: 10);

        assertStands(CreatedInstantly(Building01), level: 0);
        assertHolds(wood: 0, gold: 0, gems: 0);
    }

    public void testInstantlyCreationWithRegularResources()
    {
        LevelsWorthTenGems(0);
        Hold(wood: 100, gold: 1000, gems: 10);

        assertStands(CreatedInstantly(Building01), level: 0);
        assertHolds(wood: 100, gold: 1000, gems: 0);
    }

    public void testInstantlyCreationWithNoResources()
    {
        LevelsWorthTenGems(0);
        Hold(wood: 100, gold: 1000, gems: 5);

        // Wood and gold would pay for an ordinary creation, but they don't make up for the 5
        // missing gems. A refusal leaves neither a building nor a charge.
        assertFalse(controller.CreateInstantly(Building01, Tavern));
        assertTrue(controller.GetData(Building01) == null);
        assertHolds(wood: 100, gold: 1000, gems: 5);
    }

    public void testInstantlyUpgradeWithOnlyPremium()
    {
        var building = BuyFirstLevel(wood: 0, gold: 0, gems: 20, gemsLeft: 10);

        assertTrue(controller.BuildInstantly(Building01, 1));
        assertStands(building, level: 1);
        assertHolds(wood: 0, gold: 0, gems: 0);
    }

    public void testInstantlyUpgradeWithRegularResources()
    {
        var building = BuyFirstLevel(wood: 200, gold: 2000, gems: 20, gemsLeft: 10);

        assertTrue(controller.BuildInstantly(Building01, 1));
        assertStands(building, level: 1);
        assertHolds(wood: 200, gold: 2000, gems: 0);
    }

    public void testInstantlyUpgradeWithNoResources()
    {
        var building = BuyFirstLevel(wood: 200, gold: 2000, gems: 10, gemsLeft: 0);

        // The first level took all 10 gems, and the 200 wood and 2000 gold can't replace them.
        assertFalse(controller.BuildInstantly(Building01, 1));
        assertStands(building, level: 0);
        assertHolds(wood: 200, gold: 2000, gems: 0);
    }

    public void testMixedUpgradeWithNoResources()
    {
        LevelsWorthTenGems(0, 1);
        // Wood and gold cover the first level only, so the second has to be paid with the 10 gems.
        Hold(wood: 100, gold: 1000, gems: 10);
        var building = BuildFirstLevel(woodLeft: 0, goldLeft: 0);

        assertTrue(controller.BuildInstantly(Building01, 1));
        assertStands(building, level: 1);
        assertHolds(wood: 0, gold: 0, gems: 0);
    }

    public void testCancelUpgrade()
    {
        LevelsWorthTenGems(0, 1);
        Hold(wood: 200, gold: 2000, gems: 10);
        var building = BuildFirstLevel(woodLeft: 100, goldLeft: 1000);
        StartSecondLevel(building);

        assertTrue(controller.CancelBuild(Building01));
        assertStands(building, level: 0);
        // Only the upgrade is refunded; the 100 wood and 1000 gold of the finished first level
        // stay spent.
        assertHolds(wood: 100, gold: 1000, gems: 10);
    }

    public void testXpReward()
    {
        LevelsWorthTenGems(0, 1);
        tavern.Level(0).Rewards(10);
        tavern.Level(1).Rewards(20);
        Hold(wood: 200, gold: 2000, gems: 10);

        var building = BuildFirstLevel(woodLeft: 100, goldLeft: 1000);
        // This is the reward of the level that FinishBuild completed last, inside BuildFirstLevel.
        assertEquals(10, controller.lastOperation?.xp);

        StartSecondLevel(building);
        // The upgrade started at 40, where BuildFirstLevel left the clock, and takes 40 seconds.
        assertTrue(At(80).FinishBuild(Building01));
        assertStands(building, level: 1);
        assertHolds(wood: 0, gold: 0, gems: 10);
        assertEquals(20, controller.lastOperation?.xp);
    }

    /// <summary>
    /// The ten gems follow from these amounts and the fixture's conversion tables, so changing
    /// either one upsets the gem counts of the tests that use it.
    /// </summary>
    void LevelsWorthTenGems(params int[] levels) => tavern.Levels(levels).Allows(1).Costs(100, Wood).AndCosts(1000, Gold).Takes(40);

    /// <summary>Creates the tavern instantly, which leaves wood and gold alone.</summary>
    BuildingDynamicModel BuyFirstLevel(int wood, int gold, int gems, int gemsLeft)
    {
        // Level 1 is priced too, so that the caller can go straight on to the upgrade.
        LevelsWorthTenGems(0, 1);
        Hold(wood, gold, gems);

        var building = CreatedInstantly(Building01);
        assertStands(building, level: 0);
        assertHolds(wood, gold, gemsLeft);
        return building;
    }

    /// <summary>Creates and finishes the tavern the ordinary way, which leaves the 10 gems alone.</summary>
    BuildingDynamicModel BuildFirstLevel(int woodLeft, int goldLeft)
    {
        var building = Created(Building01);
        assertGrows(building, fromLevel: -1);
        assertHolds(woodLeft, goldLeft, gems: 10);

        assertTrue(At(40).FinishBuild(Building01));
        assertStands(building, level: 0);
        assertHolds(woodLeft, goldLeft, gems: 10);
        return building;
    }

    /// <summary>Takes the last wood and gold.</summary>
    void StartSecondLevel(BuildingDynamicModel building)
    {
        assertTrue(controller.Build(Building01, 1));
        assertGrows(building, fromLevel: 0);
        assertHolds(wood: 0, gold: 0, gems: 10);
    }
}
