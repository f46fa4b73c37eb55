/*
 * Checks how the window shows the lot: shadows, lamp light, swaying leaves, and scenery that is
 * kept from frame to frame while the camera rests. Each test builds a small scene on gray ground
 * and draws it until it has settled. It then changes one thing, draws again and compares pixels
 * found by projecting places in the world through the camera. Many tests draw just one frame after
 * the change, because a stale picture must not be seen even once.
 */
using System.Numerics;

namespace Orvanta.Desktop.Tests.Rendering;

[Collection("Window")]
public sealed class WorldRendererTests
{
    /// <summary>
    /// Two places on the ground on opposite sides of a house at the origin: its shadow falls on the
    /// first and not on the second.
    /// </summary>
    static readonly Vector3 inShadow = new(6, 0, -2), inSun = new(-8, 0, 6);

    [Fact]
    public void A_house_shades_the_ground_behind_it_for_as_long_as_it_stands()
    {
        using var window = new TestWindow();
        window.AddGround();
        var house = AddHouse(window, new(0, 0, 0));
        window.Draw(3);
        var sunny = window.BrightnessAt(inSun);
        Assert.True(window.BrightnessAt(inShadow) < sunny * .75f);

        house.Destroy();
        window.Draw(3);
        // With the house gone, the place has to be as bright as the sunny one, give or take 4 of
        // 255.
        Assert.Equal(sunny, window.BrightnessAt(inShadow), 4f);

        AddHouse(window, new(0, 0, 0));
        window.Draw(3);
        Assert.True(window.BrightnessAt(inShadow) < sunny * .75f);
    }

    [Fact]
    public void Behind_a_full_screen_menu_the_lot_stands_still()
    {
        using var window = new TestWindow();
        window.AddGround();
        window.Draw(2);
        var before = window.BrightnessAt(Vector3.Zero);

        // A camera that does not render leaves the last picture of the lot standing, so the house
        // added now must not appear.
        window.Engine.World.Camera!.IsRendering = false;
        AddHouse(window, new(0, 0, 0));
        window.Draw(3);
        Assert.Equal(before, window.BrightnessAt(Vector3.Zero));

        window.Engine.World.Camera!.IsRendering = true;
        window.Draw(3);
        // Proves that the house is visible at this place, without which the equality above would
        // say nothing.
        Assert.NotEqual(before, window.BrightnessAt(Vector3.Zero));
    }

