/*
 * Sets a large camera on the house that DepartmentHouse.Build makes, using the roof height and
 * prop scale it returns. AddCamera draws around its own origin at the foot of the body, so
 * ResourceTokens can reuse it as a small token.
 */
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The camera department, under a camera as big as a van.</summary>
static class PhotoHouse
{
    public static void Build(MeshBuilder mesh, int level)
    {
        var frame = DepartmentHouse.Build(mesh, "PHOTO", Blue, level);
        using var place = mesh.At(0, frame.Roof, -1.2f, scale: frame.PropScale);
        AddCamera(mesh, level == 5 ? Gold : SkyBlue);
    }

    public static void AddCamera(MeshBuilder mesh, Paint band)
    {
        AddBody(mesh, band);
        AddLens(mesh);
    }

    static void AddBody(MeshBuilder mesh, Paint band)
    {
        mesh.Box(default, new(6.6f, 4, 2.7f), Plum, .35f, Plum.Lift(.12f));
        mesh.Box(new(0, 2.75f, 0), new(6.75f, .75f, 2.85f), band, .12f);
        mesh.Box(new(-.1f, 4, 0), new(2.5f, .85f, 1.9f), Plum, .2f);
        // The hump's front is at .95 and the body's at 1.35, so this panel at .97 and the next at
        // 1.37 lie just before their faces.
        mesh.Panel(-.1f, 4.2f, .97f, 1.7f, .48f, WarmLight);
        mesh.Panel(-2.55f, .45f, 1.37f, .9f, .4f, Coral);
        mesh.Cylinder(new(2.3f, 4, 0), .48f, .35f, Coral, top: Coral.Lift(.2f), rim: .08f);
        mesh.Cylinder(new(-2.4f, 4, 0), .4f, .25f, Steel, top: Steel.Lift(.3f), sides: 10, rim: .06f);
    }

    static void AddLens(MeshBuilder mesh)
    {
        // Pitched by 90 degrees, the local y axis points forwards, so the rings stack outwards
        // along y. The local z axis then points down, which is why the highlight at z -.4 ends up
        // above the centre. The height 1.75 equals the largest radius, so the lens just reaches
        // the camera's foot.
        using var lens = mesh.At(0, 1.75f, 1.3f, pitch: 90);
        mesh.Cylinder(default, 1.75f, .55f, Steel.Lift(.3f), sides: 20, rim: .1f);
        mesh.Cylinder(new(0, .5f, 0), 1.5f, 1.1f, Ink, 1.42f, Steel, 20, .1f);
        mesh.Cylinder(new(0, 1.6f, 0), 1.12f, .03f, SkyBlue.Dim(.35f), top: SkyBlue.Dim(.2f).On(Surface.Glass), sides: 20);
        mesh.Cylinder(new(0, 1.62f, 0), .75f, .03f, SkyBlue, top: SkyBlue.On(Surface.Glass), sides: 18);
        mesh.Cylinder(new(-.35f, 1.65f, -.4f), .26f, .03f, White, top: SignLight, sides: 10);
    }
}
