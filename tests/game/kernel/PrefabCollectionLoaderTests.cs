/*
 * Checks PrefabCollectionLoader, which keeps at most one variant of a prefab standing in a
 * container. The constructor registers a family of templates under one path prefix, in which level
 * 9 has no template. The tests load levels by name and look at what the container then holds, at
 * once or after some frames.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class PrefabCollectionLoaderTests : IDisposable
{
    readonly TestStage studio = new();
    readonly SceneObject container = new("Plot");

    public PrefabCollectionLoaderTests()
    {
        studio.Engine.Templates.RegisterFamily("Zones/House_", level => level == "9" ? null : new SceneObject());
        studio.Scene.Add(container);
    }

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// Both spellings lead to the path Zones/House_1: the loader adds the slash and the underscore
    /// where they are missing.
    /// </summary>
    [Theory]
    [InlineData("Zones", "House")]
    [InlineData("Zones/", "House_")]
    public void One_variant_stands_at_a_time_and_the_same_one_stays(string folder, string prefix)
    {
        var loader = new PrefabCollectionLoader(folder, prefix, container);
        var first = loader.Load("1");
        Assert.Equal("House_1", first!.Name);
        Assert.Same(first, loader.Load("1"));
        // A new loader recognises what already stands in the container, so that isn't built a
        // second time.
        Assert.Same(first, new PrefabCollectionLoader(folder, prefix, container).Load("1"));

        Assert.Equal("House_2", loader.Load("2")!.Name);
        Assert.Single(container.Children);
        // The old variant is destroyed within the call, not merely taken out of the container.
        Assert.False(first.IsAlive);
    }

    [Fact]
    public void A_missing_variant_leaves_an_empty_place_and_a_line_in_the_log()
    {
        var loader = new PrefabCollectionLoader("Zones", "House", container);
        loader.Load("1");
        // The old variant goes even though nothing can replace it.
        Assert.Null(loader.Load("9"));
        Assert.Empty(container.Children);
        Assert.Equal("No prefab found at path Zones/House_9", studio.Log[^1]);
    }

    [Fact]
    public void Of_several_requests_the_newest_one_wins()
    {
        var loader = new PrefabCollectionLoader("Zones", "House", container);
        studio.Engine.MainThread.Run(() =>
        {
            // The first request is overtaken before any frame has run, so its result must not end
            // up beside the second one's.
            loader.LoadAsync("1");
            loader.LoadAsync("2");
        });
        studio.Step(2);
        Assert.Equal("House_2", Assert.Single(container.Children).Name);
    }
}
