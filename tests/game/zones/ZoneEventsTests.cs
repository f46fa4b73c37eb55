/*
 * Checks what happens in the game when buildings are tapped, built, restored, improved or created
 * from a scene. Each test sets up a fixture with designs, tiers and films, drives the events
 * listener, a building or a creation service, and then reads back the fixture's log of calls
 * heard, the two menus' ShownZone and the statistics. Designs and stubs have to be in place before
 * the building that uses them is made or finished. xUnit makes a new instance for each test, so
 * the log and the buildings start afresh and Dispose ends them.
 */
using NSubstitute;
using orvanta.coreserver.controllers;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Zones;

public sealed class ZoneEventsTests : IDisposable
{
    readonly ZonesFixture studio = new();
    readonly KinetraZonesEventsListenerProxy events;
    readonly TestMenu buildMenu;
    readonly TestMenu zoneMenu;

    public ZoneEventsTests()
    {
        // The casts rely on the fixture registering a TestMenu for both menu interfaces; its
        // ShownZone tells which building a menu was last given, or null.
        events = studio.Get<KinetraZonesEventsListenerProxy>();
        (buildMenu, zoneMenu) = ((TestMenu)studio.Get<IBuildMenuController>(), (TestMenu)studio.Get<IZoneMenuController>());
    }

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_tap_opens_the_menu_that_suits_the_building()
    {
        // The three prerequisite values belong together: to reach level 1, the statistic FILMS
        // must be at least 1. Nothing sets FILMS here, so a tap on the unbuilt building must leave
        // the log empty.
        var design = studio.Design("CLOSED");
        (design.prerequisitesLevels, design.prerequisites, design.prerequisitesValues) = ([1], "[FILMS]", "[1]");
        events.OnZoneClicked(studio.Build("CLOSED"));
        Assert.Empty(studio.Heard);

        // LOT stays at level 0 and gets the build menu, while HQ at level 1 gets the zone menu.
        // Each tap also sends one dialog event, in the order of the taps.
        var (lot, headquarters) = (studio.Build("LOT"), studio.Build("HQ", level: 1));
        events.OnZoneClicked(lot);
        events.OnZoneClicked(headquarters);
        Assert.Equal((lot, headquarters), (buildMenu.ShownZone, zoneMenu.ShownZone));
        Assert.Equal(["DialogEventService.SendEvent LOT_CLICKED", "DialogEventService.SendEvent HQ_CLICKED"], studio.Heard);
    }

    [Fact]
    public void The_end_of_a_build_is_told_in_order()
    {
        // With a duration of zero the build ends inside LevelUp itself, so the test needs neither
        // Step nor FinishBuildingProcess before it reads the log.
        studio.Design("LOT").buildDuration = [0];
        studio.Build("LOT").Build.LevelUp();
        // The whole list is compared, so a step that is added, missing or out of turn fails the
        // test. The game is saved first and the dialogs hear of the building last.
        Assert.Equal(
        [
            "KinetraSaveService.Save",
            "KinetraMainMenu.RefreshResearchButtonAvailability",
            "BuildersHeaderWidget.Refresh",
            "ways found",
            "DialogEventService.SendEvent ZONE_BUILT/LOT_1",
        ], studio.Heard);
        Assert.Equal(1, studio.Get<IStatisticsSystem>().GetInt("LOT_LVL"));
    }

