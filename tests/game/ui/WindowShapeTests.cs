/*
 * Checks how sheets, halves, posters and tile grids arrange themselves in wide and tall windows.
 * Where a page is added, that happens before the resize, so the layout must follow a change and
 * not just start out right. Rect is not measured in window pixels: at 1280 by 800 a sheet is more
 * than 2000 wide. xUnit builds a new instance for each case, so a resize does not leak into the
 * next one.
 */
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

public sealed class WindowShapeTests : IDisposable
{
    readonly GameFixture game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Halves_stand_side_by_side_in_a_wide_window_and_follow_a_resize()
    {
        var (first, second) = (new Column().High(400), new Column());
        var sheet = game.Add(new WideSheet(new TitleBar()) { new Halves(first, second, firstShare: .25f) });

        game.Resize(1280, 800);
        Assert.True(sheet.Rect.Width > 2000);
        Assert.Equal(game.Engine.PixelOf(first).Y, game.Engine.PixelOf(second).Y, .01f);
        // A share of .25 leaves .75 to the second half, which is three times the first.
        Assert.Equal(3 * first.Rect.Width, second.Rect.Width, .01f);

        game.Resize(720, 1280);
        // An equal X means that the halves now stand one above the other.
        Assert.Equal(game.Engine.PixelOf(first).X, game.Engine.PixelOf(second).X, .01f);
        Assert.Equal(400, first.Rect.Height);
        Assert.True(second.Rect.Height > 1000, "The second half takes the height that is left.");
    }

    [Fact]
    public void A_screen_that_was_closed_during_a_resize_opens_in_the_new_shape()
    {
        var picture = new FilmPoster(300, 600);
        var sheet = game.Add(new WideSheet(new TitleBar()) { new Showcase(picture, new Column()) }.Hidden());
        game.Resize(1920, 1080);

        // The sheet was hidden during the resize, so the new shape has to be applied on opening;
        // Step gives the layout a frame to do so.
        sheet.IsActive = true;
        game.Step();

        Assert.Equal(new(600, 800), picture.Rect.Size);
    }

    [Theory]
    [InlineData(640, 1010, 1080, 1920)]
    [InlineData(960, 1010, 2000, 1600)]
    [InlineData(1280, 1024, 2000, 1600)]
    public void A_screen_has_the_room_that_it_is_written_for_in_every_window(int width, int height, float leastWidth, float leastHeight)
    {
        game.Resize(width, height);
        var room = game.Screen.Rect.Size;
        Assert.True(room.X >= leastWidth - 1 && room.Y >= leastHeight - 1, $"{room}");
    }

    [Fact]
    public void A_poster_that_is_too_wide_for_its_column_stays_whole()
    {
        var picture = new FilmPoster(300, 600);
        game.Add(new WideSheet(new TitleBar()) { new Halves(new Showcase(picture, new Column()), new Column(), firstShare: .25f) });

        game.Resize(1280, 1024);

        Assert.InRange(picture.Rect.Width, 400, 500);
        Assert.Equal(picture.Rect.Width * 4 / 3, picture.Rect.Height, .01f);
    }

    [Theory]
    [InlineData(720, 1280, 3)]
    [InlineData(768, 1024, 3)]
    [InlineData(1280, 800, 6)]
    public void A_grid_of_tiles_has_as_many_columns_as_fit(int width, int height, int columns)
    {
        var tiles = Enumerable.Range(0, 12).Select(i => new Column().High(100 + i)).ToList();
        var grid = new TileGrid(310, gap: 10).Holding(tiles);
        game.Add(new WideSheet(new TitleBar()) { grid });

        game.Resize(width, height);

        Assert.Equal(columns, tiles.DistinctBy(tile => game.Engine.PixelOf(tile).X).Count());
        // Integer division gives the rows: 12 / 3 = 4 rows make 4 * 121 - 10 = 474, and 12 / 6 = 2
        // make 232. A row counts as 111 high, the tallest tile, and the last gap is taken off.
        Assert.Equal(12 / columns * (111 + 10) - 10, grid.Rect.Height, .01f);
    }
}
