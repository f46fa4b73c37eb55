/*
 * Checks the banner that celebrates a finished building or a new workplace: it names what is new,
 * leaves after a moment, shows over an open menu and stays inside the window. The tests start a
 * build or a hire through the menus and play on until the news is due. WaitForHouse waits for the
 * building itself, and FindBanners looks for the active objects named Banner.
 */
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

public sealed class BuildingNewsTests
{
    [Fact]
    public void A_finished_building_is_celebrated_for_a_moment()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Tap("F01_R_SCRIPT");
        player.Click("BuildButton");
        player.GoBack();
        // Starting a build is no news yet; the banner has to wait for the finished house.
        Assert.Empty(Banners());

        var house = WaitForHouse(studio, player);
        player.Wait(.1f);
        var building = ((KinetraZoneView)house.View!).ExteriorInstance!.Get<ModelRenderer>()!;
        Assert.Equal(["Writers' house"], Banners());
        // The model is drawn larger while the banner shows. Three seconds later it must be back at
        // exactly 1, so that no building stays swollen.
        Assert.True(building.Swelling > 1);

        player.Wait(3);
        Assert.Empty(Banners());
        Assert.Equal(1, building.Swelling);

        IEnumerable<string> Banners() => FindBanners(studio).Select(banner => banner.GetInChildren<Label>()!.Text);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(900, 900)]
    [InlineData(1280, 800)]
    public void The_open_menu_of_the_building_leaves_the_banner_free(int width, int height)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        studio.Game.Engine.Screen.Resize(width, height);
        player.Tap("F01_R_SCRIPT");
        player.Click("BuildButton");
        WaitForHouse(studio, player);
        player.Wait(.5f);
        // The menu was never closed, so it is still open when the house is finished. Single
        // demands one banner, and alpha 1 demands that it is neither faded nor hidden.
        Assert.Equal(1, Assert.Single(FindBanners(studio)).Get<CanvasGroup>()!.Alpha);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(960, 1010)]
    [InlineData(1280, 800)]
    public void The_banner_of_a_new_workplace_stays_in_the_window(int width, int height)
    {
        using var studio = new OpenedStudio();
        studio.Erect("F01_RESEARCH_1");
        var player = new Playtester(studio, width, height);
        player.Visit(studio.Zone("F01_RESEARCH_1"));
        player.Click("HireButton0");
        // Waits for the banner itself, and then another half second before its place is measured.
        while (!FindBanners(studio).Any())
            player.Wait(.1f);
        player.Wait(.5f);

        var banner = (UIObject)Assert.Single(FindBanners(studio));
        var place = Interface.PlaceOf(banner.Canvas!).MapRect(banner.Rect.Bounds);
        Assert.Equal("Researcher", banner.GetInChildren<Label>()!.Text);
        // The upper limit keeps the right edge inside as well: in a window 720 wide, a banner of
        // 300 may start at 420 at most.
        Assert.InRange(place.Left, 0, width - place.Width);
    }

    static KinetraZoneController WaitForHouse(OpenedStudio studio, Playtester player)
    {
        var house = studio.Zone("F01_R_SCRIPT");
        while (!house.IsBuilt)
            player.Wait(.1f);
        return house;
    }

    /// <summary>
    /// Searches by canvas group because the banner carries one, and leaves out banners that a
    /// switched-off parent hides.
    /// </summary>
    static IEnumerable<SceneObject> FindBanners(OpenedStudio studio) =>
        from painted in studio.Game.Engine.Scenes.FindAll<CanvasGroup>()
        where painted.Object is { Name: "Banner", IsActiveInHierarchy: true }
        select painted.Object;
}
