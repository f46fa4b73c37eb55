/*
 * Adds windows, doors and awnings to a mesh as thin layers in front of a wall. WindowRow calls
 * Window, and both Window and Door call Pane for their glass. Layers are kept apart by small steps
 * in z, so a new one needs a depth of its own, or it will flicker against its neighbor. For
 * panels, x is the middle and y the lower edge.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Windows, doors and what shades them. All sit on a wall in the plane z = 0 and face +z.</summary>
static class Openings
{
    /// <summary>Glass that brightens upwards, with a glint across it.</summary>
    public static void Pane(this MeshBuilder mesh, float x, float y, float width, float height, float z = .05f)
    {
        mesh.Panel(x, y, z, width, height, LowGlass, HighGlass);
        // Low panes, such as those in small windows, go without the glint.
        if (height < .8f)
            return;
        // With a width of 1, the glint runs from -.3 to -.12 at the bottom and from -.02 to .16 at
        // the top, so it stays inside the glass.
        float left = x - width * .3f, stripe = width * .18f, slant = width * .28f, low = y + height * .12f, high = y + height * .9f;
        mesh.Quad(
            new(left, low, z + .01f), new(left + stripe, low, z + .01f),
            new(left + stripe + slant, high, z + .01f), new(left + slant, high, z + .01f),
            LowGlass.Lift(.35f), HighGlass.Lift(.5f));
    }

    public static void Window(
        this MeshBuilder mesh, float x, float y, float width, float height, Paint frame, bool hasSill = true, bool hasBars = false)
    {
        // The frame is one larger panel behind the glass, of which a border of .1 remains in
        // sight.
        mesh.Panel(x, y - .1f, .03f, width + .2f, height + .2f, frame);
        mesh.Pane(x, y, width, height);
        if (hasBars)
        {
            // Bars lie at .07, in front of the glass at .05 and its glint at .06.
            mesh.Panel(x, y, .07f, .08f, height, frame);
            mesh.Panel(x, y + height * .6f, .07f, width, .08f, frame);
        }

        // The sill's top, at y - .1, meets the lower edge of the frame.
        if (hasSill)
            mesh.Box(new(x, y - .24f, .1f), new(width + .34f, .14f, .26f), frame.Lift(.2f), .03f);
    }

    public static void WindowRow(
        this MeshBuilder mesh, int count, float y, float span, float width, float height, Paint frame, bool hasSill = true)
    {
        for (var i = 0; i < count; i++)
            mesh.Window(Spread(i, count, span), y, width, height, frame, hasSill);
    }

    /// <summary>One leaf, or two when it is wide. It is painted shut; an open one can be put on its mark.</summary>
    public static void Door(
        this MeshBuilder mesh, float x, float width, float height, Paint leaf, Paint frame, bool hasGlass = true)
    {
        mesh.Box(new(x, 0, .06f), new(width + .36f, height + .2f, .16f), frame, .04f);
        // Records place, size and color under the name that OpenDoor defines. The mark has the
        // same depth as the painted leaves, .16.
        mesh.Mark(OpenDoor.Mark, new Vector3(x, 0, .16f), new Vector3(width, height, 0), leaf);
        // A width of 1.6 is still one leaf; a width of 2 makes two leaves of 1, with their middles
        // .5 to either side of x.
        var leaves = width > 1.6f ? 2 : 1;
        var leafWidth = width / leaves;
        for (var i = 0; i < leaves; i++)
        {
            var middle = x + (i - (leaves - 1) / 2f) * leafWidth;
            // Each leaf is .06 narrower than its share, so a strip of frame shows between two
            // leaves.
            mesh.Panel(middle, .02f, .16f, leafWidth - .06f, height, leaf);
            if (hasGlass)
                mesh.Pane(middle, height * .28f, leafWidth * .64f, height * .62f, .17f);
        }
    }

    /// <summary>Striped cloth that slopes from the wall at <paramref name="y"/> down to its hem.</summary>
    public static void Awning(
        this MeshBuilder mesh, float x, float y, float width, float depth, Paint cloth, Paint stripe, int stripes = 7, float drop = .7f)
    {
        const float hem = .24f;
        // With y = 3 and the default drop, the slope ends at 2.3 and the hem hangs down to 2.06.
        // An odd number of stripes gives both ends the cloth's color, which the side triangles
        // share.
        float step = width / stripes, hemTop = y - drop;
        for (var i = 0; i < stripes; i++)
        {
            float left = x - width / 2 + i * step, right = left + step;
            var paint = i % 2 == 0 ? cloth : stripe;
            mesh.Quad(
                new(left, hemTop, depth), new(right, hemTop, depth), new(right, y, .02f), new(left, y, .02f), paint, paint.Lift(.1f));
            mesh.Panel(left + step / 2, hemTop - hem, depth, step, hem, paint.Dim(.06f));
        }

        var end = width / 2;
        // The two ends list their corners in mirrored order, so that each faces outwards.
        mesh.Triangle(new(x + end, hemTop, depth), new(x + end, hemTop, 0), new(x + end, y, 0), cloth.Dim(.15f));
        mesh.Triangle(new(x - end, hemTop, 0), new(x - end, hemTop, depth), new(x - end, y, 0), cloth.Dim(.15f));
    }

    /// <summary>A round-topped window with a raised frame.</summary>
    public static void ArchWindow(this MeshBuilder mesh, float x, float y, float width, float height, Paint frame)
    {
        using var place = mesh.At(x, y, .02f);
        mesh.Plate(Shapes.Arch(width, height, .14f), .06f, frame);
        // The glass gets no thickness, while the frame gets .06 and so stands out around it.
        mesh.Plate(Shapes.Doorway(width, height), 0, LowGlass.Mix(HighGlass, .5f));
    }
}
