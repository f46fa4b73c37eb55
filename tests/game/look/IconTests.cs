using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

[Collection("Icons log")]
public sealed class IconTests : IDisposable
{
    readonly List<string> problems = [];

    public IconTests()
    {
        var log = new EngineLog();
        log.Written += entry => problems.Add(entry.Message);
        Icons.Log = log;
    }

    public void Dispose() => Icons.Log = null;

    [Fact]
    public void Every_drawing_can_be_painted()
    {
        string[] icons = [.. Icons.Names.Where(name => !IsOf(name, "scene", "hair", "outfit", "mood", "extra", "head")).Order()];
        PictureSheet.Save("icons", icons, new SKSize(130, 110), name => name, (canvas, bounds, name) => Icons.Paint(canvas, bounds, name));
        string[] scenes = [.. Icons.Names.Where(name => IsOf(name, "scene")).Order()];
        PictureSheet.Save("scenes", scenes, new SKSize(225, 300), name => name, (canvas, bounds, name) => Icons.Paint(canvas, bounds, name));

        Assert.Empty(problems);
    }

    [Fact]
    public void Every_name_that_the_game_asks_for_has_a_picture()
    {
        string[] names = [.. SpriteCatalogue.Names];
        PictureSheet.Save("sprites", names, new SKSize(130, 100), name => name, (canvas, bounds, name) => canvas.Picture(Sprites.Get(name), bounds));

        Assert.Empty(problems);
    }

    [Fact]
    public void A_missing_icon_is_reported_once_and_still_painted()
    {
        var first = Icons.Get("no_such_icon");
        var second = Icons.Get("no_such_icon");

        Assert.Same(first, second);
        Assert.Equal(["There is no icon \"no_such_icon\"."], problems);
    }

    static bool IsOf(string name, params string[] families) => families.Contains(name.Split('_')[0]);
}
