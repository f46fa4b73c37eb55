/*
 * Runs state machine actions against a real zones system and checks the state a graph ends in, the
 * slots and the log. Build creates a zone that counts as built, with slots numbered by their
 * position in the view's list; Follow puts a new machine into the scene and lets it run. No test
 * moves time, so a graph gets as far as its events carry it within Follow. The test object is also
 * the design service, handed in by Designs.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.Zones;
using Orvanta.StateMachines;
using Orvanta.TimedJobs;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.World;

public sealed class ZoneActionsTests : IDisposable, IZoneStaticModelsService
{
    const int Guest = 7;

    readonly TestStage stage;
    readonly IZonesSystem zones;

    public ZoneActionsTests()
    {
        stage = new TestStage(
            new ZonesGameDefaultInstaller(), new ZonesModuleInstaller(),
            new TimedJobsModuleInstaller(), new TimedJobsGameDefaultInstaller(), new Designs(this));
        zones = stage.Services.Resolve<IZonesSystem>();
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Answers any id with a design whose type is the id itself, so a zone built as BAR is what a
    /// search for type BAR finds.
    /// </summary>
    ZoneStaticModel? IZoneStaticModelsService.FindZoneStaticModel(string id) => new() { id = id, zoneType = id, maxLevel = 1 };

    ZoneController Build(string id, params BaseSlotView[] places)
    {
        var zone = zones.Create(id, id)!;
        // At level 0 the zone would not count as built, and the child search would pass it over.
        zone.model.level = 1;
        zone.BindView(new TestZoneView { Slots = places });
        return zone;
    }

    /// <summary>Lets somebody live after a graph, and tells in which state they end up.</summary>
    string Follow(StateMachineGraph graph)
    {
        var machine = new Fsm(graph);
        stage.Scene.Add(new SceneObject("Guest") { machine });
        machine.Initialize();
        machine.Enable();
        return machine.Machine.Current!.Name;
    }

    /// <summary>
    /// One visit: find a bar in the hotel, take slot 0 and ask whether it can be used. If not, look
    /// up the slot it depends on and see whether somebody holds that one: COMING tries again,
    /// NOBODY gives the slot back. The order in SIT_DOWN matters, since the last action asks about
    /// the arrival that the ones before it record.
    /// </summary>
    static StateMachineGraph Visit() => new StateMachineGraph()
        .Variable("room", "")
        .Variable("help", -1)
        .Variable("motion", "")
        .State("SEARCH")
            .Do(me => new ZoneFindChidlByType
            {
                parentZoneId = "HOTEL", childZoneType = "BAR", storeChildZoneId = me.Variable<string>("room"),
                onChildFoundEvent = "FOUND", onChildNotFoundEvent = "LOST",
            })
            .On("FOUND", "SIT_DOWN")
            .On("LOST", "LEAVE")
        .State("SIT_DOWN")
            .Do(me => new ZoneAssignSlot { zoneId = me.Variable<string>("room"), slotId = 0, idToAssign = Guest })
            .Then(me => new ZoneReachSlot { zoneId = me.Variable<string>("room"), slotId = 0 })
            .Then(me => new ZoneCanUseSlot { zoneId = me.Variable<string>("room"), slotId = 0, yesEvent = "SERVED", noEvent = "WAIT" })
            .On("SERVED", "DRINK")
            .On("WAIT", "CALL")
        .State("CALL")
            .Do(me => new ZoneGetLinkedSlotId
            {
                zoneId = me.Variable<string>("room"), slotId = 0, storeLinkedSlotId = me.Variable<int>("help"),
                onLinkedSlotEvent = "CALLED",
            })
            .On("CALLED", "WATCH")
        .State("WATCH")
            .Do(me => new ZoneGetSlotAssociatedId
            {
                zoneId = me.Variable<string>("room"), slotId = me.Variable<int>("help"),
                onAssociatedIdFoundEvent = "COMING", onNoAssociatedIdFoundEvent = "NOBODY",
            })
            .On("COMING", "SIT_DOWN")
            .On("NOBODY", "LEAVE")
        .State("DRINK")
            .Do(me => new ZoneGetSlotAnimation
            {
                zoneId = me.Variable<string>("room"), slotId = 0, storeAnimationName = me.Variable<string>("motion"),
            })
        .State("LEAVE")
            .Do(me => new ZoneFreeSlot { zoneId = me.Variable<string>("room"), slotId = 0 });

    [Fact]
    public void A_guest_finds_a_place_and_uses_it_once_somebody_serves_there()
    {
        var counter = new BaseSlotView();
        // The counter is both slot 1 and what slot 0 depends on, so the link leads to an id in the
        // same zone.
        var bar = Build("BAR", new BaseSlotView { animationName = "sip", slotDependency = counter }, counter);
        Build("HOTEL").Hierarchy.Add(bar);
        // Nobody serves: WAIT, CALLED, NOBODY, and LEAVE has freed the slot again.
        Assert.Equal("LEAVE", Follow(Visit()));
        Assert.True(bar.Slots.FindSlot(0)!.IsFree);

        bar.Slots.FindSlot(1)!.Associate(2);
        bar.Slots.FindSlot(1)!.OnPersonReachesSlot();
        Assert.Equal("DRINK", Follow(Visit()));
        Assert.Equal((Guest, true), (bar.Slots.FindSlot(0)!.PersonId, bar.Slots.FindSlot(0)!.CanStartUsing));
        // The second guest is the last root added; its machine holds the animation name of slot 0.
        Assert.Equal("sip", stage.Scene.Roots[^1].Get<Fsm>()!.GetString("motion"));
    }

    [Fact]
    public void Rooms_that_are_not_built_are_found_only_by_whoever_asks_for_any()
    {
        var bar = Build("BAR");
        Build("HOTEL").Hierarchy.Add(bar);
        // Lowered after it was put into the hotel: the child search now says LOST, while
        // ZoneFindByType still finds the bar.
        bar.model.level = 0;
        Assert.Equal("LEAVE", Follow(Visit()));
        Assert.Equal("FOUND", Follow(new StateMachineGraph()
            .State("SEARCH").Do(_ => new ZoneFindByType { zoneType = "BAR", onZoneFoundEvent = "FOUND" }).On("FOUND", "FOUND")
            .State("FOUND")));
    }

    [Fact]
    public void A_place_that_is_not_there_is_told_and_holds_nobody_up()
    {
        // The bar has no slots and PALACE was never created. Each action logs its failure and
        // finishes all the same, or DONE would not be reached. Leaving a slot of an existing zone
        // logs two lines, a missing zone one.
        Build("BAR");
        var state = Follow(new StateMachineGraph()
            .State("TRY")
                .Do(_ => new ZoneLeaveSlot { zoneId = "BAR", slotId = 3 })
                .Do(_ => new ZoneFreeSlot { zoneId = "PALACE", slotId = 0 })
                .Do(_ => new ZoneReachSlot())
                .OnFinished("DONE")
            .State("DONE"));
        Assert.Equal("DONE", state);
        Assert.Equal(
            [
                "Unable to find slot 3 from zone BAR",
                "Unable to leave slot 3. No slot found with that id in zone BAR",
                "Unable to free slot 0. No slot found with that id in zone PALACE",
                "Unable to reach slot 0. No slot found with that id in zone ",
            ],
            stage.Log);
    }

    sealed class Designs(IZoneStaticModelsService designs) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance(designs).ExternallyOwned();
            // The jobs modules are installed but no gauge is looked at, so a bare substitute will
            // do.
            builder.RegisterInstance(Substitute.For<ITimedJobViewsPool>());
        }
    }
}
