/*
 * Opens the studio in two landscape window sizes and checks, in window pixels, where the header,
 * the settings button and the drawer land.
 */
namespace Orvanta.Game.Tests.City;

public sealed class WideWindowTests
{
    [Theory]
    [InlineData(1280, 800)]
    [InlineData(1920, 1080)]
    public void The_header_and_the_settings_keep_to_the_corners_and_a_drawer_to_the_right_edge(int width, int height)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio, width, height);
        var engine = studio.Game.Engine;
        Assert.True(engine.PixelOf(engine.FindOnScreen("Fame")) is { X: < 100, Y: < 100 });
        // Counted from the right edge: at a width of 1280 the button must lie beyond 1180.
        Assert.True(engine.PixelOf("SettingsButton") is { Y: < 100 } settings && settings.X > width - 100);

        player.Tap("F01_R_SCRIPT");
        // The bounds are the drawer's own, so the place of its canvas maps them to the window
        // before they are compared with the width.
        var drawer = Interface.PlaceOf(engine.FindOnScreen("Drawer").Canvas!).MapRect(engine.FindOnScreen("Drawer").Rect.Bounds);
        Assert.InRange(width - drawer.Right, 4, 12);
        Assert.True(drawer.Left > width / 2f);
    }
}
