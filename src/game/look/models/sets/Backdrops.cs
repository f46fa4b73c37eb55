/*
 * Fills a film set with one of four stock scenes: a show stage, a sky, a green screen or a street.
 * Build picks colours and a drawing callback by number and wraps them in a SceneryTheme, which
 * draws ground and walls before it runs the callback in a scope whose y = 0 is the top of the
 * ground sheet. The Add methods share only the MeshBuilder and move its current position with
 * using scopes. Nested scopes add up, so one that stays open shifts whatever is drawn after it.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What a film set shows while no film is shot there. Each of the studio's sets has its own.</summary>
static class Backdrops
{
    /// <summary>
    /// Goes with the switch in Build, whose last arm serves 4 but also any number outside 1 to 3. A
    /// fifth scene needs its own arm as well as a higher count, or number 5 shows the street.
    /// </summary>
    public const int Count = 4;

    public static void Build(MeshBuilder mesh, int number, string studioName)
    {
        // The callbacks drop the level they are handed, so the level passed to Build below makes
        // no difference to these scenes. The show stage alone captures studioName.
        SceneryTheme backdrop = number switch
        {
            1 => new(0xFFE3A8, 0xFFC46B, 0xF3DDBD, (set, _) => AddShowStage(set, studioName)),
            2 => new(0xE4F6FA, 0x6FC3EE, 0xDCEBF6, (set, _) => AddSky(set)),
            3 => new(0x6FDC8C, 0x3DBE76, 0x6CCF86, (set, _) => AddGreenScreen(set)),
            _ => new(0xFFE6C4, 0xB9A4E6, 0xD8CCD6, (set, _) => AddStreet(set)),
        };
        backdrop.Build(mesh, level: 1);
    }

    /// <summary>The studio's name in a sunburst, between velvet curtains, and the plastic cactus that it began with.</summary>
    static void AddShowStage(MeshBuilder mesh, string studioName)
    {
        // The star's points reach 12 from its centre, far past the wall, so the rays are
        // intersected with a rectangle just inside the painted area. Without that they would stick
        // out over the top and sides.
        using (var wall = Shapes.Rectangle(-7, .1f, 14, 6.9f))
        using (var rays = Shapes.Star(14, 12, 1.9f).Moved(0, 3.6f))
            mesh.Cutout(rays.Op(wall, SkiaSharp.SKPathOp.Intersect)!, Cream.On(Surface.Scenery));
        mesh.Cutout(Shapes.Rectangle(-3.2f, 2.6f, 6.4f, 2, .5f), Plum.On(Surface.Scenery), 1);
        // Layer 2 stands in front of the rays on layer 0 and the plum board on layer 1, so the
        // letters and the star are not buried in them.
        using (mesh.OnBackWall(2))
        {
            mesh.GoldStar(0, 5.25f, 0, .75f);
            AddCurtain(mesh, -6.9f, 3, 6.9f);
            AddCurtain(mesh, 4.5f, 3, 6.9f);
            mesh.Box(new(0, 6.4f, .3f), new(14.2f, .75f, .9f), Red.Dim(.12f), .12f, Gold);
            mesh.Panel(0, 6.4f, .76f, 14, .16f, Gold);
            using var name = mesh.At(0, 3.05f, 0);
            // The room of 5.4 is less than the board's width of 6.4, which keeps a margin beside a
            // long name.
            mesh.Letters(studioName, 1.1f, 0, Gold.On(Surface.Scenery), room: 5.4f);
        }

        // Ten folds of .8 make 8, the whole span of the side wall from -4 to 4.
        using (mesh.OnSideWall())
            AddCurtain(mesh, -4, 10, 6.9f);
        mesh.Cylinder(new(0, 0, -3.2f), 2, .3f, Gold, top: Coral, sides: 20);
        AddClapperboard(mesh, 5.2f, -2.6f);
        mesh.Pot(-5.4f, -3.9f, 1.2f);
        // Raised by the podium's height of .3, at the same z, so that the cactus stands on top.
        // The scope lasts to the end of the method, so anything added below it stands on the
        // podium too.
        using var podium = mesh.At(0, .3f, -3.2f);
        mesh.Cactus(0, 0, 1.1f);
    }

    static void AddCurtain(MeshBuilder mesh, float left, int folds, float height)
    {
        // Folds stand .8 apart but have a radius of .448, so neighbours overlap by about .1 and
        // leave no gap. Three folds from -6.9 end at -4.5, which mirrors the right curtain's 4.5
        // to 6.9.
        const float width = .8f;
        for (var fold = 0; fold < folds; fold++)
            mesh.Cylinder(new(left + (fold + .5f) * width, 0, .2f), width * .56f, height, Red.Lift(fold % 2 * .1f), sides: 7);
    }

    static void AddClapperboard(MeshBuilder mesh, float x, float z)
    {
        using var place = mesh.At(x, 0, z, 12, -8);
        mesh.Box(default, new(2.6f, 1.7f, .2f), Ink, .06f);
        foreach (var y in (ReadOnlySpan<float>)[.4f, .95f])
            mesh.Panel(0, y, .11f, 2, .12f, White);
        foreach (var (y, roll) in (ReadOnlySpan<(float, float)>)[(1.72f, 0), (2.14f, 16)])
        {
            // The origin is the hinge at the slate's left edge. The stick's box is centred 1.3 to
            // the right of it, so a roll swings the stick about its end: 0 lies shut on the slate,
            // 16 stands open.
            using var stick = mesh.At(-1.3f, y, 0, roll: roll);
            mesh.Box(new(1.3f, 0, 0), new(2.6f, .4f, .2f), Ink, .04f);
            // Starts at .15, .77, 1.39 and 2.01. The last stripe's slanted top ends at 2.51, still
            // on the stick's 2.6.
            for (var left = .15f; left < 2.2f; left += .62f)
                mesh.Quad(
                    new(left, .03f, .11f), new(left + .3f, .03f, .11f), new(left + .5f, .37f, .11f), new(left + .2f, .37f, .11f), White);
        }
    }

    /// <summary>A rainbow, clouds, and a balloon that never leaves the boards.</summary>
    static void AddSky(MeshBuilder mesh)
    {
        Paint[] rainbow = [Coral, Gold, Mint, Violet.Lift(.3f)];
        foreach (var (band, paint) in rainbow.Index())
        {
            // Each band's inner radius is the next one's outer radius (5.6 to 5.1, then 5.1 to
            // 4.6), so all can lie on one layer without overlapping.
            var radius = 5.6f - band * .5f;
            var bow = Shapes.Ring(radius, radius - .5f).Without(Shapes.Rectangle(-6, -6, 12, 6));
            mesh.Cutout(bow.Moved(-1, .1f), paint.On(Surface.Scenery));
        }

        mesh.Cloud(-5, .8f, -5.1f, 1, White);
        mesh.Cloud(3.4f, .8f, -5.3f, 1, White);
        mesh.Cloud(4.9f, 5.7f, -5.7f, .8f, White);
        using (mesh.OnSideWall())
            mesh.Cloud(-1, 4.8f, .5f, .9f, White);

        using var balloon = mesh.At(-.4f, 0, -3.6f);
        mesh.Cylinder(default, .65f, .9f, Wood, .8f, DarkWood, 8);
        foreach (var side in Sides)
            mesh.Bar(new(side * .7f, .9f, 0), new(side * .55f, 2.1f, 0), .04f, Ink, 3);
        // Open at the top because that rim, radius 1.25 at height 2.9, lies inside the ball.
        mesh.Cylinder(new(0, 2, 0), .5f, .9f, Gold, 1.25f, sides: 12, caps: Caps.None);
        mesh.Ball(new(0, 3.8f, 0), 1.6f, Coral, Coral.Lift(.25f), 12, 7);
    }

    /// <summary>Marks to aim at, a mat to fall on and a fan for the storm.</summary>
    static void AddGreenScreen(MeshBuilder mesh)
    {
        for (var mark = 0; mark < 14; mark++)
        {
            var isOnBack = mark < 10;
            using var wall = isOnBack ? mesh.OnBackWall() : mesh.OnSideWall();
            // Marks 0 to 9 make five columns on the back wall, 10 to 13 two on the side wall, with
            // the even mark low and the odd one high. Mark 13 gives 13 / 2 - 5 = 1, the second
            // side column, at 5.4.
            var (x, y) = (isOnBack ? Spread(mark / 2, 5, 10.4f) : Spread(mark / 2 - 5, 2, 4), mark % 2 == 0 ? 2.6f : 5.4f);
            mesh.Panel(x, y - .08f, .02f, .7f, .16f, White.On(Surface.Scenery));
            mesh.Panel(x, y - .35f, .02f, .16f, .7f, White.On(Surface.Scenery));
        }

        mesh.Box(new(0, 0, -3.6f), new(4, .6f, 2.8f), Blue, .2f, SkyBlue);
        mesh.Cylinder(new(0, .6f, -3.6f), .9f, .02f, White, sides: 14);
        mesh.Cylinder(new(0, .6f, -3.6f), .45f, .04f, Coral, sides: 12);
        mesh.Crate(-5.6f, 0, -4.8f, 1.4f, 8, Plum);
        mesh.Crate(-5.5f, 1.4f, -4.8f, .9f, 30, Gold);
        mesh.Crate(-5.7f, 0, -3.1f, 1, -15, Coral);

        using var fan = mesh.At(4.9f, 0, -3.8f, -15);
        mesh.Box(default, new(1.6f, .25f, 1.2f), Ink, .06f);
        mesh.Bar(new(0, 0, -.2f), new(0, 2.2f, -.2f), .14f, Ink, 6);
        using var hub = mesh.At(0, 2.2f, 0);
        mesh.Plate(Shapes.Ring(1.5f, 1.28f), .45f, Gold, Amber, hasBack: true);
        mesh.Ball(new(0, 0, .25f), .28f, Coral, sides: 7, rings: 4);
        for (var blade = 0; blade < 4; blade++)
        {
            // The scope closes after each pass, so the rolls are 20, 110, 200 and 290 and do not
            // add up. The blades reach 1.25 and clear the ring's inner radius of 1.28.
            using var turn = mesh.At(0, 0, .2f, roll: 20 + blade * 90);
            mesh.Plate(Shapes.Polygon(0, 0, .45f, 1.05f, 0, 1.25f, -.35f, 1.1f), 0, White);
        }
    }

    /// <summary>House fronts with nothing behind them.</summary>
    static void AddStreet(MeshBuilder mesh)
    {
        mesh.PaintRidge(Violet.Lift(.35f).On(Surface.Scenery), 0, 2.4f, 3.6f, 2.8f, 4.2f, 3, 3.8f, 2.6f);
        foreach (var (house, paint) in ((Paint[])[Rose, Gold, Teal.Lift(.2f)]).Index())
        {
            var height = house == 1 ? 4.9f : 4.3f;
            using var place = mesh.At(Spread(house, 3, 8.6f) + .2f, 0, -5.5f);
            mesh.HouseFront(Shapes.Polygon(-2, 0, 2, 0, 2, height, 0, height + 1.5f, -2, height), paint);
            // Must equal the thickness of HouseFront, or door and windows sink into the wall or
            // float before it.
            using var wall = mesh.At(0, 0, .3f);
            mesh.Door(-.85f, 1, 2, Plum, White);
            foreach (var window in (ReadOnlySpan<Vector2>)[new(.9f, .8f), new(-.85f, 2.8f), new(.9f, 2.8f)])
                mesh.Window(window.X, window.Y, 1, 1.1f, White);
        }

        mesh.Box(new(.1f, 0, -4.4f), new(14, .12f, 1.8f), Kerb, .03f, Pavement);
        mesh.StreetLamp(-6, -3.9f, Plum);
        mesh.StreetLamp(6.4f, -3.9f, Plum);
    }
}
