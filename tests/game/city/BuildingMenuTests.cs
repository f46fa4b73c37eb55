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
        var (engine, ui) = (studio.Game.Engine, studio.Game.Get<KinetraUISystem>());
        var building = ((KinetraZoneView)studio.Zone(id).View!).Transform.Position;
        studio.Game.Get<Orvanta.Cameras.ICameraService>().CenterOn(building, .1f);
        studio.Game.Play(1);

        var pixel = engine.World.Camera!.ToViewport(building) * engine.Screen.Size;
        pixel.Y = engine.Screen.Height - pixel.Y;
        engine.Input.PointerDown(pixel);
        studio.Game.Play(.1f);
        engine.Input.PointerUp(pixel);
        studio.Game.Play(1);

        Assert.IsType(menu, ui.CurrentMenu);
        Assert.InRange(engine.World.Camera.ToViewport(building).Y, .6f, .85f);
        Assert.Empty(studio.Game.Errors);
    }
}
