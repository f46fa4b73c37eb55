/*
 * Tests zones in a container put together by hand from the engine and the zone and job modules.
 * The test object is registered as design source, event listener and settings, so events land in
 * heard and designs come from templates. Create fills templates before it calls zones.Create,
 * because the design is looked up there by id; building time moves through zones.Tick.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Game.Tests.Zones;
using Orvanta.TimedJobs;
using Orvanta.Zones;

namespace Orvanta.Game.Tests;

public sealed class ZoneTests : IDisposable, IZoneStaticModelsService, IZonesEventsListenerProxy, IZoneSettings
{
    readonly GameEngine engine = new();
    readonly IContainer services;
    readonly IZonesSystem zones;
    readonly List<string> heard = [];
    readonly Dictionary<string, ZoneStaticModel> templates = [];

    public ZoneTests()
    {
        var builder = new ContainerBuilder();
        builder.RegisterModule(new EngineInstaller(engine));
        builder.RegisterModule(new ZonesGameDefaultInstaller());
        builder.RegisterModule(new ZonesModuleInstaller());
        builder.BindInstance(this);
        builder.RegisterModule<TimedJobsModuleInstaller>();
        builder.RegisterModule<TimedJobsGameDefaultInstaller>();
        builder.RegisterInstance(Substitute.For<ITimedJobViewsPool>());
        services = builder.Build();
        zones = services.Resolve<IZonesSystem>();
    }

    /// <summary>
    /// A factor of 1 lets a build take the seconds its design states.
    /// </summary>
    float[] IZoneSettings.BuildSpeedFactors => [1];

    public void Dispose()
    {
        // The container goes first, since its services were built on the engine.
        services.Dispose();
        engine.Dispose();
    }

    ZoneStaticModel? IZoneStaticModelsService.FindZoneStaticModel(string id) => templates.GetValueOrDefault(id);

    void IZonesEventsListenerProxy.OnZoneClicked(ZoneController zone) => heard.Add("clicked " + zone.model.id);

    void IZonesEventsListenerProxy.OnZoneBuildStarted(ZoneController zone) => heard.Add("started " + zone.model.id);

    void IZonesEventsListenerProxy.OnZoneBuildFinished(ZoneController zone) => heard.Add($"finished {zone.model.id} {zone.model.level}");

    ZoneController Create(string id, params float[] buildDuration)
    {
        templates["T_" + id] = new ZoneStaticModel { id = "T_" + id, zoneType = "ROOM", maxLevel = 3, buildDuration = buildDuration };
        return zones.Create(id, "T_" + id)!;
    }

    [Fact]
    public void Builders_raise_a_zone_by_one_level()
    {
        // Level 1 takes 2 seconds, level 2 none: the second LevelUp finishes within the call and
        // tells of no start.
        var zone = Create("SET", 2, 0);
        zone.Build.LevelUp();
        zones.Tick(1.5f);
        Assert.Equal(.5f, zone.Build.RemainingTime);
        Assert.False(zone.IsBuilt);
        zones.Tick(1);
        Assert.True(zone.IsBuilt);
        zone.Build.LevelUp();
        Assert.Equal(["started SET", "finished SET 1", "finished SET 2"], heard);
    }

    [Fact]
    public void A_stored_build_goes_on_where_it_was()
    {
        var zone = Create("SET", 50);
        // The design's 50 outweighs the stored 100: 40 / 50 = 0.8, and 11 more seconds pass 50.
        zone.Load(new ZoneSaveModel { level = 0, buildJob = new BuildJobSaveModel { duration = 100, timeElapsed = 40 } });
        Assert.Equal(.8f, zone.Build.Progress);
        var saved = zone.Save();
        Assert.Equal(("SET", "T_SET", 0, 40f), (saved.id, saved.templateId, saved.level, saved.buildJob!.timeElapsed));
        zones.Tick(11);
        Assert.Equal(1, zone.model.level);
    }

    [Fact]
    public void A_room_counts_as_built_only_in_a_built_house()
    {
        var (house, room) = (Create("HOUSE"), Create("ROOM"));
        house.Hierarchy.Add(room);
        room.model.level = 3;
        Assert.False(room.IsBuilt);
        house.model.level = 1;
        Assert.True(room.IsBuilt);
        // Levels 1 + 3 of the house and its room, over a highest level of 3 each.
        Assert.Equal(4 / 6f, house.ZoneProgress);
        Assert.Same(room, room.Hierarchy.FindParent<ZoneController>());
    }

    [Fact]
    public void Levels_are_clamped_into_the_lists_of_designers()
    {
        int[] list = [5, 6, 7];
        // Level n reads entry n - 1. Above the list the last entry counts, below zero the first,
        // while level 0 gives 0 and no entry.
        Assert.Equal([0, 5, 7, 7, 5], new[] { 0, 1, 3, 9, -2 }.Select(level => ZoneModel.GetValueFromArray(list, level)));
        var looks = new ZoneLevelOverrideService();
        looks.Add([1, 1, 2]);
        // Past the list the looks count on from the last one: level 4 is 2 + 1, level 7 is 2 + 4.
        Assert.Equal([0, 1, 1, 2, 3, 6], new[] { 0, 1, 2, 3, 4, 7 }.Select(looks.FindFinalLevel));
    }

    [Fact]
    public void Places_keep_their_holders_and_wait_for_each_other()
    {
        var zone = Create("SET");
        BaseSlotView[] markers = [new(), new(), new()];
        markers[0].slotDependency = markers[1];
        zone.BindView(new TestZoneView { Slots = markers });
        zone.Slots.FindSlot(0)!.Associate(7);
        zone.Slots.FindSlot(0)!.OnPersonReachesSlot();
        // Slot 0 has its holder, but slot 1, on which it depends, has not been reached.
        Assert.False(zone.Slots.FindSlot(0)!.CanStartUsing);
        zone.Slots.FindSlot(1)!.OnPersonReachesSlot();
        Assert.True(zone.Slots.FindSlot(0)!.CanStartUsing);

        // Two slots now wait for each other: the question must end with no instead of going round
        // for ever.
        markers[1].slotDependency = markers[0];
        Assert.False(zone.Slots.FindSlot(0)!.CanStartUsing);

        // Slots keep their state by number, not by marker: slot 0 gets another marker and still
        // holds person 7, slot 1 is gone.
        zone.BindView(new TestZoneView { Slots = [markers[2]] });
        Assert.Equal(7, Assert.Single(zone.Slots.Slots).PersonId);
        Assert.Null(zone.Slots.FindSlot(1));
    }
}