    [Fact]
    public void When_the_window_changes_its_shape_behind_a_menu_the_lot_follows()
    {
        using var window = new TestWindow();
        window.AddGround();
        AddHouse(window, Vector3.Zero);
        window.Draw(3);
        var camera = window.Engine.World.Camera!;
        camera.IsRendering = false;

        window.Engine.Screen.Resize(200, window.Engine.Screen.Height);
        window.Draw(3);
        // The row is copied here, before the next Draw replaces the picture it is read from.
        var behindMenu = MiddleRow();
        camera.IsRendering = true;
        window.Draw(3);

        // The lot drawn behind the menu for the new shape has to be the one that a rendering
        // camera shows, pixel for pixel.
        Assert.Equal(MiddleRow(), behindMenu);

        Raylib_cs.Color[] MiddleRow() => [.. Enumerable.Range(0, 200).Select(x => window.ColorAt(x, window.Engine.Screen.Height / 2))];
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void While_the_camera_rests_a_car_leaves_no_trace_and_passes_behind_a_house(bool isSmooth)
    {
        using var window = new TestWindow();
        // Smoothing decides for itself by frame times, so the test feeds it times of 0 or .1
        // seconds until it is in the wanted state, at most 100 times.
        for (var i = 0; isSmooth != window.Renderer.SmoothEdges.IsOn && i < 100; i++)
            window.Renderer.SmoothEdges.Judge(isSmooth ? 0 : .1, isWhole: true);
        window.AddGround();
        AddHouse(window, Vector3.Zero);
        var car = new SceneObject("Car") { new ModelRenderer { Mesh = Cube(2, 0x101010), IsMoving = true } };
        // The second place is the middle of the car when it stands at the first. The house is in
        // front of it, so that pixel shows the wall.
        var (behindHouse, onWall) = (new Vector3(-3, 0, -5), new Vector3(-3, 1, -5));
        window.Draw(5);
        var (street, wall) = (window.BrightnessAt(inSun), window.BrightnessAt(onWall));

        car.Transform.LocalPosition = inSun;
        window.Scene.Add(car);
        window.Draw();
        Assert.True(window.BrightnessAt(inSun) < street / 2);

        car.Transform.LocalPosition = behindHouse;
        window.Draw();
        // Exact equality: the car has left nothing where it was, and nothing of it shows through
        // the wall.
        Assert.Equal((street, wall), (window.BrightnessAt(inSun), window.BrightnessAt(onWall)));
    }

    [Theory]
    [InlineData("swells")]
    [InlineData("moves")]
    [InlineData("is passed by the camera")]
    public void The_kept_scenery_is_not_shown_when_a_house(string change)
    {
        using var window = new TestWindow();
        window.AddGround();
        var house = AddHouse(window, Vector3.Zero);
        window.Draw(5);
        // This pixel is fixed before the change. It shows bare ground beside the house, and each
        // change brings the house there.
        var pixel = window.Engine.World.Camera!.ToViewport(new(-6, 0, 0)) * window.Engine.Screen.Size;
        Assert.False(IsRed(window.ColorAt(pixel.X, pixel.Y)));

        // Half the house's side is 3, and 3 * 2.2 = 6.6 reaches past -6. Moving the camera by 6
        // makes the house appear where the place at -6 was.
        if (change == "swells")
            house.Get<ModelRenderer>()!.Swelling = 2.2f;
        else if (change == "moves")
            house.Transform.LocalPosition = new(-6, 0, 0);
        else
            window.Engine.World.Camera.Transform.LocalPosition += new Vector3(6, 0, 0);
        window.Draw();

        Assert.True(IsRed(window.ColorAt(pixel.X, pixel.Y)));

        // The house's color has 240 red to 98 green, while gray ground has as much of one as of
        // the other.
        static bool IsRed(Raylib_cs.Color color) => color.R > color.G * 1.5f;
    }

    [Fact]
    public void Nor_when_the_hour_has_changed()
    {
        using var window = new TestWindow();
        window.AddGround();
        window.Draw(5);
        var noon = window.BrightnessAt(inSun);

        window.Engine.World.ShaderValues["_CyclePosition"] = new(23 / 24f);
        window.Draw();

        Assert.True(window.BrightnessAt(inSun) < noon * .75f);
    }

    /// <summary>What is so wide gets its light in two pieces, which meet in the middle.</summary>
    [Fact]
    public void Between_two_lamps_the_light_has_no_seam()
    {
        using var window = new TestWindow();
        window.Engine.World.ShaderValues["_CyclePosition"] = new(0);
        window.AddGround();
        // With lamps at -10 and 10 and a pool of 12, the two lights overlap from -2 to 2, just the
        // stretch that is measured below.
        var lamp = MeshBuilder.Build(mesh => mesh.Mark(Mesh.LampPool, default, new(12), default));
        foreach (var side in (float[])[-1, 1])
            window.Add("Lamp", new ModelRenderer { Mesh = lamp }, new(side * 10, 0, 0));
        window.Draw(5);

        var line = Enumerable.Range(-20, 40).Select(step =>
        {
            var pixel = window.Engine.World.Camera!.ToViewport(new(step * .1f, 0, 0)) * window.Engine.Screen.Size;
            return (float)window.ColorAt(pixel.X, pixel.Y).R;
        }).ToList();

        // Light may change along the line, but only by 4 from one point to the next, .1 further
        // on. A seam would be a jump.
        Assert.All(line.Zip(line.Skip(1)), neighbors => Assert.Equal(neighbors.First, neighbors.Second, 4f));
    }

    [Fact]
    public void Leaves_sway_while_the_camera_rests()
    {
        using var window = new TestWindow();
        window.AddGround();
        var crown = MeshBuilder.Build(mesh => mesh.Box(new(0, 20, 0), new(4, 4, 4), ((Paint)0x208020).On(Surface.Leaf)));
        window.Scene.Add(new SceneObject("Tree")
        {
            new ModelRenderer { Mesh = crown },
        });
        window.Draw(5);
        var before = CrownLine();

        // 40 frames of .02 seconds are .8 seconds of swaying.
        window.Draw(40);

        Assert.NotEqual(before, CrownLine());

        Raylib_cs.Color[] CrownLine()
        {
            // The crown stands at 20 and is 4 high, so 22 is its middle. A whole row is compared,
            // because leaves may move by little.
            var height = window.Engine.World.Camera!.ToViewport(new(0, 22, 0)).Y * window.Engine.Screen.Height;
            return [.. Enumerable.Range(0, 400).Select(x => window.ColorAt(x, height))];
        }
    }

    static Mesh Cube(float side, Paint paint) => MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, new(side), paint));

    /// <summary>
    /// Unlike the car, a house is not marked as moving. It is returned so that a test can move,
    /// swell or destroy it.
    /// </summary>
    static SceneObject AddHouse(TestWindow window, Vector3 position) =>
        window.Add("House", new ModelRenderer { Mesh = Cube(6, 0xF0624A) }, position);
}
