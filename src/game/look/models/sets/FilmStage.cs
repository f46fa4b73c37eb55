/*
 * Builds the fixed part of a film set, which grows with its level: striped boards and steps,
 * camera, film lights, a lamp girder, a microphone and a chair. Build sets the matte surface first
 * and then calls the Add methods, where higher levels mostly add to what lower ones have. Most
 * pieces open a scope at Floor and draw from there, while the boards and the girder count from the
 * ground under the stage. SceneryTheme reads Floor too, so scenery rises with the boards.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// The open stage of a film set: boards, lights and the camera. The scenery is a model of its own that stands on it, so the
/// same stage serves a western today and a moon landing tomorrow.
/// </summary>
static class FilmStage
{
    /// <summary>Height of the boards, where crew and scenery stand.</summary>
    public const float Floor = .5f;

    const float LampReach = 13;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.Matte = Surface.Spotlit;
        mesh.Mark(Mesh.LampPool, default, new(LampReach), WarmLight);
        // The top level's extras test for exactly 5. A level 6 would keep the microphone but fall
        // back to ink stripes and four lamps, and lose the director's corner.
        AddBoards(mesh, level == 5 ? White : Ink);
        AddCamera(mesh, level);
        mesh.FilmLight(6.5f, Floor, 3.1f, -140, level == 1 ? 3.2f : 4.4f, Gold);
        if (level >= 2)
            mesh.FilmLight(-6.4f, Floor, 3.7f, 125, 4, Coral);
        if (level >= 3)
            AddLampRow(mesh, level == 5 ? 6 : 4, level == 5 ? Gold : DarkSteel);
        if (level >= 4)
            AddMicrophone(mesh);
        if (level == 5)
            AddDirectorsCorner(mesh);
    }

    static void AddBoards(MeshBuilder mesh, Paint stripe)
    {
        // The top lies at Floor, and the front face at z = 6.8, which is why the stripes below
        // hang at 6.82.
        mesh.Box(default, new(15, Floor, 13.6f), DarkWood, .08f, Wood);
        for (var board = 0; board < 5; board++)
            mesh.Floor(0, Floor + .01f, 3.58f + board * .6f, 14.8f, .56f, Wood.Lift(board % 2 == 0 ? .12f : .04f));
        for (var i = 0; i < 10; i++)
            mesh.Panel(-6.75f + i * 1.5f, 0, 6.82f, .75f, Floor - .06f, i % 2 == 0 ? Gold : stripe);
        // Heights are two thirds and one third of Floor, so the steps go down towards the audience
        // and follow a change of Floor.
        for (var step = 1; step <= 2; step++)
            mesh.Box(new(-1.7f, 0, 6.65f + step * .35f), new(1.6f, Floor * (3 - step) / 3, .35f), DarkWood, .03f, Wood.Lift(.12f));
    }

    static void AddCamera(MeshBuilder mesh, int level)
    {
        // Turned by 180 degrees: inside this scope +z points to the scenery and -z to the
        // audience.
        using var place = mesh.At(0, Floor, 5.2f, 180);
        if (level == 1)
        {
            foreach (var side in Sides)
                mesh.Bar(new(0, 1.3f, 0), new(side * .6f, 0, -.4f), .06f, Ink);
            mesh.Bar(new(0, 1.3f, 0), new(0, 0, .7f), .06f, Ink);
        }
        else
        {
            AddDolly(mesh);
        }

        using var camera = mesh.At(0, 1.45f, -.1f);
        mesh.FilmCamera(level == 5 ? Coral : Plum);
    }

    /// <summary>The camera's little railway.</summary>
    static void AddDolly(MeshBuilder mesh)
    {
        foreach (var side in Sides)
            mesh.Box(new(side * .6f, 0, .1f), new(.12f, .1f, 3), Steel, .02f);
        mesh.Wheels(.75f, .7f, .22f, .16f, Coral);
        mesh.Box(new(0, .2f, 0), new(1.7f, .22f, 1.9f), Ink, .05f);
        mesh.Cylinder(new(0, .4f, 0), .16f, 1.1f, Steel, .12f, sides: 8, caps: Caps.None);
    }

    /// <summary>A girder above the painted walls with lamps that look down on the scene.</summary>
    static void AddLampRow(MeshBuilder mesh, int lamps, Paint girder)
    {
        // Counts from the ground, not from the boards: the walls of SceneryTheme end at .5 + 7.4 =
        // 7.9, so 8.5 clears them. At this depth the posts run up within the thickness of its back
        // wall.
        const float height = 8.5f, back = -6.6f;
        foreach (var side in Sides)
            mesh.Bar(new(side * 7.2f, 0, back), new(side * 7.2f, height, back), .11f, girder);
        mesh.Bar(new(-7.2f, height, back), new(7.2f, height, back), .11f, girder);
        for (var i = 0; i < lamps; i++)
        {
            using var lamp = mesh.At(Spread(i, lamps, 11), height - .1f, back + .45f, pitch: 38);
            mesh.LampHead(i % 2 == 0 ? Plum : Coral);
        }
    }

    /// <summary>A microphone on a long pole that reaches over the actors.</summary>
    static void AddMicrophone(MeshBuilder mesh)
    {
        // The yaw turns local +z left and towards the scenery, so the ball, 4.4 along it, hangs
        // near x = 3, z = 4.1.
        using var place = mesh.At(6.9f, Floor, 6.2f, 242);
        mesh.Cylinder(default, .45f, .12f, Ink, sides: 8);
        mesh.Bar(new(0, 0, 0), new(0, 2.6f, 0), .06f, Ink);
        mesh.Bar(new(0, 2.5f, -1), new(0, 4, 4.2f), .05f, Steel);
        mesh.Ball(new(0, 3.85f, 4.4f), new Vector3(.18f, .18f, .42f), Plum, sides: 7, rings: 5);
    }

    static void AddDirectorsCorner(MeshBuilder mesh)
    {
        using var place = mesh.At(-6.8f, Floor, 5.6f, 150);
        mesh.Box(new(0, .75f, 0), new(.8f, .1f, .7f), Coral, .03f);
        mesh.Box(new(0, 1.15f, -.35f), new(.8f, .45f, .08f), Coral, .03f);
        foreach (var side in Sides)
        {
            mesh.Bar(new(side * .4f, 0, -.35f), new(side * .4f, .8f, .35f), .04f, Wood);
            // The longer of the two crossed bars goes on to 1.6 and carries the backrest.
            mesh.Bar(new(side * .4f, 0, .35f), new(side * .4f, 1.6f, -.35f), .04f, Wood);
        }

        // Sits behind the backrest, on the side that the yaw of 150 turns to the audience.
        mesh.GoldStar(0, 1.38f, -.45f, .2f);
    }
}