    [Fact]
    public void A_restored_build_keeps_its_one_builder()
    {
        // A spare builder joins the fixture's own, so that a restored job which took two of them
        // would be noticed. The job is loaded with 4 of its 10 seconds gone and must occupy
        // exactly one.
        studio.Builders.All.Add(new());
        studio.Build("HQ").Load(new KinetraZonePersistentModel { buildJob = new() { duration = 10, timeElapsed = 4 } });
        Assert.Single(studio.Builders.All, builder => builder.WorkingZone is not null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_build_menu_gives_way_to_the_building_or_to_a_lesson(bool isTutorialDue)
    {
        // The stub has to answer before the build ends, because the choice between a lesson and
        // the zone menu is made then.
        studio.Tutorials.TryToStartAnyTutorial().Returns(isTutorialDue);
        var zone = studio.Build("HQ");
        buildMenu.Show(zone);
        zone.Build.LevelUp();
        zone.Build.FinishBuildingProcess();
        studio.Step();
        // The build menu closes in both cases. The zone menu opens for the finished building only
        // when no tutorial starts.
        Assert.Null(buildMenu.ShownZone);
        Assert.Equal(isTutorialDue ? null : zone, zoneMenu.ShownZone);
    }

    [Fact]
    public void A_building_that_rises_lifts_its_workplaces_into_their_tier()
    {
        studio.AddTier("TIER_1", "LIGHTS", 0);
        studio.AddTier("TIER_2", "CAMERAS", 0);
        // Tiers are listed by level: a desk at level 1 uses TIER_1 and at level 2 TIER_2. The
        // first rise of the house leaves the desk at level 1, so it must keep the very same tier
        // object and not get a new one.
        studio.Design("DESK").tiers = ["TIER_1", "TIER_2"];
        var house = studio.Build("HOUSE", level: 1);
        var desk = studio.Build("DESK", level: 1, house);
        var tier = desk.Upgrades.Tier;
        house.Build.LevelUp();
        house.Build.FinishBuildingProcess();
        Assert.Same(tier, desk.Upgrades.Tier);

        // The level is written straight into the model, without a build of the desk's own, so the
        // move to CAMERAS has to come from the house finishing its next level.
        desk.model.level = 2;
        house.Build.LevelUp();
        house.Build.FinishBuildingProcess();
        Assert.Equal("CAMERAS", Assert.Single(desk.Upgrades.Upgrades).ID);
    }

    [Fact]
    public void An_improvement_counts_and_brings_its_new_income_alone()
    {
        // The numbers are the income by level of the improvement: 0, then 5, then 0 again. The
        // first LevelUp therefore adds an income of 5, and the second only removes it, with no new
        // income of 0 added.
        studio.AddTier("TIER", "CONTRACTS", 0, 5, 0);
        studio.Design("PHOTO", eKinetraZoneType.RESOURCE).tiers = ["TIER"];
        var workshop = studio.Build("PHOTO", level: 1);
        var contracts = Assert.Single(workshop.Upgrades.Upgrades);
        Assert.False(workshop.CanLevelUp());
        contracts.LevelUp();
        contracts.LevelUp();
        Assert.Equal(
        [
            "EconomyBalanceService.AddExternalIncome PHOTO 5", "KinetraSaveService.Save",
            "EconomyBalanceService.RemoveExternalIncome PHOTO", "KinetraSaveService.Save",
        ], studio.Heard);
        Assert.Equal(2, studio.Get<IStatisticsSystem>().GetInt("PHOTO_UPGRADE_CONTRACTS_LVL"));
        // CanLevelUp was false before the two improvements and is true after them: a full tier is
        // what opens the next level of the building.
        Assert.True(workshop.CanLevelUp());
    }

    [Fact]
    public void A_workshop_earns_from_its_first_day()
    {
        // The improvement is worth 5 before anything is bought, so finishing the workshop alone
        // must start the income.
        studio.AddTier("TIER", "CONTRACTS", 5);
        studio.Design("PHOTO", eKinetraZoneType.RESOURCE).tiers = ["TIER"];
        var workshop = studio.Build("PHOTO");
        workshop.Build.LevelUp();
        workshop.Build.FinishBuildingProcess();
        Assert.Contains("EconomyBalanceService.AddExternalIncome PHOTO 5", studio.Heard);
    }

    [Fact]
    public void Signs_of_films_open_only_films_that_are_being_made()
    {
        // Film 7 isn't in production yet, so both taps must pass without a popup or a sound.
        events.OnLocalReadyTap(7);
        events.OnFilmInProcessTap(7);
        Assert.Empty(studio.Heard);
        studio.FilmsInProduction[7] = StudioFilms.Blank(7);
        events.OnLocalReadyTap(7);
        events.OnFilmInProcessTap(7);
        // Each entry is cut at its first space, which keeps the name of the call and leaves its
        // arguments out of the comparison.
        Assert.Equal(["ReleasePopupController.Show", "SoundService.PlaySound", "FinishFilmPopupController.ShowMenu"],
            studio.Heard.Select(told => told.Split(' ')[0]));
    }

    [Fact]
    public void What_a_workshop_makes_flies_to_the_set_of_its_film()
    {
        studio.Design("LOCAL", eKinetraZoneType.LOCAL);
        studio.Design("PHOTO", eKinetraZoneType.RESOURCE);
        var local = (LocalZoneController)studio.Build("LOCAL", level: 1);
        var workshop = (ResourceGeneratorZoneController)studio.Build("PHOTO", level: 1);
        var photography = new FilmResourceController(new(new FilmResourceStaticModel { id = "PHOTO" }), Substitute.For<ITimeProvider>());
        photography.Model.SetFilmID(7);
        var listener = studio.Get<IZoneFilmResourceEventsListener>();
        // Neither call may spawn a token: the first belongs to film 7, which isn't in production
        // yet, and the second brings no resource at all.
        listener.OnFilmResourceProduced(photography, workshop);
        listener.OnFilmResourceProduced(null, workshop);
        Assert.Empty(studio.Heard);
        studio.FilmsInProduction[7] = StudioFilms.Blank(7);
        // The film's local is where the token flies to, so it is set before the resource is
        // reported again. The entry heard then names the set, the workshop and the resource.
        studio.FilmsInProduction[7].model.local = local;
        listener.OnFilmResourceProduced(photography, workshop);
        Assert.Equal(["ResourceTokenWidgetsService.TrySpawn LOCAL_1 PHOTO_1 PHOTO"], studio.Heard);
    }

    [Fact]
    public void Every_building_in_the_scene_comes_to_life_except_what_nobody_has_designed()
    {
        // Only HQ gets a design, so the view with the template UNKNOWN has to be passed over
        // without stopping the two after it.
        studio.Design("HQ");
        studio.Views.AddRange(
        [
            new TestZoneView { Id = "X", TemplateId = "UNKNOWN" },
            new TestZoneView { Id = "HQ_1", TemplateId = "HQ", InitialLevel = 2 },
            new TestZoneView { Id = "HQ_2", TemplateId = "HQ" },
        ]);
        studio.Get<IZonesCreationService>().Create();
        // HQ_1 takes its level 2 from the view's InitialLevel, and HQ_2, which gives none, begins
        // at 0.
        Assert.Equal([("HQ_1", 2), ("HQ_2", 0)], studio.Zones.Find(_ => true).Select(zone => (zone.model.id, zone.model.level)));
        // Creating the scene must not search for ways by itself, but it has to leave the flag on,
        // so that buildings finished later do.
        Assert.DoesNotContain("ways found", studio.Heard);
        Assert.True(studio.MustScanOnZoneBuilt);
    }
}
