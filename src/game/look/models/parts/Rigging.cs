/*
 * Models girders, film lights and a film camera out of bars, boxes and cylinders. FilmLight tilts
 * a nested transform at the top of its pole, and LampHead and AddBarnDoor then draw in that tilted
 * space; LampHead can also be used alone. Truss works straight from its two end points, which must
 * differ, because the direction of a zero-length line can't be normalized.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Girders, film lights and cameras: the gear of every set.</summary>
static class Rigging
{
    /// <summary>A lattice girder between two points.</summary>
    public static void Truss(this MeshBuilder mesh, Vector3 from, Vector3 to, float thickness, Paint paint)
    {
        var line = to - from;
        // Bays are about 1.6 times as long as the girder is thick: a length of 13 at thickness .8
        // gives 10. Short girders still get two.
        var bays = Math.Max(2, (int)(line.Length() / (thickness * 1.6f)));
        // A cross product with a nearly parallel axis would be close to zero, so steep girders are
        // measured against x and others against y.
        var across = MathF.Abs(line.Y) > line.Length() * .9f ? Vector3.UnitX : Vector3.UnitY;
        // Right and up are perpendicular to the line and half a thickness long, so their sums are
        // the four corners.
        var right = Vector3.Normalize(Vector3.Cross(line, across)) * thickness / 2;
        var up = Vector3.Normalize(Vector3.Cross(right, line)) * thickness / 2;
        foreach (var corner in (ReadOnlySpan<Vector3>)[right + up, right - up, -right + up, -right - up])
            mesh.Bar(from + corner, to + corner, thickness * .11f, paint);

        for (var i = 0; i < bays; i++)
        {
            Vector3 start = from + line * i / bays, end = from + line * (i + 1) / bays;
            // The lean flips with each bay, so a diagonal starts where the last one ended and
            // forms a zigzag on both sides.
            var lean = i % 2 == 0 ? up : -up;
            mesh.Bar(start + lean + right, end - lean + right, thickness * .07f, paint, 3);
            mesh.Bar(start + lean - right, end - lean - right, thickness * .07f, paint, 3);
        }
    }

    /// <summary>A film light on a tripod, aiming along its own +z and down.</summary>
    public static void FilmLight(this MeshBuilder mesh, float x, float y, float z, float yaw, float height, Paint head)
    {
        using var place = mesh.At(x, y, z, yaw);
        for (var leg = 0; leg < 3; leg++)
        {
            var (sine, cosine) = MathF.SinCos(leg * MathF.Tau / 3);
            mesh.Bar(new(0, 1.1f, 0), new(sine * .8f, 0, cosine * .8f), .045f, Ink);
        }

        // Starts at 1, a little below the point at 1.1 where the legs meet, so the joint is
        // closed.
        mesh.Bar(new(0, 1, 0), new(0, height, 0), .05f, Ink);
        using var lamp = mesh.At(0, height, 0, pitch: 22);
        mesh.LampHead(head);
        foreach (var side in Sides)
            AddBarnDoor(mesh, side);
    }

    /// <summary>The lit box of a film light; hang it where you like.</summary>
    public static void LampHead(this MeshBuilder mesh, Paint paint)
    {
        mesh.Box(new(0, -.4f, -.1f), new(.9f, .85f, .7f), paint, .1f);
        // Sits at .27, just in front of the box, whose face is at .25.
        mesh.Panel(0, -.32f, .27f, .72f, .7f, WarmLight);
    }

    /// <summary>The big film camera with its two reels, looking along +z.</summary>
    public static void FilmCamera(this MeshBuilder mesh, Paint body)
    {
        mesh.Box(new(0, 0, 0), new(.62f, .75f, 1.25f), body, .1f);
        // Cylinders grow along y; the pitch of 90 lays this one along +z, with its wide end
        // forward.
        using (mesh.At(0, .4f, .6f, pitch: 90))
            mesh.Cylinder(default, .22f, .55f, Ink, .34f, SkyBlue, 10);
        foreach (var end in Sides)
        {
            // The roll lays the reel's axis along x, and starting at -.1 centers its thickness of
            // .2 over the camera.
            using var reel = mesh.At(0, 1.05f, -.05f + end * .34f, roll: 90);
            mesh.Cylinder(new(0, -.1f, 0), .36f, .2f, Gold, top: Amber, caps: Caps.Both);
        }
    }

    static void AddBarnDoor(MeshBuilder mesh, int side)
    {
        Vector3 low = new(side * .43f, -.36f, .25f), lowOut = new(side * .8f, -.44f, .62f);
        Vector3 high = new(side * .43f, .42f, .25f), highOut = new(side * .8f, .5f, .62f);
        mesh.Quad(low, lowOut, highOut, high, Ink);
        // Drawn in both orders, because the flap is a bare sheet seen from both sides, and the
        // sign of the side also flips which way it faces.
        mesh.Quad(high, highOut, lowOut, low, Ink);
    }
}
