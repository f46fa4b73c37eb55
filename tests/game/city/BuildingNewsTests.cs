using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

public sealed class BuildingNewsTests
{
    [Fact]
    public void A_finished_building_is_celebrated_for_a_moment()
    {
        using var studio = new OpenedStudio();
        var player = new Visitor(studio);
        player.Tap("F01_R_SCRIPT");
        player.Click("BuildButton");
        player.GoBack();
        Assert.Empty(Banners());

        var house = studio.Zone("F01_R_SCRIPT");
        while (!house.IsBuilt)
            player.Wait(.1f);
        player.Wait(.1f);
        var building = ((KinetraZoneView)house.View!).ExteriorInstance!.Get<ModelRenderer>()!;
        Assert.Equal(["Writers' house"], Banners());
        Assert.True(building.Swelling > 1);

        player.Wait(3);
        Assert.Empty(Banners());
        Assert.Equal(1, building.Swelling);

        IEnumerable<string> Banners() =>
            from label in studio.Game.Engine.Scenes.FindAll<Label>()
            where label.Object.Parent is { Name: "Banner", IsActiveInHierarchy: true }
            select label.Text;
    }
}
