using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The tower crane in two models, so that its arm can swing. Lattice casts no shadow: it would only make noise.</summary>
static class Crane
{
    public static void BuildTower(MeshBuilder mesh)
    {
        mesh.Box(default, new(1.8f, .5f, 1.8f), Steel, .05f);
        mesh.Truss(new(0, .5f, 0), new(0, 13.5f, 0), .8f, Coral);
    }

    public static void BuildArm(MeshBuilder mesh)
    {
        mesh.Box(new(0, 13.4f, .2f), new(1.1f, 1.1f, 1.2f), Gold, .1f);
        mesh.Truss(new(-3, 14.7f, 0), new(9, 14.7f, 0), .6f, Coral);
        mesh.Box(new(-2.7f, 13.7f, 0), new(1.2f, .9f, .8f), DarkSteel);
        mesh.Bar(new(0, 14.7f, 0), new(0, 16.4f, 0), .1f, Coral);
        mesh.Bar(new(0, 16.3f, 0), new(6.4f, 14.9f, 0), .05f, Ink, 3);
        mesh.Bar(new(0, 16.3f, 0), new(-2.8f, 14.9f, 0), .05f, Ink, 3);
        mesh.Bar(new(6.8f, 14.5f, 0), new(6.8f, 9.3f, 0), .035f, Ink, 3);
        mesh.Box(new(6.8f, 8.4f, 0), new(2.2f, .22f, .22f), Coral, .04f);
        mesh.Box(new(6.8f, 8.1f, 0), new(2.4f, .22f, .6f), Wood, .03f);
    }
}
