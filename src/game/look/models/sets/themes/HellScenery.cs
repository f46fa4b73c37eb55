/*
 * Builds an underworld set with a lava river, a horned gate and a throne before it. Build paints
 * the two ridges first and then adds the main pieces and two flames; crystals and a flame follow
 * at level 2, a cauldron and two more flames at level 3. Lava and rock paints are shared, so river
 * and gate glow alike and the crystals match the nearer ridge. Gate and throne use the same x,
 * which keeps the throne centred in the opening.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Warm, loud and full of character actors.</summary>
static class HellScenery
{
    static readonly Paint lava = ((Paint)0xFF8A2E).On(Surface.Glow), rock = 0x7A3550;

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.PaintRidge(0xB33A48, 0, 3.4f, 5.2f, 3, 4.8f, 2.6f, 5.4f, 3.2f, 5);
        mesh.PaintRidge(rock, 2, 1.4f, 3, 1.2f, 2.4f, 1.1f, 2.8f, 1.3f, 2.2f, 1.2f);
        AddLavaRiver(mesh);
        AddGate(mesh);
        AddThrone(mesh);
        mesh.Flame(-5.7f, 0, -2.2f, 1.1f);
        mesh.Flame(6, 0, -2.6f, 1);
        if (level >= 2)
        {
            mesh.Crystal(4.6f, -5, 1.2f, 12, rock.Lift(.15f));
            mesh.Crystal(5.6f, -4.6f, .8f, -12, rock.Lift(.1f));
            mesh.Flame(1.1f, 0, -4.9f, .8f);
        }

        if (level < 3)
            return;
        AddCauldron(mesh);
        foreach (var x in (ReadOnlySpan<float>)[-6.2f, 6.3f])
            mesh.Flame(x, 0, .8f, .7f);
    }

    static void AddLavaRiver(MeshBuilder mesh)
    {
        // The river is drawn upright and tipped back onto the floor, so a height in the drawing
        // becomes distance to the back: 4.2 lands at z -4.2 and -3 at z 3. The .02 lift keeps it
        // above the floor.
        using var place = mesh.At(0, .02f, 0, pitch: -90);
        const string river = "M7 4.2 Q4 3 3.4 1.6 Q2.8 .4 4.4 -1 Q5.4 -2 4.8 -3 L6.4 -3 Q7 -1.6 6 -.4 Q5 .8 5.6 1.6 Q6 2.4 7 2.8 Z";
        mesh.Plate(Shapes.Drawing(river), .02f, lava);
    }

    static void AddGate(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.4f, 0, -5.4f);
        mesh.Plate(Shapes.Arch(3, 4.4f, .9f), .8f, rock.Lift(.1f), rock, hasBack: true);
        // Uses the arch's own opening size, 3 by 4.4, so the lava fills it. At .1 thick against
        // the arch's .8, it stays recessed.
        mesh.Plate(Shapes.Doorway(3, 4.4f), .1f, lava);
        // Each horn bends out from 1.6 to 2.5 and back to 2.3, mirrored by the sign of side.
        foreach (var side in Sides)
            mesh.Tube([new(side * 1.6f, 4.2f, .4f), new(side * 2.5f, 5, .4f), new(side * 2.3f, 6.4f, .4f)], .36f, Cream, 7, .04f);
    }

    static void AddThrone(MeshBuilder mesh)
    {
        using var place = mesh.At(-2.4f, 0, -3.5f);
        mesh.Box(default, new(2.6f, .35f, 2), Plum, .08f);
        mesh.Box(new(0, .35f, 0), new(1.4f, .6f, 1.1f), Ink, .08f, Red);
        // Starts at .9 while the seat ends at .95, so the back is rooted in the seat with no gap.
        mesh.Plate(Shapes.Polygon(-.8f, .9f, .8f, .9f, 1, 2.7f, .4f, 2.3f, 0, 3.1f, -.4f, 2.3f, -1, 2.7f), .2f, Ink, Plum, hasBack: true);
        foreach (var side in Sides)
            mesh.Ball(new(side * .75f, 1.25f, .4f), .2f, Gold, sides: 7, rings: 4);
    }

    static void AddCauldron(MeshBuilder mesh)
    {
        using var place = mesh.At(2, 0, -2.6f);
        mesh.Flame(-.3f, 0, .3f, .5f);
        mesh.Flame(.4f, 0, .2f, .45f);
        mesh.Ball(new(0, 1.05f, 0), new Vector3(.9f, .75f, .9f), Ink, Plum, 11, 6);
        // At height 1.5 the pot is about .72 wide from its middle, so a radius of .85 stands out
        // as a rim.
        mesh.Cylinder(new(0, 1.5f, 0), .85f, .15f, Ink, top: Leaf.On(Surface.Glow), sides: 11);
    }
}
