/*
 * Builds what sits on the head, fitted to the ball that AddBody makes: middle at y 1.74, radius
 * about .34, eyes at z .335. Costume.Build selects the head as limb before it calls in here, and
 * adds glasses after the headpiece. Pieces that leave hair visible lay it first through Cap and
 * put the hat over it; those that enclose the head add no hair at all. Hair and Skin are dyes that
 * follow the wearer, while paints passed through Fixed do not.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.BodyParts;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Hair, hats and masks. They move with the head.</summary>
static class Headwear
{
    const float Crown = 1.8f;

    public static void ShortHair(MeshBuilder mesh) => Cap(mesh, Hair, .385f);

    public static void LongHair(MeshBuilder mesh)
    {
        Cap(mesh, Hair, .4f);
        // Hangs behind the head from 1.94 down to 1.34, since Cap alone ends at the neck.
        mesh.Box(new(0, 1.34f, -.25f), new(.62f, .6f, .22f), Hair.Dim(.06f), .1f);
    }

    /// <summary>What shows of long hair below a hat.</summary>
    public static void HairDown(MeshBuilder mesh) =>
        mesh.Cylinder(new(0, 1.24f, -.17f), .36f, .62f, Hair.Dim(.06f), .3f, sides: 6, caps: Caps.None);

    public static void Bun(MeshBuilder mesh)
    {
        Cap(mesh, Hair, .39f);
        // Its lowest point, 2.2 - .17 = 2.03, sinks into the hair, so the bun never floats.
        mesh.Ball(new(0, 2.2f, -.12f), .17f, Hair, sides: 7, rings: 4);
    }

    public static void Curls(MeshBuilder mesh) =>
        mesh.Ball(new(0, 1.96f, -.13f), new Vector3(.48f, .4f, .44f), Hair, sides: 9, rings: 5, lumps: .14f);

    public static void PeakedCap(MeshBuilder mesh, Paint paint, Paint badge)
    {
        Cap(mesh, Hair, .37f);
        mesh.Cylinder(new(0, 1.94f, -.02f), .36f, .24f, Fixed(paint), .44f, sides: 9);
        mesh.Box(new(0, 1.94f, .4f), new(.46f, .05f, .16f), Fixed(Ink), .02f);
        // The cap widens upwards, from .36 to .44, so the badge has to stand at .43 to clear it.
        mesh.Panel(0, 2.03f, .43f, .12f, .1f, Fixed(badge));
    }

    public static void BaseballCap(MeshBuilder mesh, Paint paint)
    {
        // Raises cap and peak together by .03; the tilt inside Cap adds to this one. The cap takes
        // the place of the hair here, so none is drawn beneath it.
        using var place = mesh.At(0, .03f, 0);
        Cap(mesh, Fixed(paint), .4f);
        mesh.Box(new(0, Crown + .07f, .4f), new(.42f, .05f, .22f), Fixed(paint.Dim(.15f)), .02f);
    }

    public static void Helmet(MeshBuilder mesh, Paint paint)
    {
        mesh.Dome(new(0, 1.93f, -.04f), new(.4f, .3f, .4f), Fixed(paint), sides: 10);
        mesh.Cylinder(new(0, 1.89f, -.02f), .46f, .07f, Fixed(paint.Dim(.1f)), .44f, sides: 10);
    }

    public static void BrimmedHat(MeshBuilder mesh, Paint paint, Paint band, float brim = .62f)
    {
        // Comes before the tilt below, or the hair would lean back with the hat.
        Cap(mesh, Hair, .36f, 2);
        using var pushedBack = mesh.At(0, 1.97f, 0, pitch: -10);
        mesh.Cylinder(default, brim, .06f, Fixed(paint.Dim(.12f)), brim - .02f, sides: 10);
        mesh.Cylinder(new(0, .05f, 0), .32f, .26f, Fixed(paint), .27f, sides: 9);
        // At .335 the band lies just outside the crown's .32. A brim must be wider than both to be
        // seen; the narrowest in the wardrobe is .38.
        mesh.Cylinder(new(0, .05f, 0), .335f, .07f, Fixed(band), .33f, sides: 9, caps: Caps.None);
    }

    public static void Beret(MeshBuilder mesh, Paint paint)
    {
        Cap(mesh, Hair, .385f);
        mesh.Ball(new(.05f, 2.06f, 0), new Vector3(.44f, .13f, .4f), Fixed(paint), sides: 9, rings: 4);
    }

    public static void Headphones(MeshBuilder mesh)
    {
        Cap(mesh, Hair, .385f);
        ReadOnlySpan<Vector3> band = [new(-.4f, 1.8f, 0), new(-.3f, 2.12f, 0), new(0, 2.24f, 0), new(.3f, 2.12f, 0), new(.4f, 1.8f, 0)];
        // Left open, because closing it would draw a bar through the head from ear to ear. Both
        // ends, at y 1.8, vanish inside the ear pieces.
        mesh.Tube(band, .05f, Fixed(Ink), 4, isClosed: false);
        foreach (var side in Sides)
            mesh.Box(new(side * .41f, 1.6f, 0), new(.14f, .28f, .26f), Fixed(Violet), .05f);
    }

    public static void Headband(MeshBuilder mesh)
    {
        ShortHair(mesh);
        mesh.Cylinder(new(0, 1.85f, -.02f), .405f, .1f, Fixed(Ink), .385f, sides: 8, caps: Caps.None);
    }

    public static void Glasses(MeshBuilder mesh, Paint paint)
    {
        foreach (var side in Sides)
            mesh.Panel(side * .14f, 1.66f, .35f, .22f, .17f, Fixed(paint));
        // The bridge spans -.05 to .05 and the lenses begin at .03 on either side, so they
        // overlap; .002 of depth keeps them from sharing a plane.
        mesh.Panel(0, 1.76f, .352f, .1f, .04f, Fixed(paint));
    }

    /// <summary>
    /// Ends at 1.5 + .18 = 1.68, just below the eyes, which start at 1.7.
    /// </summary>
    public static void Mask(MeshBuilder mesh, Paint paint) =>
        mesh.Cylinder(new(0, 1.5f, .02f), .25f, .18f, Fixed(paint), .36f, sides: 9, caps: Caps.None);

    public static void Hood(MeshBuilder mesh, Paint paint)
    {
        // Wider than the head at the sides, but its front ends at .37 - .07 = .3, so the face
        // looks out.
        mesh.Ball(new(0, 1.79f, -.07f), new Vector3(.44f, .42f, .37f), Fixed(paint), sides: 9, rings: 6);
        mesh.Cylinder(new(0, 2.05f, -.1f), .28f, .25f, Fixed(paint), 0, sides: 7);
    }

    public static void SpaceHelmet(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 1.78f, -.03f), new Vector3(.47f, .47f, .44f), Fixed(0xEAF4FA), sides: 10);
        mesh.Ball(new(0, 1.76f, .14f), new Vector3(.37f, .27f, .38f), Fixed(0xF08A2A), Fixed(0xFFD27A), 8, 5);
    }

    public static void KnightHelmet(MeshBuilder mesh)
    {
        mesh.Cylinder(new(0, 1.42f, 0), .37f, .5f, Fixed(Steel.Lift(.2f)), .39f, sides: 7, caps: Caps.None);
        mesh.Dome(new(0, 1.92f, 0), new(.39f, .26f, .39f), Fixed(Steel.Lift(.3f)), sides: 7, rings: 3);
        // The slit is only painted on, at the height of the eyes and .01 outside the helmet's
        // radius of .39.
        mesh.Panel(0, 1.72f, .4f, .46f, .08f, Fixed(Ink));
        mesh.Box(new(0, 2.1f, -.1f), new(.1f, .34f, .5f), Fixed(Coral), .04f);
    }

    public static void SamuraiHelmet(MeshBuilder mesh)
    {
        mesh.Cylinder(new(0, 1.72f, -.06f), .52f, .2f, Fixed(Plum), .38f, sides: 9, caps: Caps.None);
        mesh.Dome(new(0, 1.9f, -.04f), new(.39f, .28f, .39f), Fixed(Red), sides: 9, rings: 3);
        foreach (var side in Sides)
            mesh.Bar(new(side * .08f, 1.98f, .38f), new(side * .38f, 2.4f, .36f), .05f, Fixed(Gold));
    }

    /// <summary>Two pointed things on the head: a wolf's ears, a devil's horns.</summary>
    public static void Horns(MeshBuilder mesh, Paint paint, float thickness, float length)
    {
        Cap(mesh, Hair, .385f);
        foreach (var side in Sides)
        {
            // Disposed at the end of each round, so the second horn is not placed relative to the
            // first.
            using var horn = mesh.At(side * .23f, 2, 0, roll: -side * 18);
            mesh.Cylinder(default, thickness, length, Fixed(paint), 0, sides: 5);
        }
    }

    public static void Antennae(MeshBuilder mesh, Paint paint)
    {
        // Covers the skull in the wearer's skin color instead of hair, so the role's make-up
        // colors it too.
        mesh.Dome(new(0, 1.8f, -.04f), new(.42f, .4f, .37f), Skin, sides: 8, rings: 3);
        foreach (var side in Sides)
        {
            mesh.Bar(new(side * .12f, 2.1f, 0), new(side * .26f, 2.5f, 0), .03f, Fixed(paint));
            mesh.Ball(new(side * .26f, 2.52f, 0), .08f, Fixed(paint), sides: 5, rings: 3);
            // Reaches z .3 + .07 = .37 and so bulges out in front of the ordinary eyes at .335.
            mesh.Ball(new(side * .15f, 1.77f, .3f), new Vector3(.11f, .14f, .07f), Fixed(Ink), sides: 5, rings: 2);
        }
    }

    public static void GraduationCap(MeshBuilder mesh)
    {
        Cap(mesh, Hair, .385f);
        mesh.Cylinder(new(0, 1.96f, 0), .33f, .18f, Fixed(Plum), sides: 8, caps: Caps.None);
        mesh.Box(new(0, 2.13f, 0), new(.86f, .06f, .86f), Fixed(Plum), .02f);
        // Runs out to x .45, past the board's edge at .43, so that the tassel hangs free.
        mesh.Tube([new(0, 2.2f, 0), new(.45f, 2.2f, .3f), new(.45f, 1.85f, .3f)], .03f, Fixed(Gold), 4, isClosed: false);
    }

    /// <summary>Hair, or what lies as close as hair: off the eyes in front and down to the neck behind.</summary>
    static void Cap(MeshBuilder mesh, Paint paint, float radius, int rings = 3)
    {
        // Leaning back by 14 degrees lifts the front edge and lowers the rear: with radius .385
        // the front rises by about .09 to 1.87, above the eyes, which end at 1.8.
        using var tilt = mesh.At(0, Crown - .02f, -.02f, pitch: -14);
        mesh.Dome(default, new(radius, .38f, radius), paint, sides: 8, rings: rings);
    }
}
