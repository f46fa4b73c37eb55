using System.Numerics;
using Orvanta.Cameras;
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
        var player = new Playtester(studio);
        var place = player.Place;
        player.Tap(id);
        Assert.IsType(menu, studio.Game.Get<KinetraUISystem>().CurrentMenu);
        Assert.InRange(player.Sees(id).Y, .6f, .75f);

        player.GoBack();
        Assert.InRange(Vector3.Distance(place, player.Place), 0, .1f);
        Assert.Empty(studio.Game.Errors);
    }

    [Fact]
    public void A_building_stays_in_sight_when_the_window_changes_its_shape()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Tap("F01_R_SCRIPT");
        studio.Game.Engine.Screen.Resize(1280, 800);
        player.Wait(1);
        Assert.InRange(player.Sees("F01_R_SCRIPT").Y, .6f, .75f);
    }

    [Fact]
    public void Whoever_zooms_while_the_camera_returns_keeps_what_they_see()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var (engine, camera) = (studio.Game.Engine, studio.Game.Get<ICameraService>());
        var zoomBefore = camera.ZoomFactor;
        player.Tap("F01_R_SCRIPT");
        engine.Input.KeyDown(Key.Escape);
        player.Wait(.3f);
        engine.Input.Wheel(engine.Screen.Size / 2, -3);
        player.Wait(1);
        Assert.InRange(camera.ZoomFactor, zoomBefore + .05f, 1);
    }
}
