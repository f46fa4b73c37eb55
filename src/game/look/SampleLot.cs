/*
 * Fills a scene with a flat ground, five turned houses in a slanting row and a camera that looks
 * at the origin. It only adds to the scene it is given, so a second call on the same one would
 * double everything.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Look;

/// <summary>A piece of the studio's city to look at.</summary>
public static class SampleLot
{
    public static void Build(Scene scene)
    {
        var box = MeshBuilder.Build(b => b.Box(new(0, 2, 0), new(8, 4, 6), 0xFFF0D8));
        var flat = MeshBuilder.Build(b => b.Quad(new(-80, 0, 80), new(80, 0, 80), new(80, 0, -80), new(-80, 0, -80), 0xA8CE66));
        scene.Add(new SceneObject("Ground") { new ModelRenderer { Mesh = flat, IsGround = true } });
        for (var i = 0; i < 5; i++)
        {
            // All five houses share one mesh; only their transforms differ.
            var house = new SceneObject("House") { new ModelRenderer { Mesh = box } };
            // From x -24, z 0 for the first to x 24, z 20 for the last.
            house.Transform.LocalPosition = new Vector3(i * 12 - 24, 0, i * 5);
            house.Transform.Yaw = i * 30;
            scene.Add(house);
        }
        var eye = new LotCamera(Vector3.Zero, Aspect: scene.Engine.Screen.Aspect);
        var camera = new Camera();
        var stand = new SceneObject("Camera") { camera };
        stand.Transform.LocalPosition = eye.Eye;
        scene.Add(stand);
        // Turned last, since the direction to the origin depends on where the stand is.
        camera.LookAt(Vector3.Zero);
    }
}
