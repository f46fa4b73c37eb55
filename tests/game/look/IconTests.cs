using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

public class IconTests
{
    [Fact]
    public void Every_drawing_can_be_painted()
    {
        var problems = new List<string>();
        var log = new EngineLog();
        log.Written += entry => problems.Add(entry.Message);
        Icons.Log = log;

        string[] icons = [.. Icons.Names.Where(name => !name.StartsWith("scene_", StringComparison.Ordinal)).Order()];
        PictureSheet.Save("icons", icons, new SKSize(130, 110), name => name, (canvas, bounds, name) => Icons.Paint(canvas, bounds, name));
        string[] scenes = [.. Icons.Names.Where(name => name.StartsWith("scene_", StringComparison.Ordinal)).Order()];
        PictureSheet.Save("scenes", scenes, new SKSize(225, 300), name => name, (canvas, bounds, name) => Icons.Paint(canvas, bounds, name));

        Assert.Empty(problems);
    }
}
