/*
 * Checks the city of an opened studio against its design data, and checks that its signs, taps and
 * loading work. Several tests go from a zone to its KinetraZoneView and look at the objects, slots
 * or scenery there. Some let the game play until something changes, while others drive a view, a
 * widget or a listener directly, to reach states that play would reach slowly. The last one opens
 * the studio from a save written out in the test.
 */
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;
using static Orvanta.Kinetra.Modules.Zones.eSlotType;

namespace Orvanta.Game.Tests.City;

public sealed class CitySceneTests
{
    [Fact]
    public void A_new_player_finds_every_building_that_designers_have_written()
    {
        using var studio = new OpenedStudio();
        // Both sides are sorted, so the order does not matter, but a zone missing from the scene
        // fails just as one without a design does.
        Assert.Equal(studio.Designs.Keys.Order(), studio.Zones.Select(zone => zone.ID).Order());
        Assert.All(studio.Zones, zone => Assert.NotNull(zone.View));
        Assert.All(studio.Zones.Where(zone => zone.ID.Contains("_BOOTH_")), workplace => Assert.NotNull(workplace.Hierarchy.ParentZone));
        // A new player has no save to load, so this line belongs in the log while the list of
        // errors stays empty.
        Assert.Contains("#CITY# Load failed!", studio.Game.Log);
        Assert.Equal(2000, studio.Game.Get<ICurrencyService>().MoneyAmount);
        Assert.Empty(studio.Game.Errors);
    }

    [Fact]
    public void There_are_places_for_people_at_every_level()
    {
        using var studio = new OpenedStudio();
        foreach (var zone in studio.Zones)
        {
            var view = (KinetraZoneView)zone.View!;
            // Switches on the view and all its parents, so that the slots are looked for in a
            // building that is visible, even if the city starts with it hidden.
            for (SceneObject? at = view.Object; at is not null; at = at.Parent)
                at.IsActive = true;
            for (var level = 1; level <= zone.StaticModel.maxLevel; level++)
            {
                // The look of the previous round goes first, then the level is shown, and only
                // then are the slots gathered. In another order, places of another level could be
                // counted.
                view.HideBuilding();
                view.ShowLevel(level);
                view.RefreshSlots();
                var types = view.Slots.Select(slot => (eSlotType)slot.Type).ToHashSet();
                // Four kinds are needed in each zone, and a film set needs five more. Further
                // kinds are allowed, since the check asks for a superset.
                eSlotType[] needed = [IDLE, USE, EMPLOYEE, ENTRY_ZONE, .. zone.StaticModel.kinetraZoneType == eKinetraZoneType.LOCAL
                    ? (eSlotType[])[ACTOR, DIRECTOR, REST, CHANGE_COSTUME, BUILD_SET] : []];
                Assert.True(types.IsSupersetOf(needed), $"{zone.ID} {level} has only {string.Join(", ", types)}");
                // The building site is a look of its own, so the slots are gathered again before
                // the place for the builders is sought.
                view.ShowUpgrading();
                view.RefreshSlots();
                Assert.Contains(view.Slots, slot => slot.Type == (int)BUILD_ZONE);
            }
        }
    }

    [Fact]
    public void Every_theme_has_scenery_for_the_film_sets()
    {
        using var studio = new OpenedStudio();
        var set = ((KinetraZoneView)studio.Zone("F01_LOCAL_1").View!).Object.Find("Scenery")!;
        var sceneries = studio.Game.Get<IThematicSetsPrefabsService>();
        // The unknown theme has a plain building instead of levels, which is why the loop below
        // leaves it out.
        Assert.NotNull(sceneries.CreatePrefabLoader(eThematicType.UNKNOWN, set).Load("00_building"));
        foreach (var thematic in Enum.GetValues<eThematicType>().Except([eThematicType.UNKNOWN]))
        {
            // Disposed at the end of each round, before the next theme loads into the same parent.
            using var scenery = sceneries.CreatePrefabLoader(thematic, set);
            Assert.All(["01", "02", "03"], level => Assert.Contains("_lvl_" + level, scenery.Load(level)?.Name));
        }
    }

    [Fact]
    public void A_sign_over_the_site_tells_how_long_the_builders_need()
    {
        using var studio = new OpenedStudio();
        var script = studio.Zone("F01_R_SCRIPT");
        script.Build.LevelUp();
        studio.Game.Play(3);
        var sign = Assert.Single(studio.Game.Engine.Scenes.FindAll<KinetraZoneBuildJobView>());
        Assert.Same(script, sign.Zone);
        Assert.Equal(((KinetraZoneView)script.View!).buildIndicatorPivot!.Transform.Position, sign.Transform.Position);
        // Sliders at zero are passed over, so the one that is left belongs to the build. It is
        // kept to check later that it has gone.
        var shown = Assert.Single(studio.Game.Engine.Scenes.FindAll<Slider>(), slider => slider.Value > 0);
        // After 3 seconds, a share of .2 to .6 fits a build of 5 to 15 seconds. Eight more seconds
        // must finish it.
        Assert.InRange(shown.Value, .2f, .6f);
        studio.Game.Play(8);
        Assert.Equal(1, script.Level);
        Assert.Empty(studio.Game.Engine.Scenes.FindAll<KinetraZoneBuildJobView>());
        Assert.False(shown.IsActiveAndEnabled);
    }

