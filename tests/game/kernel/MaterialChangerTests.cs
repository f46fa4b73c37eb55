/*
 * Checks that a model's look can be exchanged and given back, first by MaterialChanger with a
 * given list of renderers, then by InteriorMaterialChanger as a visitor passes through rooms. Both
 * tests use the ghost material, whose effect is visible in the vertex colours, and renderers that
 * share one mesh.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class MaterialChangerTests : IDisposable
{
    /// <summary>
    /// A share of 1 replaces the colour wholly with white, so the red of 10 in the mesh becomes
    /// 255.
    /// </summary>
    static readonly Material ghost = new("ghost", paint => paint.Mix(0xFFFFFF, 1));
    static readonly Mesh house = new([new MeshVertex { R = 10 }], [0, 0, 0]);

    readonly TestStage stage = new();
    readonly ModelRenderer wall = new() { Mesh = house };
    readonly ModelRenderer shade = new() { Mesh = house, Material = new("soft shadow") };

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Another_look_is_put_on_and_taken_off_except_where_it_is_unwanted()
    {
        stage.Scene.Add(new SceneObject("House") { wall, shade });
        var changer = new MaterialChanger([wall, shade]);
        // "soft shadow" contains the excluded word, so shade is left alone.
        changer.ChangeMaterial(ghost, "shadow");
        Assert.Equal(255, wall.Mesh!.Vertices[0].R);
        // The repainted mesh is kept between reads and not made anew each time.
        Assert.Same(wall.Mesh, wall.Mesh);
        Assert.Same(house, shade.Mesh);

        changer.ResetMaterial();
        // The very same mesh must return, which shows that repainting worked on a copy.
        Assert.Same(house, wall.Mesh);
        Assert.Equal("soft shadow", shade.Material!.Name);
    }

    [Fact]
    public void Whoever_walks_into_a_building_looks_as_indoors_until_the_last_room_is_left()
    {
        var changer = new InteriorMaterialChanger { insideMaterial = ghost };
        // The wall sits in a child object, so the changer has to look for renderers below itself.
        var visitor = new SceneObject("Visitor") { new TriggerVisitor(), changer, new SceneObject { wall } };
        stage.Scene.Add(visitor);
        AddRoom(10);
        AddRoom(12);
        changer.Initialize();

        // The rooms overlap, so 11 lies in both. Moving on to 12 must not take the look off merely
        // because the first room is being left.
        foreach (var (place, isInside) in new[] { (0, false), (10, true), (11, true), (12, true), (15, false) })
        {
            visitor.Transform.Position = new(place, 0, 0);
            stage.Step();
            Assert.Equal(isInside, wall.Material == ghost);
        }

        visitor.Transform.Position = new(14, 0, 0);
        // No step follows the move, so ForceOverlap alone has to put the look back on.
        changer.ForceOverlap();
        Assert.Same(ghost, wall.Material);
    }

    void AddRoom(float x)
    {
        var room = new SceneObject("Room") { new InteriorArea(), new BoxCollider { Size = new(3), IsTrigger = true } };
        room.Transform.Position = new(x, 0, 0);
        stage.Scene.Add(room);
    }
}
