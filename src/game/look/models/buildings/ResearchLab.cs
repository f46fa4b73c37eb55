/*
 * Builds the laboratory as a fixed hall that gains apparatus with the level: a dome from 2, an
 * antenna from 3, a coil and the dome's telescope from 4, orbits at 5. AddHall ends its roof trim
 * at 4.8, and the flask, antenna and coil are placed at that height. AddOrbits repeats the flask's
 * x and z, so the two have to move together.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The laboratory of ideas: a bubbling flask, a glass dome, and more apparatus with every level.</summary>
static class ResearchLab
{
    static readonly Paint liquid = ((Paint)0x22C9A6).On(Surface.Glass);
    static readonly Paint clear = ((Paint)0xE6F8F6).On(Surface.Glass);

    public static void Build(MeshBuilder mesh, int level)
    {
        var trim = level == 5 ? Gold : Teal;
        AddHall(mesh, trim, level);
        if (level >= 2)
            AddDome(mesh, trim, level);
        using (mesh.At(-1.8f, 4.8f, -1.4f, scale: level switch { 1 => .7f, 2 => .85f, _ => 1 }))
            AddFlask(mesh);
        if (level >= 3)
            mesh.Antenna(-4.1f, 4.8f, 1.6f, trim, 1.3f);
        if (level >= 4)
            AddCoil(mesh, trim);
        if (level == 5)
            AddOrbits(mesh);

        mesh.Pot(-5.6f, 4.2f);
        // Without the dome the plinth ends at 2.35, and the pot stands beside it; later the wider
        // plinth and the dome push it out to 4.6.
        mesh.Pot(level == 1 ? 2.6f : 4.6f, 4.2f);
    }

    static void AddHall(MeshBuilder mesh, Paint trim, int level)
    {
        // At level 1 the plinth carries just the hall, so it is narrow and centred on -1.6 like
        // the walls. From level 2 it is 11 wide around 0 to reach under the dome.
        mesh.Box(new(level == 1 ? -1.6f : 0, 0, -.8f), new(level == 1 ? 7.9f : 11, .35f, 9.2f), Sand.Dim(.1f));
        mesh.Box(new(-1.6f, .35f, -1), new(7.4f, 4.2f, 8), Cream, .28f, Sand);
        // Only .05 larger than the wall all round, so it shows as a painted band around the foot.
        mesh.Box(new(-1.6f, .35f, -1), new(7.5f, .9f, 8.1f), Teal, .1f);
        mesh.Box(new(-1.6f, 4.4f, -1), new(7.7f, .4f, 8.3f), trim, .12f, Sand.Dim(.05f));
        using (mesh.At(-1.6f, .35f, 3))
        {
            mesh.Door(1.6f, 1.5f, 2.4f, Teal.Dim(.15f), White);
            mesh.Window(-1.2f, 1.3f, 2.8f, 1.7f, White, hasBars: true);
            mesh.Awning(1.6f, 3.5f, 2.4f, 1.2f, Teal, White, 5);
        }

        // The right wall is at -1.6 + 3.7 = 2.1. The dome's drum meets it from about z -1.85
        // forwards, so the windows keep to the back.
        using var wall = mesh.At(2.1f, .35f, -3.4f, 90);
        mesh.WindowRow(2, 1.3f, 1.8f, 1.1f, 1.7f, White);
    }

    static void AddDome(MeshBuilder mesh, Paint trim, int level)
    {
        using var place = mesh.At(3.2f, .35f, .4f);
        mesh.Cylinder(default, 2.5f, 3.4f, Cream, top: Sand, sides: 18, rim: .15f);
        mesh.Cylinder(new(0, 3.25f, 0), 2.62f, .35f, trim, sides: 18);
        mesh.Dome(new(0, 3.6f, 0), new(2.4f, 2.2f, 2.4f), LowGlass, HighGlass, 16, 6);
        // The outer placement turns around the drum's axis and the inner one steps out to its
        // wall. The middle of a flat side of an 18-sided drum lies at 2.5 * cos 10° = 2.46,
        // slightly less than the radius.
        foreach (var yaw in (ReadOnlySpan<float>)[5, 65, 125])
        {
            using var turn = mesh.At(0, 0, 0, yaw);
            using var wall = mesh.At(0, 0, 2.46f);
            mesh.Window(0, 1, 1, 1.6f, White);
        }

        if (level < 4)
            return;
        // The foot at 4.6 is inside the dome, which spans 3.6 to 5.8, so the tube comes out
        // through the glass.
        using var telescope = mesh.At(0, 4.6f, 0, 110, 42);
        mesh.Cylinder(default, .5f, 3.2f, Plum, .62f, SkyBlue, 12, .06f);
        mesh.Cylinder(new(0, 2.7f, 0), .7f, .3f, Gold, sides: 12, caps: Caps.Both);
    }

    static void AddFlask(MeshBuilder mesh)
    {
        // The parts stand on one another: liquid from .3 to 2, shoulder to 3.6, neck to 4.9. Radii
        // match where they meet, 1.45 and then .62, so that the glass shows no step.
        mesh.Cylinder(default, 1.9f, .3f, Steel, sides: 16);
        mesh.Cylinder(new(0, .3f, 0), 2.1f, 1.7f, liquid, 1.45f, liquid.Lift(.4f), 18);
        mesh.Cylinder(new(0, 2, 0), 1.45f, 1.6f, clear, .62f, sides: 18, caps: Caps.None);
        mesh.Cylinder(new(0, 3.6f, 0), .62f, 1.3f, clear, sides: 14, caps: Caps.None);
        mesh.Cylinder(new(0, 4.8f, 0), .86f, .34f, White, top: liquid, sides: 14, rim: .06f, caps: Caps.Both);
        mesh.Ball(new(.3f, 5.9f, 0), .5f, liquid, liquid.Lift(.5f), 9);
        mesh.Ball(new(-.45f, 6.9f, .1f), .34f, liquid, liquid.Lift(.5f), 8, 5);
    }

    /// <summary>The best idea of all circles around the flask.</summary>
    static void AddOrbits(MeshBuilder mesh)
    {
        // Twenty sections need 21 points: the last angle is a full turn and repeats the first
        // point. The ring thus closes itself, and Tube is told that it is not closed.
        var orbit = new Vector3[21];
        for (var i = 0; i < orbit.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / (orbit.Length - 1));
            orbit[i] = new Vector3(cosine, 0, sine) * 2.9f;
        }

        foreach (var side in Sides)
        {
            using var tilt = mesh.At(-1.8f, 7.2f, -1.4f, yaw: 30, roll: side * 28);
            mesh.Tube(orbit, .09f, Gold, 5, isClosed: false);
            // Points are 18 degrees apart, so the balls sit at 54 and 144 degrees and do not line
            // up on the two rings.
            mesh.Ball(orbit[side > 0 ? 3 : 8], .32f, WarmLight, sides: 8, rings: 5);
        }
    }

    /// <summary>A coil that looks as if it made lightning.</summary>
    static void AddCoil(MeshBuilder mesh, Paint trim)
    {
        using var place = mesh.At(.7f, 4.8f, 1.6f);
        mesh.Cylinder(default, .3f, 1.7f, Plum, .2f, sides: 8, caps: Caps.None);
        for (var ring = 0; ring < 3; ring++)
            mesh.Cylinder(new(0, .3f + ring * .45f, 0), .48f, .16f, trim, sides: 8);
        // The ball reaches down to 1.95 - .42 = 1.53 and so covers the open end of the column at
        // 1.7.
        mesh.Ball(new(0, 1.95f, 0), .42f, WarmLight, sides: 8, rings: 5);
    }
}