    [Fact]
    public void A_sign_over_a_building_tells_what_is_under_way()
    {
        using var studio = new OpenedStudio();
        var headquarters = studio.Zone("F01_HEADQUARTERS");
        headquarters.InProgress.ShowInProcessWidget(new HalfDone());
        // Ticks the zone by hand, so no game time has to pass before the widget is looked at.
        headquarters.Tick(1);
        var widget = Assert.Single(studio.Game.Engine.Scenes.FindAll<InProcessWidget>());
        Assert.Equal(headquarters.View!.InProcessWidgetParent!.Transform.Position, widget.Transform.Position);
        // The ring shows what is still to do: HalfDone reports a progress of .25, and 1 - .25
        // gives .75.
        Assert.Contains(studio.Game.Engine.Scenes.FindAll<Image>(), image => image is { Fill: ImageFill.Clockwise, FillAmount: .75f });
        headquarters.InProgress.HideInProcessWidget();
        Assert.Empty(studio.Game.Engine.Scenes.FindAll<InProcessWidget>());
    }

    [Fact]
    public void A_tap_meets_the_building_on_its_plot_once()
    {
        using var studio = new OpenedStudio();
        var heard = new List<string>();
        // Both listeners write to the same list, so it shows which one was called, with what, and
        // in which order.
        var taps = new SelectServiceEventsListener(studio.Game.Engine.Time, studio.Game.Get<IZonesSystem>(),
            CallLog.Substitute<IZonesEventsListenerProxy>(heard), CallLog.Substitute<IKinetraZonesEventsListener>(heard));
        var plot = ((KinetraZoneView)studio.Zone("F01_RESEARCH_1").View!).Object;
        var camera = studio.Game.Engine.World.Camera!;
        studio.Game.Get<ICameraService>().CenterOn(plot.Transform.Position, 0);
        // The camera has jumped to the plot, so a ray through the middle of the window must meet
        // it.
        var hit = studio.Game.Engine.World.Raycast(camera.RayThrough(studio.Game.Engine.Screen.Size / 2), SelectService.LAYER_MASK_NAME)!;
        Assert.Same(plot, hit);
        taps.OnSceneObjectSelected(hit);
        // No game time passes between these two calls, and together they must count as one tap.
        // The .3 seconds played further down let the next tap count again.
        taps.OnSceneObjectSelected(hit);
        Assert.Equal(["ZonesEventsListenerProxy.OnZoneClicked F01_RESEARCH_1"], heard);

        var sign = (LocalReadyWidget)studio.Game.Get<ILocalReadyWidgetsPool>().Spawn();
        sign.SetData(7);
        studio.Game.Play(.3f);
        taps.OnSceneObjectSelected(sign.Object);
        Assert.Equal("KinetraZonesEventsListener.OnLocalReadyTap 7", heard[^1]);
    }

    [Fact]
    public void A_save_of_another_version_still_opens()
    {
        // The save holds levels of 99, beyond any maximum, and names such as F01_PALACE and GONE
        // that the current designs need not know. Its timestamp is the first of the played clock,
        // so the build is not finished by time away.
        using var studio = new OpenedStudio($$"""
            {
              "version": 1, "timestamp": {{PlayedClock.FirstTimestamp}}, "currentCityLevel": 1, "currencies": { "Money": { "amount": 7 } },
              "cities": { "1": { "zones": {
                "F01_PALACE": { "id": "F01_PALACE", "templateId": "F01_PALACE", "level": 3 },
                "F01_R_PHOTO": { "id": "F01_R_PHOTO", "templateId": "F01_R_PHOTO", "level": 99 },
                "F01_R_PHOTO_BOOTH_01": { "id": "F01_R_PHOTO_BOOTH_01", "templateId": "F01_R_PHOTO_BOOTH_01", "level": 5,
                  "tier": { "id": "R_PHOTO_TIER_5", "upgrades": [{ "id": "R_PHOTO_MONEY", "level": 99 }, { "id": "GONE", "level": 1 }] } },
                "F01_R_SCRIPT": { "id": "F01_R_SCRIPT", "templateId": "F01_R_SCRIPT", "level": 0,
                  "buildJob": { "timeElapsed": 3, "duration": 8, "speedLevel": 0 } } } } }
            }
            """);
        Assert.Contains("#CITY# Loaded successfully!", studio.Game.Log);
        Assert.Equal(7, studio.Game.Get<ICurrencyService>().MoneyAmount);
        Assert.True(studio.Zone("F01_R_PHOTO").IsAtMaxLevel);
        // At the highest level there is nothing more to buy, so the cost is 0.
        Assert.Equal(0, studio.Zone("F01_R_PHOTO").GetLevelUpCost());
        Assert.True(studio.Zone("F01_R_SCRIPT").IsBuilding);
        // The saved build had done 3 of its 8 seconds, so 20 seconds of play are more than enough
        // to finish it.
        studio.Game.Play(20);
        Assert.Equal(1, studio.Zone("F01_R_SCRIPT").Level);
        Assert.Empty(studio.Game.Errors);
    }

    /// <summary>
    /// Stays at a quarter done with 90 left, so that the fill of the ring can be known beforehand.
    /// </summary>
    sealed class HalfDone : IInProgressService
    {
        public string IconName => "icon_research";

        public int RemainingTime => 90;

        public float Progress => .25f;
    }
}
