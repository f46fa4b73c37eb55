/*
 * Builds the head office from the ground up in one shared MeshBuilder. Build carries a running
 * roof height: AddOffices and AddCrown add a storey and return its new top, and the studio name
 * and the film reel are set on the value that is current when they are called, so the order of
 * calls decides where they stand. mesh.At opens a placement that holds until it is disposed, which
 * is why walls are drawn in their own coordinates inside using scopes. mesh.Matte is also state on
 * the builder: AddMarquee sets and restores it, while Build sets it again for the reel and leaves
 * it so.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// The head office, the first thing that visitors see. It begins as a foyer with a reel on the roof and grows into a tower:
/// offices, another floor, a crown, and at last gold, wings and sky lights.
/// </summary>
static class Headquarters
{
    /// <summary>
    /// FoyerRoof is the top of the foyer's trim in AddFoyer, 3.95 + .4 = 4.35, so the two must
    /// change together. FloorHeight is the pitch at which panes, gold panels and fins repeat.
    /// </summary>
    const float FoyerRoof = 4.35f, FloorHeight = 2.1f;

    /// <summary>
    /// Levels run from 1 to 5. The steps up to the crown test with &gt;=, but gold, wings and star
    /// test for exactly 5, so a sixth level would need those tests changed too.
    /// </summary>
    public static void Build(MeshBuilder mesh, int level, string studioName)
    {
        var trim = level == 5 ? Gold : Coral;
        AddFoyer(mesh, trim);
        AddMarquee(mesh);
        var roof = FoyerRoof;
        // Level 2 has one office floor and higher levels have two; at level 1 the roof stays that
        // of the foyer.
        if (level >= 2)
            roof = AddOffices(mesh, level == 2 ? 1 : 2, trim);
        // Comes before the crown because AddCrown raises the roof: the name belongs at the front
        // edge of the offices, not on top of the crown.
        AddStudioName(mesh, roof, level, studioName);
        if (level >= 4)
            roof = AddCrown(mesh, roof, trim);

        foreach (var side in Sides)
        {
            mesh.Pot(side * 3.9f, 5.2f, 1.05f);
            // At z 2.8 the poles stand clear of the wings of level 5, whose fronts end at -.8 +
            // 2.3 = 1.5.
            if (level >= 3)
                mesh.Flag(side * 5.6f, FoyerRoof, 2.8f, side > 0 ? Gold : Teal, 3.2f);
            if (level == 5)
                AddWing(mesh, side);
        }

        // AddMarquee has put Surface.Matte back, so the spotlit surface must be set anew for the
        // reel.
        mesh.Matte = Surface.Spotlit;
        AddRoofReel(mesh, roof, level);
    }

    static void AddFoyer(MeshBuilder mesh, Paint trim)
    {
        mesh.Box(new(0, 0, -.5f), new(13.2f, .45f, 10.2f), Sand.Dim(.08f), .08f);
        // The step next to the house is .45 high, level with the plinth and the foot of the door;
        // the next two drop by .15, to .3 and .15, while moving .45 outwards.
        for (var step = 0; step < 3; step++)
            mesh.Box(new(0, 0, 5 + step * .45f), new(5.2f - step * .1f, .45f - step * .15f, .5f), Kerb, .03f);
        mesh.Box(new(0, .45f, -.8f), new(12.4f, 3.7f, 9), Cream, .3f, Sand);
        mesh.Box(new(0, 3.95f, -.8f), new(12.8f, .4f, 9.4f), trim, .12f, Sand);
        mesh.Vent(4.9f, FoyerRoof, -3.6f);

        // The front wall lies at z = -.8 + 9 / 2 = 3.7, so inside this scope z 0 is the wall's
        // face and y 0 its foot.
        using (mesh.At(0, .45f, 3.7f))
        {
            mesh.Door(0, 2.6f, 2.6f, Teal, Gold);
            foreach (var side in Sides)
            {
                mesh.Window(side * 3.5f, .75f, 1.15f, 2.1f, Teal);
                mesh.Window(side * 5.15f, .75f, 1.15f, 2.1f, Teal);
            }
        }

        foreach (var side in Sides)
        {
            // Half the width of 12.4 gives 6.2, and the turn of side * 90 makes the local front
            // look outwards, so one call serves both side walls.
            using var wall = mesh.At(side * 6.2f, .45f, -.8f, side * 90);
            mesh.WindowRow(4, .75f, 5.8f, 1.15f, 2.1f, Teal);
        }
    }

    static void AddMarquee(MeshBuilder mesh)
    {
        mesh.Matte = Surface.Spotlit;
        mesh.Mark(Mesh.LampPool, new(0, 0, 8), new(7), WarmLight);
        mesh.Box(new(0, 3.15f, 4.9f), new(5.8f, 1.15f, 2.6f), Coral, .14f, Coral.Dim(.1f));
        // The canopy's front is at 4.9 + 1.3 = 6.2. Panel, letters and bulbs follow at 6.215, 6.22
        // and 6.24, since faces at equal depth would flicker through one another.
        mesh.Panel(0, 3.35f, 6.215f, 5.2f, .75f, White);
        using (mesh.At(0, 3.54f, 6.22f))
            mesh.Letters("PREMIERE TONIGHT", .36f, 0, Ink, room: 4.8f);
        mesh.Bulbs(-2.75f, 3.18f, 2.75f, 3.18f, 12, 6.24f, .085f);
        mesh.Bulbs(-2.75f, 4.24f, 2.75f, 4.24f, 12, 6.24f, .085f);
        // The posts end at .2 + 3 = 3.2, just inside the canopy that begins at 3.15, so their
        // missing upper caps are not seen.
        foreach (var side in Sides)
            mesh.Cylinder(new(side * 2.55f, .2f, 5.85f), .13f, 3, Gold, sides: 8, caps: Caps.None);
        mesh.Matte = Surface.Matte;
    }

    /// <summary>Floors between red fins, and the height of the roof above them.</summary>
    static float AddOffices(MeshBuilder mesh, int floors, Paint trim)
    {
        // The front face is at -1.2 + 3.4 = 2.2. AddStudioName sets the name at 1.8 to keep it on
        // this roof, so moving the offices means moving the name.
        const float width = 9.2f, depth = 6.8f, middle = -1.2f;
        var height = floors * FloorHeight + .7f;
        mesh.Box(new(0, FoyerRoof, middle), new(width, height, depth), Cream, .28f, Sand);
        using (mesh.At(0, FoyerRoof, middle + depth / 2))
            AddFins(mesh, 6, 7.4f, floors, trim);
        foreach (var side in Sides)
        {
            using var wall = mesh.At(side * width / 2, FoyerRoof, middle, side * 90);
            AddFins(mesh, 4, 5, floors, trim);
        }

        mesh.Box(new(0, FoyerRoof + height - .2f, middle), new(width + .3f, .35f, depth + .3f), trim, .1f, Sand);
        // The trim begins .2 below the wall's top and is .35 thick, which leaves its upper face
        // .15 above. One floor gives 4.35 + 2.8 + .15 = 7.3, two give 9.4.
        return FoyerRoof + height + .15f;
    }

    /// <summary>
    /// Draws one wall in the caller's placement, with its foot at y 0 and its face at z 0. It needs
    /// at least two windows, because the fin spacing divides by windows - 1.
    /// </summary>
    static void AddFins(MeshBuilder mesh, int windows, float span, int floors, Paint trim)
    {
        for (var i = 0; i < windows; i++)
        {
            for (var floor = 0; floor < floors; floor++)
            {
                mesh.Pane(Spread(i, windows, span), .5f + floor * FloorHeight, .78f, 1.7f, .04f);
                // Fills the gap between two floors: the lower pane ends at 2.2, the panel covers
                // 2.22 to 2.53, and the next pane begins at 2.6.
                if (floor > 0)
                    mesh.Panel(Spread(i, windows, span), .12f + floor * FloorHeight, .05f, .78f, .31f, Gold);
            }
        }

        var step = span / (windows - 1);
        // One fin more than there are windows, shifted by half a step so that they frame the
        // panes. Six windows over 7.4 give a step of 1.48 and fins from -4.44 to 4.44, just within
        // the wall's half width of 4.6.
        for (var i = 0; i <= windows; i++)
            mesh.Box(new((i - .5f) * step - span / 2, .1f, .08f), new(.3f, floors * FloorHeight + .7f, .34f), trim, .08f);
    }

    static float AddCrown(MeshBuilder mesh, float roof, Paint trim)
    {
        const float middle = -1.8f, height = 2.6f;
        mesh.Box(new(0, roof, middle), new(5.6f, height, 4.6f), Cream, .25f, Sand);
        using (mesh.At(0, roof + .35f, .5f))
        {
            for (var i = 0; i < 3; i++)
                mesh.ArchWindow(Spread(i, 3, 3.2f), 0, .8f, 1.7f, Gold);
        }

        foreach (var side in Sides)
        {
            using var wall = mesh.At(side * 2.8f, roof, middle, side * 90);
            mesh.WindowRow(2, .5f, 1.9f, .8f, 1.4f, Gold, hasSill: false);
        }

        mesh.Box(new(0, roof + height - .05f, middle), new(5.9f, .3f, 4.9f), trim, .1f, Sand);
        // As with the offices, this is the upper face of the trim: -.05 + .3 = .25 above the wall.
        // On two office floors the crown ends at 9.4 + 2.85 = 12.25.
        return roof + height + .25f;
    }

    static void AddRoofReel(MeshBuilder mesh, float roof, int level)
    {
        // The reel grows with the house and reaches full size at level 4. The scale belongs to the
        // placement at roof height, so the foot stays on the roof whatever the size.
        var scale = level switch { 1 => .62f, 2 => .75f, 3 => .9f, _ => 1 };
        using var place = mesh.At(0, roof, -2, scale: scale);
        mesh.Box(default, new(2.6f, .5f, 1.2f), Teal, .1f);
        using var middle = mesh.At(0, 2.35f, -.3f);
        mesh.FilmReel(2.15f, .6f);
        if (level < 5)
            return;
        using var star = mesh.At(0, 0, .5f);
        mesh.Plate(Shapes.Star(5, 1.1f, .52f), .2f, WarmLight, Amber);
    }

    /// <summary>On a rail above the front edge of the offices, or of the foyer while there are none.</summary>
    static void AddStudioName(MeshBuilder mesh, float roof, int level, string studioName)
    {
        // The foyer's front is at 3.7 and that of the offices at 2.2, so either value keeps the
        // name a little behind the edge it stands on.
        var (height, front) = level == 1 ? (1.3f, 3.4f) : (2, 1.8f);
        using var place = mesh.At(0, roof + .05f, front);
        float width;
        // The letters must come first because only Letters knows how wide the name turned out. The
        // inner scope lifts them .12 and ends before the rail is drawn, which puts the rail below
        // them, .2 longer at both ends.
        using (mesh.At(0, .12f, 0))
            width = mesh.Letters(studioName, height, .4f, SignLight, level == 5 ? Amber : Coral, .1f, 8.6f);
        mesh.Bar(new(-width / 2 - .2f, 0, 0), new(width / 2 + .2f, 0, 0), .07f, Ink);
    }

    static void AddWing(MeshBuilder mesh, int side)
    {
        const float height = 2.4f;
        using (mesh.At(side * 5.3f, FoyerRoof, -.8f))
        {
            mesh.Box(default, new(1.5f, height, 4.6f), Cream, .2f, Sand);
            mesh.Box(new(0, height - .1f, 0), new(1.7f, .3f, 4.8f), Gold, .1f, Sand);
            mesh.SkyLight(0, height + .2f, 1.4f, side * 25, Teal);
            using (mesh.At(0, 0, 2.3f))
                mesh.Window(0, .6f, .7f, 1.3f, Gold, hasSill: false);
            using var wall = mesh.At(side * .75f, 0, 0, side * 90);
            mesh.WindowRow(3, .6f, 3, .8f, 1.3f, Gold, hasSill: false);
        }

        // The placement on the foyer roof has ended, so these are coordinates of the whole house:
        // the plinth and its star stand on the ground in front.
        mesh.Cylinder(new(side * 5.7f, 0, 5.3f), .5f, .7f, Kerb, .4f, sides: 8);
        mesh.GoldStar(side * 5.7f, 1.5f, 5.2f, .9f);
    }
}
