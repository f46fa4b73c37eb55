using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// The body that all people of the city share: 2.1 meters with a big head, so that a face can be read from above. Parts take
/// their color from the person who wears them, or keep their own.
/// </summary>
static class BodyParts
{
    public static readonly Paint Skin = Dyed(Dye.Skin), Top = Dyed(Dye.Top), Bottom = Dyed(Dye.Bottom), Hair = Dyed(Dye.Hair);

    static readonly Paint shoe = Fixed(0x3A2B4E), eye = Fixed(0x33264F);

    /// <summary>A color that is the same on everyone.</summary>
    public static Paint Fixed(Paint paint) => paint.On((Surface)Dye.None);

    public static void AddBody(this MeshBuilder mesh)
    {
        mesh.Limb = Limb.Body;
        mesh.Cylinder(new(0, .7f, 0), .33f, .74f, Top, .25f, sides: 7);
        foreach (var side in Sides)
        {
            mesh.Limb = side > 0 ? Limb.LeftLeg : Limb.RightLeg;
            mesh.Cylinder(new(side * .16f, .1f, 0), .13f, .72f, Bottom, .16f, sides: 6, caps: Caps.None);
            mesh.Box(new(side * .16f, 0, .05f), new(.27f, .19f, .42f), shoe);
            mesh.Limb = side > 0 ? Limb.LeftArm : Limb.RightArm;
            mesh.Cylinder(new(side * .38f, .86f, 0), .115f, .52f, Top.Dim(.07f), .095f, sides: 6);
            mesh.Ball(new(side * .38f, .82f, 0), new Vector3(.1f, .12f, .1f), Skin, sides: 5, rings: 2);
        }

        mesh.Limb = Limb.Head;
        mesh.Ball(new(0, 1.74f, 0), new Vector3(.34f, .35f, .33f), Skin, sides: 8, rings: 5);
        foreach (var side in Sides)
            mesh.Panel(side * .13f, 1.7f, .335f, .07f, .1f, eye);
    }

    /// <summary>Enough for a person smaller than a thumbnail: 80 corners, and a hat is only a disc.</summary>
    public static void AddDistantBody(this MeshBuilder mesh, bool hasHat)
    {
        mesh.Limb = Limb.Body;
        mesh.Cylinder(new(0, .68f, 0), .33f, .76f, Top, .25f, sides: 5, caps: Caps.None);
        foreach (var side in Sides)
        {
            mesh.Limb = side > 0 ? Limb.LeftLeg : Limb.RightLeg;
            mesh.Cylinder(new(side * .16f, 0, 0), .13f, .8f, Bottom, .15f, sides: 4, caps: Caps.None);
            mesh.Limb = side > 0 ? Limb.LeftArm : Limb.RightArm;
            mesh.Cylinder(new(side * .38f, .7f, 0), .09f, .68f, Top.Dim(.08f), .1f, sides: 3, caps: Caps.None);
        }

        mesh.Limb = Limb.Head;
        mesh.Ball(new(0, 1.7f, 0), new Vector3(.33f, .34f, .33f), Skin, sides: 4, rings: 2);
        if (hasHat)
            mesh.Cylinder(new(0, 1.86f, 0), .54f, .08f, Hair, .5f, sides: 6);
        else
            mesh.Cylinder(new(0, 1.76f, -.05f), .4f, .34f, Hair, .24f, sides: 5);
    }

    static Paint Dyed(Dye dye) => new(255, 255, 255, (Surface)dye);
}
