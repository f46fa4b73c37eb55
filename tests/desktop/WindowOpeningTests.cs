/*
 * Checks where a window opens and how large it gets, mostly by plain arithmetic on ScreenRoom and
 * GameWindow. Only the last test opens a real window.
 */
using Orvanta.Kinetra.Desktop;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;

namespace Orvanta.Desktop.Tests;

/// <summary>
/// Tests of one xUnit collection do not run in parallel, which matters because raylib keeps its
/// window in global state.
/// </summary>
[Collection("Window")]
public sealed class WindowOpeningTests
{
    static readonly Rectangle fullHd = new(0, 30, 1920, 1010), laptopOnTheRight = new(1920, 30, 1366, 690);

    /// <summary>
    /// Without a wish the size is 1280 by 800 times the scale, but scales below 1 count as 1. What
    /// is too large shrinks in proportion: 1920 by 1200 becomes 1616 by 1010, at x = (1920 - 1616)
    /// / 2 = 152. The limits of 360 and 480 win over proportion: 100 by 1200 would be 57 wide, and
    /// becomes 360.
    /// </summary>
    public static TheoryData<Rectangle, float, (int, int)?, Rectangle> Places => new()
    {
        { fullHd, 1, null, new(320, 135, 1280, 800) },
        { fullHd, .75f, null, new(320, 135, 1280, 800) },
        { fullHd, 1.25f, null, new(160, 35, 1600, 1000) },
        { fullHd, 1.5f, null, new(152, 30, 1616, 1010) },
        { fullHd, 2, (720, 1000), new(600, 35, 720, 1000) },
        { laptopOnTheRight, 1, null, new(2051, 30, 1104, 690) },
        { laptopOnTheRight, 1, (720, 1280), new(2409, 30, 388, 690) },
        { laptopOnTheRight, 1, (100, 1200), new(2423, 30, 360, 690) },
        { laptopOnTheRight, 1, (3000, 300), new(1920, 135, 1366, 480) },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void A_window_opens_in_the_middle_of_its_room(Rectangle room, float scale, (int, int)? size, Rectangle place) =>
        Assert.Equal(place, new ScreenRoom(room, scale).Fit(size));

    /// <summary>
    /// The size is in millimetres: 1920 / (508 / 25.4) = 96 dots per inch.
    /// </summary>
    [Theory]
    [InlineData(1920, 508, 286, 96f)]
    [InlineData(1920, 0, 0, null)]
    [InlineData(1920, 160, 90, null)]
    [InlineData(3840, 16, 9, null)]
    public void A_size_that_is_an_aspect_ratio_tells_nothing_of_the_pixels(float pixels, int width, int height, float? density) =>
        Assert.Equal(density, GameWindow.MeasureDensity(pixels, (width, height)));

    [Fact]
    public void A_window_larger_than_the_screen_opens_whole()
    {
        using var window = new TestWindow(9000, 9000);

        var monitor = Raylib.GetCurrentMonitor();
        Assert.InRange(window.Engine.Screen.Width, 1, Raylib.GetMonitorWidth(monitor));
        Assert.InRange(window.Engine.Screen.Height, 1, Raylib.GetMonitorHeight(monitor));
    }
}
