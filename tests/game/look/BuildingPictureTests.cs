/*
 * Checks by reference that a repeated request returns the same picture and a changed one does not.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Game.Tests.Look;

public sealed class BuildingPictureTests
{
    [Fact]
    public async Task A_building_is_painted_once_until_it_is_asked_for_in_another_look()
    {
        var pictures = new BuildingPictures(new ModelCatalogue());
        var first = await pictures.Get("photo", 1);
        var neighbor = await pictures.Get("script", 1);
        Assert.Same(first, await pictures.Get("photo", 1));

        Assert.NotSame(first, await pictures.Get("photo", 2));

        // Returning to 1 paints anew, because the request for 2 displaced the earlier photo
        // picture; the script one is unaffected.
        Assert.NotSame(first, await pictures.Get("photo", 1));
        Assert.Same(neighbor, await pictures.Get("script", 1));
    }
}
