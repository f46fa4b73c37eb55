/*
 * Checks how elapsed time becomes resources, first in the static calculations and then on a
 * building that produces and is collected. Rates are per hour, so what is owed is the rate times
 * the seconds since the last collection, divided by 3600. The building tests open Data01 with
 * OpenAtOnce or OpenEnergyPlant, then move the clock and call a produce method. Collecting
 * restarts the clock, so the choice between assertProduced and assertHarvest decides what the next
 * call owes.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// How time turns into resources, and how storage limits them.
public sealed partial class UnitTests
{
    public void testBoostedProduction()
    {
        // Only the extra of the boost is counted: the time since collection that overlaps the
        // boost, at production times (factor - 1). From 1800 to 2160 that is 360 seconds of 10 per
        // hour, so 1.
        assertEquals(10.0, Extra(collected: 0, boosted: 0, now: 3600));
        assertEquals(0.0, Extra(collected: 0, boosted: 7200, now: 3600));
        assertEquals(10.0, Extra(collected: 0, boosted: 0, now: 3601));
        assertEquals(0.0, Extra(collected: 4000, boosted: 0, now: 10000));
        assertEquals(5.0, Extra(collected: 0, boosted: 0, now: 1800));
        assertEquals(1.0, Extra(collected: 1800, boosted: 0, now: 2160));
        // The boost ends at 3600, so only 1800 of the 8200 seconds count.
        assertEquals(5.0, Extra(collected: 1800, boosted: 0, now: 10000));

        static double Extra(int collected, int boosted, int now) => BuildingsController.CalculateBoostedProduction(
            production: 10.0, collected, boosted, boostDuration: 3600, boostFactor: 2.0, now);
    }

    public void testRegularProduction()
    {
        assertEquals(10.0, Regular(collected: 0, now: 3600));
        assertEquals(20.0, Regular(collected: 0, now: 7200));
        assertEquals(10.0, Regular(collected: 3600, now: 7200));
        assertEquals(0.0, Regular(collected: 0, now: 0));
        assertEquals(1.0, Regular(collected: 0, now: 360));

        static double Regular(int collected, int now) => BuildingsController.CalculateRegularProduction(production: 10.0, collected, now);
    }

    public void testTotalProduction()
    {
        // The total is the regular part plus the boosted extra, with the boost running from 1800
        // to 3600. From 0 to 5400 the regular part is 15 and the extra is 5, which gives 20.
        assertEquals(5.0, Total(collected: 0, now: 1800));
        assertEquals(15.0, Total(collected: 0, now: 3600));
        assertEquals(20.0, Total(collected: 0, now: 5400));
        assertEquals(25.0, Total(collected: 0, now: 7200));
        assertEquals(10.0, Total(collected: 1800, now: 3600));
        assertEquals(20.0, Total(collected: 1800, now: 7200));
        assertEquals(10.0, Total(collected: 3600, now: 7200));

        static double Total(int collected, int now) => BuildingsController.CalculateProduction(
            production: 10.0, collected, boostStartTime: 1800, boostDuration: 1800, boostFactor: 2.0, now);
    }

    public void testProduction()
    {
        tavern.Level(0).Allows(99).Produces(10, Gold).Stores(20);
        OpenAtOnce(tavern);

        assertHarvest(0, controller.ProduceResources(Data01));
        assertHarvest(5, At(1800).ProduceResources(Data01));
        assertHarvest(5, At(3600).ProduceResources(Data01));

        // Four hours owe 40. Collecting the full storage restarts the clock, so the other 20 are lost.
        assertHarvest(20, At(18000).ProduceResources(Data01));
        assertProduced(1, At(18360).ProduceResources(Data01));
    }

    public void testCombinedProduction()
    {
        var mine = Template("LIFE_MINE");
        mine.Level(0).Allows(99).Produces(2, Lives).Stores(5).Takes(10);
        Hold(lives: 5);
        OpenAtOnce(mine);

        assertHarvest(0, controller.ProduceCombinedResources(Data01));
        // The 5 lives in the store already reach the mine's limit, so the one unit owed finds no
        // room. Only assertProduced is used here, because collecting would restart the clock and
        // lose that unit.
        assertProduced(0, At(1800).ProduceCombinedResources(Data01));

        // The unit that found no room is still pending.
        Hold(lives: 0);
        foreach (var time in new[] { 1800, 3600 })
        {
            var produced = At(time).ProduceCombinedResources(Data01);
            assertEquals(200, controller.lastOperation?.errorCode);
            assertHarvest(1, produced);
        }
        assertHolds(lives: 2);

        // Four hours owe 8, and there is room for 3.
        assertHarvest(3, At(18000).ProduceCombinedResources(Data01));
    }

    public void testCombinedProductionFail()
    {
        OpenEnergyPlant(lives: 0);
        assertHarvest(0, controller.ProduceCombinedResources(Data01));

        assertHarvest(30, At(3600).ProduceCombinedResources(Data01));
        // The harvest brought 30 lives, and 30 more reach the plant's limit of 60. The 1.5 units
        // owed at 3780 therefore find no room.
        resources.Store(Lives, 30);

        assertHarvest(0, controller.ProduceCombinedResources(Data01));
        assertHarvest(0, At(3780).ProduceCombinedResources(Data01));
    }

    public void testCombinedProductionWhenFull()
    {
        // The limit counts what the player holds, so 60 lives leave no room from the start.
        OpenEnergyPlant(lives: 60);
        assertHarvest(0, controller.ProduceCombinedResources(Data01));
        assertHarvest(0, At(3600).ProduceCombinedResources(Data01));

        // There is room now, but the collection found the store full and restarted the clock.
        resources.Spend(Lives, 3);
        assertHarvest(0, controller.ProduceCombinedResources(Data01));
    }

    public void testProductionPrecision()
    {
        tavern.Level(0).Allows(99).Produces(2, Gold).Stores(10);
        OpenAtOnce(tavern);

        // The half unit left over from the first call completes the second.
        assertEquals(1, At(2700).ProduceResources(Data01));
        // At 2 per hour, 1.5 units are owed at 2700 and 2 at 3600. Neither call collects, so the
        // fraction isn't lost to a restarted clock.
        assertEquals(1, At(3600).ProduceResources(Data01));
    }

    /// <summary>Creates a building without a boost and finishes it at once, with exactly what that costs.</summary>
    void OpenAtOnce(BuildingStaticModel template)
    {
        (template.boost_factor, template.boost_duration) = (1.0, 0);
        GrantCostsOf(template);
        // The clock doesn't move between creating and finishing, so the price is that of the whole
        // build time. That time must be above 0: a level that takes none is complete on creation,
        // and FinishBuildInstantly would then return false.
        resources.Set(resources.GetPremiumId(), resources.CalculateConversionToPremium("time", template.build_duration[0]));

        assertTrue(controller.Create(Data01, template.id));
        assertTrue(controller.FinishBuildInstantly(Data01));
    }

    void OpenEnergyPlant(int lives)
    {
        var plant = Template("QUENVEL_ENERGY");
        // With no build time the plant stands as soon as it is created, so no gems are needed to
        // finish it.
        plant.Level(0).Takes(0).Costs(0, None).AndCosts(0, None).Produces(30, Lives).Stores(60);
        Hold(lives: lives);

        assertTrue(controller.Create(Data01, plant.id));
    }

    /// <summary>So much was produced, and that is all that the building holds.</summary>
    void assertProduced(int expected, int produced, string id = Data01)
    {
        assertEquals(expected, produced);
        // Holds only if the storage was empty before the call, since it compares the whole content
        // with the latest production.
        assertEquals(expected, Data(id).storedResources);
    }

    /// <summary>So much was produced, and collecting it empties the building.</summary>
    void assertHarvest(int expected, int produced)
    {
        assertProduced(expected, produced);
        assertEquals(expected, controller.CollectResources(Data01));
        assertEquals(0, Data(Data01).storedResources);
    }
}
