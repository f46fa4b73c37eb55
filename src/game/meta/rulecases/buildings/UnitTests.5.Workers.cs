/*
 * Checks that a builder is held and spent like a resource. An ordinary Create or Build takes one
 * out of the store, and finishing puts it back, whether the time is up or gems cut it short.
 * CreateInstantly and BuildInstantly leave the count alone and work with none. The tests call
 * RequireBuilder first, and those that go on to an upgrade start it at time 10, where
 * CreateWithTheBuilder leaves the clock.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// A construction keeps one builder busy until it is finished. Instant operations need none.
public sealed partial class UnitTests
{
    public void testWorkerRequiredForCreate()
    {
        RequireBuilder();
        Hold(wood: 100, builders: 1);

        CreateWithTheBuilder(woodLeft: 0);
    }

    public void testWorkerRequiredForCreateFail()
    {
        RequireBuilder();
        Hold(wood: 100, builders: 0);

        // The wood would suffice, so the missing builder is the reason for the refusal, and the
        // wood must stay.
        assertFalse(controller.Create(Building01, Tavern));
        assertHolds(wood: 100, builders: 0);
    }

    public void testWorkerRequiredForCreateInstant()
    {
        RequireBuilder();
        Hold(wood: 100, gems: 2, builders: 1);

        assertTrue(controller.CreateInstantly(Building01, Tavern));
        assertHolds(wood: 100, gems: 0, builders: 1);
    }

    public void testWorkerNotRequiredForCreateInstant()
    {
        RequireBuilder();
        Hold(wood: 100, gems: 2, builders: 0);

        assertTrue(controller.CreateInstantly(Building01, Tavern));
        assertHolds(wood: 100, gems: 0, builders: 0);
    }

    public void testWorkerRequiredForBuild()
    {
        RequireBuilder();
        Hold(wood: 300, builders: 1);
        CreateWithTheBuilder(woodLeft: 200);

        assertTrue(controller.Build(Building01, 1));
        assertHolds(wood: 0, builders: 0);
        // Started at 10 and lasting 20 seconds, the upgrade is due at 30, which also frees the
        // builder.
        assertTrue(At(30).FinishBuild(Building01));
        assertHolds(wood: 0, builders: 1);
    }

    public void testWorkerRequiredForBuildInstant()
    {
        RequireBuilder();
        Hold(wood: 300, gems: 4, builders: 1);
        CreateWithTheBuilder(woodLeft: 200, gemsLeft: 4);

        assertTrue(controller.BuildInstantly(Building01, 1));
        assertHolds(wood: 200, gems: 0, builders: 1);
    }

    public void testWorkerRequiredForFinishInstant()
    {
        RequireBuilder();
        Hold(wood: 300, gems: 1, builders: 1);
        CreateWithTheBuilder(woodLeft: 200, gemsLeft: 1);

        assertTrue(controller.Build(Building01, 1));
        assertHolds(wood: 0, gems: 1, builders: 0);
        // Ten of the 20 seconds remain and cost 1 gem; the wood was already paid at the start.
        assertTrue(At(20).FinishBuildInstantly(Building01));
        assertHolds(wood: 0, gems: 0, builders: 1);
    }

    /// <summary>The tavern needs a builder, and its first two levels are worth 2 and 4 gems.</summary>
    void RequireBuilder()
    {
        tavern.Level(0).Allows(1).Costs(100, Wood).Takes(10);
        tavern.Level(1).Allows(1).Costs(200, Wood).Takes(20);
        // Applies to the whole template, unlike the costs and times, which are set per level.
        tavern.worker_required = Builder;
    }

    /// <summary>The only builder works on the first level until time 10.</summary>
    void CreateWithTheBuilder(int woodLeft, int? gemsLeft = null)
    {
        assertTrue(controller.Create(Building01, Tavern));
        assertHolds(wood: woodLeft, gems: gemsLeft, builders: 0);
        assertTrue(At(10).FinishBuild(Building01));
        assertHolds(wood: woodLeft, gems: gemsLeft, builders: 1);
    }
}
