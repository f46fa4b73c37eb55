/*
 * Checks how KinetraZoneView turns levels into exteriors and which places it offers. The template
 * family notes in built each name it is asked for and gives a look one USE place, except for names
 * ending in 07, which yield nothing. Overrides list the level at which each look begins.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Zones;

public sealed class KinetraZoneViewTests : IDisposable
{
    readonly TestStage stage = new(new PrefabCollectionLoaderModuleInstaller());
    readonly List<string> built = [];
    readonly SceneObject exterior = new("Exterior"), works = new("Works");
    readonly KinetraZoneView view;

    public KinetraZoneViewTests()
    {
        stage.Engine.Templates.RegisterFamily("Buildings/", name =>
        {
            built.Add(name);
            return name.EndsWith("07", StringComparison.Ordinal) ? null : new SceneObject { Place(eSlotType.USE) };
        });
        view = new(new("HQ_1", "HQ", exterior, works) { ExteriorPrefabFolder = "Buildings", ExteriorPrefabPrefix = "hq_lvl_" });
        stage.Scene.Add(new SceneObject("HQ") { view, Place(eSlotType.ENTRY_ZONE), exterior, works });
        view.Initialize();
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// With 1, 3, 6, level 5 has passed the 3 but not the 6 and shows look 1; levels below the
    /// first entry show look 0. Without a list, look and level are equal.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 3, 6 }, new[] { 0, 0, 0, 1, 1, 1, 2, 2 })]
    [InlineData(new[] { 0, 1, 3 }, new[] { 0, 1, 1, 2, 2, 2 })]
    [InlineData(null, new[] { 0, 1, 2 })]
    public void Levels_share_looks(int[]? levels, int[] looks)
    {
        view.SetVisualOverrides(levels);
        Assert.Equal(looks, Enumerable.Range(0, looks.Length).Select(view.GetExteriorLevel));
    }

    [Fact]
    public void Only_another_look_is_built_anew()
    {
        view.SetVisualOverrides([0, 1, 3]);
        view.ShowLevel(1);
        view.ShowLevel(2);
        view.ShowBuildable();
        view.ShowBuildable();
        view.ShowLevel(0);
        // Level 2 shares look 1 with level 1, and the second ShowBuildable changes nothing, so
        // five calls build three times.
        Assert.Equal(["hq_lvl_01", "hq_lvl_00_buildable", "hq_lvl_00"], built);
        Assert.Equal("hq_lvl_00", Assert.Single(exterior.Children).Name);
    }

    [Fact]
    public void Places_follow_what_is_seen()
    {
        Assert.Equal([eSlotType.ENTRY_ZONE], Places());
        view.ShowLevel(1);
        view.ShowUpgrading();
        // Exterior and works each bring a USE place.
        Assert.Equal([eSlotType.ENTRY_ZONE, eSlotType.USE, eSlotType.USE], Places());
        view.HideBuilding();
        // Child 0 is the entry place; an inactive object is left out at the next refresh.
        view.Object.Children[0].IsActive = false;
        Assert.Equal([eSlotType.USE], Places());
    }

    [Fact]
    public void A_look_that_nobody_has_drawn_leaves_the_plot_empty()
    {
        view.ShowLevel(7);
        // A missing template leaves no instance behind, only a line in the log.
        Assert.Null(view.ExteriorInstance);
        Assert.Contains("No prefab found at path Buildings/hq_lvl_07", stage.Log);
    }

    eSlotType[] Places()
    {
        view.RefreshSlots();
        return [.. view.Slots.Select(slot => (eSlotType)slot.Type)];
    }

    static SceneObject Place(eSlotType type) => new("Place") { new KinetraSlotView { type = type } };
}
