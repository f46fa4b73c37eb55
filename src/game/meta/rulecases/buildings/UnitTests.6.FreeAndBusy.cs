/*
 * Checks what operations on buildings do to wood, gems and the one builder when nothing is to be
 * spent, or when the builder is already at work. Several tests start from CreateInstantlyForFree,
 * then compare the holdings after each call. The times given to At are absolute: each test starts
 * at 0 and moves the clock forward itself.
 */
using orvanta.unit;

namespace orvanta.buildings.test;

// A free operation spends nothing, but still needs its builder. An instant one goes ahead while the only builder is busy.
public sealed partial class UnitTests
{
    const string Second = "WOSEL";

    public void testFreeCreate()
    {
        RequireBuilder();
        Hold(wood: 300, builders: 1);

        // The builder count drops to 0 while the wood stays at 300, and finishing brings the
        // builder back.
        assertTrue(controller.Create(Building01, Tavern, spendResources: false));
        assertHolds(wood: 300, builders: 0);
        assertTrue(At(10).FinishBuild(Building01));
        assertHolds(wood: 300, builders: 1);
    }

    public void testFreeCreateInstantly() => CreateInstantlyForFree();

    public void testFreeBuild()
    {
        CreateInstantlyForFree();

        assertTrue(controller.Build(Building01, 1, spendResources: false));
        assertHolds(wood: 300, gems: 2, builders: 0);
        assertTrue(At(20).FinishBuild(Building01));
        assertHolds(wood: 300, gems: 2, builders: 1);
    }

    public void testFreeBuildInstantly()
    {
        CreateInstantlyForFree();

        assertTrue(controller.BuildInstantly(Building01, 1, spendResources: false));
        assertHolds(wood: 300, gems: 2, builders: 1);
    }

    public void testCreateInstantlyWhileCreating()
    {
        RequireBuilder();
        tavern.Levels(0, 1).Allows(2);
        Hold(wood: 300, gems: 2, builders: 1);
        assertTrue(controller.Create(Building01, Tavern));
        assertHolds(builders: 0);

        // The second tavern reaches level 0 with no builder free. The count then stays at 0, so an
        // instant creation doesn't hand back a builder that it never took.
        assertStands(CreatedInstantly(Second), level: 0);
        assertHolds(builders: 0);
    }

    public void testBuildInstantlyWhileBuilding()
    {
        RequireBuilder();
        tavern.Levels(0, 1).Allows(2).Takes(10);
        Hold(wood: 400, gems: 4, builders: 1);
        CreateWithTheBuilder(woodLeft: 300);

        var second = Created(Second);
        assertHolds(builders: 0);
        assertGrows(second, fromLevel: -1);
        assertTrue(At(20).FinishBuild(Second));
        assertHolds(builders: 1);
        assertStands(second, level: 0);

        assertTrue(controller.Build(Building01, 1));
        assertHolds(builders: 0);
        assertGrows(Data(Building01), fromLevel: 0);

        // The builder is raising Building01 at this point, so success here shows that an instant
        // upgrade doesn't wait for one.
        assertTrue(controller.BuildInstantly(Second, 1));
        assertHolds(builders: 0);
        assertStands(second, level: 1);
    }

    public void testFreeFinishInstantly()
    {
        CreateInstantlyForFree();
        assertTrue(controller.Build(Building01, 1));
        assertHolds(wood: 100, gems: 2, builders: 0);

        // The paid start took 200 wood, from 300 to 100. Finishing early for free charges no gems,
        // returns no wood, and releases the builder.
        assertTrue(At(10).FinishBuildInstantly(Building01, spendResources: false));
        assertHolds(wood: 100, gems: 2, builders: 1);
    }

    void CreateInstantlyForFree()
    {
        RequireBuilder();
        Hold(wood: 300, gems: 2, builders: 1);

        assertTrue(controller.CreateInstantly(Building01, Tavern, spendResources: false));
        assertHolds(wood: 300, gems: 2, builders: 1);
    }
}
