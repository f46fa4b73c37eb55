using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>
/// A theme's painted world: the sky on the walls from horizon to top, the ground on the boards, and all that stands there.
/// </summary>
sealed record SceneryTheme(Paint Horizon, Paint Sky, Paint Ground, Action<MeshBuilder, int> Scenery)
{
    /// <summary>A theme that has been researched further gets richer scenery.</summary>
    public const int Levels = 3;

    const float WallHeight = 7.4f, SheetThickness = .14f;

    public void Build(MeshBuilder mesh, int level)
    {
        mesh.Matte = Surface.Spotlit;
        using (mesh.At(0, FilmStage.Floor, 0))
        {
            mesh.Box(new(.1f, 0, -1.6f), new(14.2f, SheetThickness, 9.4f), Ground.Dim(.04f), .05f, Ground);
            using (mesh.At(0, 0, -6.4f))
                AddWall(mesh, 14.92f);
            using (mesh.At(-7.15f, 0, -2.16f, 90))
                AddWall(mesh, 8.52f);
            for (var brace = 0; brace < 5; brace++)
                mesh.Bar(new(-6 + brace * 3, 5.6f, -6.7f), new(-6 + brace * 3, 0, -7.7f), .09f, DarkWood);
        }

        using var floor = mesh.At(0, FilmStage.Floor + SheetThickness, 0);
        Scenery(mesh, level);
    }

    void AddWall(MeshBuilder mesh, float width)
    {
        mesh.Box(new(0, 0, -.16f), new(width, WallHeight, .3f), Wood, .05f);
        mesh.Panel(0, .1f, .02f, width - .4f, WallHeight - .25f, Horizon.On(Surface.Scenery), Sky.On(Surface.Scenery));
    }
}
