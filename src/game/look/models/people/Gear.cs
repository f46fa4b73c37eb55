/*
 * Adds props to a person's mesh in the body's own coordinates: meters, feet at y 0, front towards
 * +z. The limb must be chosen beforehand: Costume.Build sets the right arm for what is held and
 * the body for what is worn, and nothing here changes it. Paints go through Fixed to look the same
 * on everyone; only the strip in the coat takes the wearer's color.
 */
using static Orvanta.Kinetra.Look.BodyParts;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What people carry or wear over their clothes. Things in the hand move with the right arm.</summary>
static class Gear
{
    /// <summary>
    /// The x of the right arm in AddBody, side * .38 with side -1; move one without the other and
    /// props leave the hand.
    /// </summary>
    const float Hand = -.38f;

    public static void Hammer(MeshBuilder mesh)
    {
        mesh.Box(new(Hand, .62f, .16f), new(.07f, .1f, .5f), Fixed(DarkWood), .02f);
        mesh.Box(new(Hand, .56f, .42f), new(.12f, .26f, .14f), Fixed(DarkSteel), .03f);
    }

    public static void Megaphone(MeshBuilder mesh)
    {
        // Pitched by 90, the cylinder's height points forwards, so the wide red end faces away
        // from the person.
        using var place = mesh.At(Hand, .66f, .12f, pitch: 90);
        mesh.Cylinder(default, .06f, .42f, Fixed(White), .17f, Fixed(Red), 8);
    }

    public static void Camera(MeshBuilder mesh)
    {
        mesh.Box(new(Hand, .62f, .16f), new(.34f, .26f, .2f), Fixed(Ink), .04f);
        // Starts at .25, just inside the box's front at .16 + .1 = .26, so that no gap shows. The
        // tilt lasts until the method ends, hence the box comes first.
        using var lens = mesh.At(Hand, .75f, .25f, pitch: 90);
        mesh.Cylinder(default, .09f, .14f, Fixed(Steel), top: Fixed(SkyBlue), sides: 7);
    }

    public static void Microphone(MeshBuilder mesh)
    {
        mesh.Bar(new(Hand, .74f, .1f), new(Hand, .8f, 1), .03f, Fixed(Steel));
        mesh.Box(new(Hand, .72f, .95f), new(.14f, .16f, .3f), Fixed(Violet), .05f);
    }

    public static void Clipboard(MeshBuilder mesh)
    {
        mesh.Box(new(Hand, .6f, .16f), new(.34f, .42f, .05f), Fixed(Wood), .02f);
        mesh.Panel(Hand, .63f, .19f, .27f, .33f, Fixed(White));
    }

    public static void Clapper(MeshBuilder mesh)
    {
        mesh.Box(new(Hand, .54f, .16f), new(.44f, .32f, .05f), Fixed(Ink), .02f);
        for (var stripe = 0; stripe < 3; stripe++)
            mesh.Panel(Hand + (stripe - 1) * .15f, .78f, .19f, .08f, .07f, Fixed(White));
    }

    public static void Wrench(MeshBuilder mesh)
    {
        mesh.Box(new(Hand, .66f, .2f), new(.06f, .08f, .5f), Fixed(Steel), .02f);
        mesh.Box(new(Hand, .62f, .48f), new(.2f, .16f, .12f), Fixed(Steel), .03f);
    }

    public static void Flask(MeshBuilder mesh)
    {
        mesh.Cylinder(new(Hand, .5f, .14f), .14f, .2f, Fixed(0x22C9A6), .06f, sides: 7);
        // Starts at .5 + .2 = .7 with radius .06, exactly where and as wide as the body of the
        // flask ends.
        mesh.Cylinder(new(Hand, .7f, .14f), .06f, .12f, Fixed(White), sides: 6);
    }

    public static void Sword(MeshBuilder mesh)
    {
        mesh.Box(new(Hand, .7f, .2f), new(.3f, .06f, .06f), Fixed(Gold), .02f);
        mesh.Box(new(Hand, .69f, .65f), new(.09f, .05f, .9f), Fixed(Steel.Lift(.4f)), .01f);
    }

    public static void Briefcase(MeshBuilder mesh) =>
        mesh.Box(new(Hand - .05f, .38f, 0), new(.14f, .36f, .5f), Fixed(DarkWood), .04f);

    /// <summary>A band around the waist or chest: a builder's vest, a tool belt, a sash.</summary>
    public static void Belt(MeshBuilder mesh, Paint paint, float y = .92f) =>
        mesh.Cylinder(new(0, y, 0), .34f - (y - .7f) * .1f, .14f, Fixed(paint), .325f - (y - .7f) * .1f, sides: 7, caps: Caps.None);

    /// <summary>An open coat that ends at the knees.</summary>
    public static void Coat(MeshBuilder mesh, Paint paint)
    {
        mesh.Cylinder(new(0, .5f, -.01f), .42f, .93f, Fixed(paint), .275f, sides: 8, caps: Caps.None);
        // Top is a dye, so this strip shows the wearer's own color while the coat keeps its paint.
        mesh.Panel(0, .72f, .335f, .16f, .66f, Top);
    }

    public static void Cape(MeshBuilder mesh, Paint paint)
    {
        using var shoulders = mesh.At(0, 1.42f, -.25f, 180, -12);
        var cloth = Shapes.Polygon(-.26f, 0, .26f, 0, .5f, -1.07f, 0, -.97f, -.5f, -1.07f);
        mesh.Plate(cloth, .05f, Fixed(paint), Fixed(paint.Dim(.2f)), hasBack: true);
    }

    public static void Tie(MeshBuilder mesh, Paint paint)
    {
        mesh.Panel(0, .98f, .325f, .26f, .46f, Fixed(White));
        // Lies .01 in front of the shirt; in the same plane the two would flicker.
        mesh.Panel(0, 1, .335f, .09f, .4f, Fixed(paint));
    }

    public static void Backpack(MeshBuilder mesh, Paint paint) =>
        mesh.Box(new(0, .85f, -.32f), new(.5f, .55f, .24f), Fixed(paint));
}
