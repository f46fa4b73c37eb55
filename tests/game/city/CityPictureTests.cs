namespace Orvanta.Game.Tests.City;

/// <summary>The city as a player sees it in the window: each step is saved as a picture in artifacts/pictures.</summary>
public sealed class CityPictureTests
{
    [Fact]
    public void A_tap_on_a_free_lot_opens_its_menu_over_the_city()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.SavePicture("city");

        player.Tap("F01_R_SCRIPT");
        player.SavePicture("city-menu");
        player.Click("BuildButton");
        player.SavePicture("city-building");

        Assert.True(studio.Zone("F01_R_SCRIPT").IsBuilding);
    }
}
