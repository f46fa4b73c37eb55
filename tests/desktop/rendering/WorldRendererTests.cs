using System.Numerics;

namespace Orvanta.Desktop.Tests.Rendering;

[Collection("Window")]
public sealed class WorldRendererTests
{
    static readonly Vector3 inShadow = new(6, 0, -2), inSun = new(-8, 0, 6);

    [Fact]
    public void A_house_shades_the_ground_behind_it_for_as_long_as_it_stands()
    {
        using var window = new TestWindow();
        AddGround(window);
        var house = AddHouse(window, new(0, 0, 0));
        window.Draw(3);
        var sunny = window.BrightnessAt(inSun);
        Assert.True(window.BrightnessAt(inShadow) < sunny * .75f);

        house.Destroy();
        window.Draw(3);
        Assert.Equal(sunny, window.BrightnessAt(inShadow), 4f);

        AddHouse(window, new(0, 0, 0));
        window.Draw(3);
        Assert.True(window.BrightnessAt(inShadow) < sunny * .75f);
    }

    [Fact]
    public void Behind_a_full_screen_menu_the_lot_stands_still()
    {
        using var window = new TestWindow();
        AddGround(window);
        window.Draw(2);
        var before = window.BrightnessAt(Vector3.Zero);

        window.Engine.World.Camera!.IsRendering = false;
        AddHouse(window, new(0, 0, 0));
        window.Draw(3);
        Assert.Equal(before, window.BrightnessAt(Vector3.Zero));

        window.Engine.World.Camera!.IsRendering = true;
        window.Draw(3);
        Assert.NotEqual(before, window.BrightnessAt(Vector3.Zero));
    }

    static void AddGround(TestWindow window)
    {
        var ground = MeshBuilder.Build(mesh => mesh.Quad(new(-90, 0, 90), new(90, 0, 90), new(90, 0, -90), new(-90, 0, -90), 0xC0C0C0));
        window.Scene.Add(new SceneObject("Ground") { new ModelRenderer { Mesh = ground, IsGround = true } });
        var camera = new Camera();
        var stand = new SceneObject("Camera") { camera };
        stand.Transform.LocalPosition = new LotCamera(Vector3.Zero, Aspect: window.Engine.Screen.Aspect).Eye;
        window.Scene.Add(stand);
        camera.LookAt(Vector3.Zero);
    }

    static SceneObject AddHouse(TestWindow window, Vector3 position)
    {
        var house = new SceneObject("House")
        {
            new ModelRenderer { Mesh = MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, new(6, 6, 6), 0xF0624A)) },
        };
        house.Transform.LocalPosition = position;
        window.Scene.Add(house);
        return house;
    }
}
