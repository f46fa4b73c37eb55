/*
 * Checks how the camera, a building and its menu share the window: the building moves into the
 * room that the menu leaves, stays there when the window changes, and the camera returns
 * afterwards unless the player zooms meanwhile. Other tests look at what a menu shows while
 * another covers it or while no builder is free. Sees gives a building's place as fractions of the
 * window, so the same kind of range serves for windows of different sizes.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

public sealed class BuildingMenuTests
{
    [Theory]
    [InlineData("F01_HEADQUARTERS", typeof(ZoneMenu))]
    [InlineData("F01_R_SCRIPT", typeof(BuildMenu))]
    public void A_tap_on_a_building_opens_its_menu_and_leaves_it_in_sight(string id, Type menu)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio, 720, 1280);
        // Kept before the tap moves the camera, so that the way back can be measured against it.
        var place = player.Place;
        player.Tap(id);
        Assert.IsType(menu, studio.Game.Get<KinetraUISystem>().CurrentMenu);
        Assert.InRange(player.Sees(id).Y, .6f, .75f);

        player.GoBack();
        Assert.InRange(Vector3.Distance(place, player.Place), 0, .1f);
        Assert.Empty(studio.Game.Errors);
    }

    /// <summary>
    /// The window starts at 720 by 1280 and is resized with the menu open, so the camera has to
    /// follow the window and not just the tap. In the tall 768 by 1024 the building belongs at half
    /// the width; in the other shapes it belongs between a quarter and a third. It may lie up to
    /// .08 away from the given point.
    /// </summary>
    [Theory]
    [InlineData(1280, 800, .29f, .42f)]
    [InlineData(1920, 1080, .31f, .42f)]
    [InlineData(900, 900, .25f, .45f)]
    [InlineData(768, 1024, .5f, .68f)]
    public void A_building_stays_in_the_room_that_its_menu_leaves_when_the_window_changes_its_shape(int width, int height, float x, float y)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio, 720, 1280);
        player.Tap("F01_R_SCRIPT");
        studio.Game.Engine.Screen.Resize(width, height);
        player.Wait(1);
        Assert.InRange(Vector2.Distance(player.Sees("F01_R_SCRIPT"), new Vector2(x, y)), 0, .08f);
    }

    [Fact]
    public void No_building_lies_so_near_the_edge_of_the_city_that_it_stays_behind_its_menu()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio, 1920, 1080);
        // Goes through the zones without a parent; workplaces inside a building are left out.
        // Focusing through the service tries each lot, whatever menu a tap on it would open.
        foreach (var building in studio.Zones.Where(zone => zone.Hierarchy.ParentZone is null))
        {
            studio.Game.Get<ZoneFocusService>().Focus(building);
            player.Wait(.5f);
            Assert.InRange(player.Sees(((KinetraZoneView)building.View!).Id).X, .2f, .45f);
        }
    }

    [Fact]
    public void A_menu_hides_the_one_that_it_covers_and_says_why_its_button_is_gray()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Tap("F01_R_PHOTO");
        // Held before the second menu opens, so that both checks look at the same group: alpha 0
        // while it is covered and 1 after going back.
        var covered = studio.Game.Engine.FindOnScreen("Drawer").Get<CanvasGroup>()!;
        Assert.Empty(player.SaveWideAndTall("city-zone-menu"));
        player.Click("ImproveButton0");
        Assert.Equal(0, covered.Alpha);

        // Only a level without prerequisites keeps its button while all builders are busy.
        var workplace = studio.Zone("F01_R_PHOTO_BOOTH_01");
        ((Dictionary<int, PrerequisitesSetup>)workplace.PrerequisitesByLevel).Clear();
        // The build on another lot takes the builder. With the prerequisites cleared and the
        // improvements at their maximum, the missing builder is what the menu has left to explain.
        studio.Zone("F01_R_SCRIPT").Build.LevelUp();
        foreach (var upgrade in workplace.Upgrades.Upgrades)
            while (!upgrade.IsAtMaxLevel)
                upgrade.LevelUp();
        player.Wait(.2f);
        var reason = studio.Game.Get<KinetraUISystem>().CurrentMenu!.Object.Find("Reason")!;
        Assert.True(reason.IsActiveInHierarchy);
        Assert.Empty(player.SaveWideAndTall("city-tier-menu"));

        player.GoBack();
        Assert.Equal(1, covered.Alpha);
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Whoever_has_no_builder_left_for_a_lot_reads_where_to_find_more(string language)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Engine.Texts.SetLanguage(language);
        player.Tap("F01_R_SCRIPT");
        Assert.Null(player.Engine.Scenes.FindObject("Reason"));

        // The builder goes to the headquarters while the menu of the lot is already open, so that
        // menu has to bring up its reason by itself.
        studio.Zone("F01_HEADQUARTERS").Build.LevelUp();
        player.Wait(.2f);
        var reason = player.Engine.FindOnScreen("Reason").GetAllInChildren<Label>().Single().Text;
        // Compares with the text behind the key, so the check holds in both languages without
        // repeating their words.
        Assert.Equal(player.Engine.Texts.Get("UI_ZONE_REQUIREMENTS_BUILDERS_IN_SHOP"), reason);
        Assert.Empty(player.SaveWideAndTall($"city-build-menu-busy-{language}"));
    }

    [Fact]
    public void The_camera_stays_while_a_finished_building_gets_its_own_menu_and_returns_after_it()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var (place, camera) = (player.Place, studio.Game.Get<ICameraService>());
        player.Tap("F01_R_SCRIPT");
        player.Click("BuildButton");
        var zoom = camera.ZoomFactor;
        // Runs until the finished building's own menu replaces the build menu. The zoom is
        // compared after each short frame, so even a brief swing during the change of menus fails.
        while (player.OpenMenu is not ZoneMenu)
        {
            player.Wait(PlayedGame.ShortFrame);
            Assert.Equal(zoom, camera.ZoomFactor, tolerance: .01f);
        }

        player.ReturnToCity();
        Assert.InRange(Vector3.Distance(place, player.Place), 0, .1f);
    }

    [Fact]
    public void Whoever_zooms_while_the_camera_returns_keeps_what_they_see()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var (engine, camera) = (studio.Game.Engine, studio.Game.Get<ICameraService>());
        var zoomBefore = camera.ZoomFactor;
        player.Tap("F01_R_SCRIPT");
        // Escape starts the way back, and the wheel turns .3 seconds later, while the camera is
        // still moving. A return that carried on regardless would end at zoomBefore; the zoom must
        // instead stay at least .05 above it.
        engine.Input.KeyDown(Key.Escape);
        player.Wait(.3f);
        engine.Input.Wheel(engine.Screen.Size / 2, -3);
        player.Wait(1);
        Assert.InRange(camera.ZoomFactor, zoomBefore + .05f, 1);
    }
}
