/*
 * Builds cars, a taxi, a camper and the studio's cart from wheels, rounded boxes and thin panels,
 * around an origin on the ground in the middle of the vehicle. BuildStarCar picks a model by
 * level; AddTaxi and its first two levels reuse AddCar, and the road cars finish with AddLights.
 * Details are placed by hand against the body's sizes, so a change to a body also means moving its
 * lights, stripes and windows.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Everything on four wheels. Vehicles drive towards +z.</summary>
static class Cars
{
    public static void AddCar(MeshBuilder mesh, Paint paint)
    {
        mesh.Wheels(.88f, 1.25f, .4f);
        mesh.Box(new(0, .35f, 0), new(1.95f, .75f, 4.2f), paint, .22f);
        mesh.Box(new(0, 1.02f, -.25f), new(1.7f, .72f, 2.2f), TintedGlass, .2f);
        mesh.Box(new(0, 1.62f, -.25f), new(1.55f, .14f, 1.8f), White);
        // The body ends at 2.1, so lamps .08 deep around 2.08 stand out by .02. The other vehicles
        // keep the same margin.
        AddLights(mesh, .62f, .68f, 2.08f);
    }

    public static void AddTaxi(MeshBuilder mesh)
    {
        AddCar(mesh, Gold);
        // Rests on the roof of AddCar, which ends at 1.62 + .14 = 1.76.
        mesh.Box(new(0, 1.76f, -.25f), new(.9f, .3f, .35f), WarmLight);
        foreach (var side in Sides)
        {
            // Just outside the body, whose side is at .975. The sign of the turn makes the panels
            // face outwards on both sides.
            using var door = mesh.At(side * .985f, .62f, 0, side * 90);
            for (var check = 0; check < 8; check++)
                mesh.Panel(Spread(check, 8, 2.6f), check % 2 * .14f, 0, .3f, .14f, Ink);
        }
    }

    /// <summary>The cars of directors and actors, from a first wage to a star on every screen.</summary>
    public static void BuildStarCar(MeshBuilder mesh, int level)
    {
        switch (level)
        {
            case 1:
                // The scale covers just the car. The load below is placed at full scale: the roof
                // ends at 1.76 * .78, about 1.37, so 1.38 lies on top of it.
                using (mesh.At(0, 0, 0, scale: .78f))
                    AddCar(mesh, Mint.Dim(.1f));
                mesh.Box(new(0, 1.38f, -.2f), new(.9f, .3f, 1), Wood, .05f);
                break;
            case 2:
                AddCar(mesh, SkyBlue);
                break;
            case 3:
                AddConvertible(mesh, Coral, White);
                break;
            case 4:
                AddSportsCar(mesh, Magenta);
                break;
            // Takes level 5 and any number outside 1 to 4, so 0 would also give the limousine.
            default:
                AddLimousine(mesh);
                break;
        }
    }

    /// <summary>Two floors' worth of comfort for a road movie.</summary>
    public static void AddCamper(MeshBuilder mesh, Paint paint)
    {
        mesh.Wheels(.88f, 1.3f, .4f);
        mesh.Box(new(0, .35f, 0), new(1.95f, .85f, 4.2f), paint, .2f);
        mesh.Box(new(0, 1.15f, -.1f), new(1.9f, 1, 3.9f), White, .25f);
        // The upper body ends at 1.85 in front, so the windscreen lies .01 before it; the side
        // windows keep the same distance.
        using (mesh.At(0, 0, 1.86f))
            mesh.Panel(0, 1.35f, 0, 1.5f, .55f, LowGlass, HighGlass);
        foreach (var side in Sides)
        {
            using var wall = mesh.At(side * .96f, 0, -.2f, side * 90);
            for (var window = 0; window < 3; window++)
                mesh.Panel(Spread(window, 3, 2.1f), 1.35f, 0, .8f, .5f, LowGlass, HighGlass);
        }

        mesh.Box(new(0, 2.15f, -.2f), new(1.3f, .25f, 1.8f), Gold);
        AddLights(mesh, .62f, .72f, 2.08f);
    }

    /// <summary>The little cart that everyone drives on the lot.</summary>
    public static void BuildStudioCart(MeshBuilder mesh)
    {
        mesh.Wheels(.62f, .82f, .32f);
        mesh.Box(new(0, .32f, 0), new(1.4f, .4f, 2.5f), White, .12f);
        mesh.Box(new(0, .7f, -.45f), new(1.2f, .3f, .6f), Coral, .08f);
        mesh.Box(new(0, .95f, -.75f), new(1.2f, .5f, .14f), Coral, .05f);
        foreach (var side in Sides)
        {
            mesh.Bar(new(side * .6f, .7f, .8f), new(side * .6f, 2, .45f), .04f, Steel);
            mesh.Bar(new(side * .6f, .7f, -.95f), new(side * .6f, 2, -.8f), .04f, Steel);
        }

        // Strips .31 wide at steps of .3 overlap slightly, so no gap shows between the colours.
        // They start at 1.98, where the poles that end at 2 reach into them.
        for (var stripe = 0; stripe < 5; stripe++)
            mesh.Box(new((stripe - 2) * .3f, 1.98f, -.15f), new(.31f, .12f, 1.9f), stripe % 2 == 0 ? Coral : White, .02f);
    }

    /// <summary>
    /// Mirrors one position to four corners, white in front and red behind. It uses z and -z, so
    /// the body has to be centred on the origin along its length.
    /// </summary>
    internal static void AddLights(MeshBuilder mesh, float x, float y, float z)
    {
        foreach (var side in Sides)
        {
            mesh.Box(new(side * x, y, z), new(.38f, .22f, .08f), WarmLight, .03f);
            mesh.Box(new(side * x, y, -z), new(.34f, .18f, .08f), Red, .03f);
        }
    }

    static void AddConvertible(MeshBuilder mesh, Paint paint, Paint seats)
    {
        mesh.Wheels(.88f, 1.35f, .4f);
        mesh.Box(new(0, .35f, 0), new(1.95f, .7f, 4.5f), paint, .24f);
        mesh.Box(new(0, .98f, -.45f), new(1.5f, .12f, 1.9f), Ink, .04f);
        foreach (var row in (ReadOnlySpan<float>)[.05f, -1])
            mesh.Box(new(0, .95f, row), new(1.4f, .55f, .3f), seats, .1f);
        // The box starts at the scope's origin, so the windscreen tilts about its lower edge and
        // stays on the body.
        using (mesh.At(0, 1, .75f, pitch: -28))
            mesh.Box(default, new(1.6f, .55f, .07f), TintedGlass, .02f);
        AddLights(mesh, .64f, .64f, 2.22f);
    }

    static void AddSportsCar(MeshBuilder mesh, Paint paint)
    {
        mesh.Wheels(.92f, 1.35f, .42f);
        mesh.Box(new(0, .28f, 0), new(2.05f, .6f, 4.5f), paint, .26f);
        mesh.Box(new(0, .8f, -.35f), new(1.65f, .58f, 1.9f), TintedGlass, .26f);
        mesh.Box(new(0, 1.28f, -.45f), new(1.2f, .12f, 1.1f), paint);
        mesh.Box(new(0, 1.05f, -2), new(2, .1f, .45f), paint.Dim(.2f), .03f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * .7f, .8f, -2), new(.1f, .3f, .2f), paint.Dim(.2f), .02f);
            // Stripes lie .005 above the bonnet, which ends at .28 + .6 = .88; at the same height
            // the two surfaces would flicker.
            mesh.Floor(side * .25f, .885f, 1.3f, .22f, 1.6f, White);
        }

        AddLights(mesh, .66f, .54f, 2.22f);
    }

    static void AddLimousine(MeshBuilder mesh)
    {
        mesh.Wheels(.92f, 2.1f, .42f);
        mesh.Box(new(0, .35f, 0), new(2, .75f, 6.6f), Plum, .22f);
        // Wider than the body by .02 on each side but shorter, so the gold line shows along the
        // flanks and not at the ends.
        mesh.Box(new(0, .62f, 0), new(2.04f, .1f, 6.4f), Gold, .03f);
        mesh.Box(new(0, 1.02f, -.4f), new(1.75f, .72f, 4.4f), TintedGlass, .2f);
        mesh.Box(new(0, 1.62f, -.4f), new(1.6f, .14f, 4.1f), Plum);
        mesh.GoldStar(0, 1.25f, 2.9f, .2f);
        foreach (var side in Sides)
        {
            // The scope shrinks the flag to .3 of its size, pole included, to suit a car.
            using var bonnet = mesh.At(side * .85f, 1, 2.9f, scale: .3f);
            mesh.Flag(0, 0, 0, Coral, 1.8f);
        }

        AddLights(mesh, .64f, .7f, 3.28f);
    }
}
