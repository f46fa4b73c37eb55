/*
 * Builds a paved lawn with an 11 by 11 grid of paths, corner posts and a camera that sees it all,
 * and lets the demo controller make walking units from a template. The drawn lawn and the
 * navigation graph are made separately, but both from Lines and Pitch, so a change of either
 * constant moves them together. All units share one pawn mesh and one graph.
 */
using System.Numerics;
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.UI;
using Orvanta.Walk.Tests;

namespace Orvanta.Kinetra.DevTools;

/// <summary>A lawn with a grid of paths, on which test units walk.</summary>
static class WalkScene
{
    const int Lines = 11;
    /// <summary>
    /// Eleven lines have ten gaps of 10 between them, so the grid is 100 wide and runs from -50 to
    /// 50 on both axes.
    /// </summary>
    const float Pitch = 10, Reach = (Lines - 1) * Pitch / 2;

    public static void Build(Scene scene, ILifetimeScope program, TaskGraph enter)
    {
        var (paths, pawn, units) = (LayPaths(), MeshBuilder.Build(Pawn), new SceneObject("Units"));
        SceneContext.Open(scene, program, new WalkTestInstaller());
        scene.Add(new SceneObject("Camera") { new Camera(), new Overview() });
        scene.Add(new SceneObject("Lawn") { new ModelRenderer { Mesh = MeshBuilder.Build(Lawn), IsGround = true, CastsShadow = false } });
        scene.Add(new SceneObject("Posts") { new ModelRenderer { Mesh = MeshBuilder.Build(Posts) } });
        scene.Add(units);
        scene.Add(new SceneObject("WalkDemo")
        {
            new WalkDemoController { unitTemplate = new Template("Unit", () => Unit(pawn, paths)), unitsContainer = units },
        });
        scene.Add(new RootCanvas
        {
            PlainControls.Legend("Walking", "A adds a unit, D removes one", "Space pauses the newest", "1, 2 and 3 set its speed"),
        });
    }

    /// <summary>
    /// Called by the template for each new unit: the renderer, the unit and its controller are its
    /// own, while mesh and graph are shared.
    /// </summary>
    static SceneObject Unit(Mesh pawn, NavigationGraph paths)
    {
        var renderer = new ModelRenderer { Mesh = pawn, IsMoving = true };
        var unit = new WalkTestUnit(renderer, paths);
        return new SceneObject { renderer, unit, new WalkTestUnitController(unit) };
    }

    static NavigationGraph LayPaths()
    {
        var graph = new NavigationGraph();
        for (var row = 0; row < Lines; row++)
        {
            for (var column = 0; column < Lines; column++)
            {
                // Relies on nodes being numbered in the order they are added, so a node is row *
                // Lines + column. Row 1, column 2 is node 13, at (-30, 0, -40).
                var node = graph.AddNode(new Vector3(column * Pitch - Reach, 0, row * Pitch - Reach));
                // Linking only to the left and to the row before covers each pair once, and both
                // neighbors already exist. Node 13 is linked to 12 and 2.
                if (column > 0)
                    graph.Connect(node - 1, node);
                if (row > 0)
                    graph.Connect(node - Lines, node);
            }
        }
        graph.Rebuild();
        return graph;
    }

    /// <summary>Paved, with a square of grass between every four crossings.</summary>
    static void Lawn(MeshBuilder mesh)
    {
        const float pathWidth = 1.6f;
        // Half a pitch more than the grid, so the paving reaches 55 and goes on beyond the
        // outermost paths.
        Square(Vector3.Zero, Reach + Pitch / 2, 0xEADFCB);
        // The middles run from -45 to 45, ten each way. Each square has a half side of 4.2, which
        // leaves a strip of 1.6 between neighbors as the path, and lies .05 higher so that the
        // paving doesn't show through.
        for (var x = Pitch / 2 - Reach; x < Reach; x += Pitch)
            for (var z = Pitch / 2 - Reach; z < Reach; z += Pitch)
                Square(new Vector3(x, .05f, z), (Pitch - pathWidth) / 2, 0xA8CE66);

        // The corners go counterclockwise as seen from above, which turns the face upwards.
        void Square(Vector3 middle, float half, Paint paint) => mesh.Quad(
            middle + new Vector3(-half, 0, half), middle + new Vector3(half, 0, half),
            middle + new Vector3(half, 0, -half), middle + new Vector3(-half, 0, -half), paint);
    }

    static void Posts(MeshBuilder mesh)
    {
        // 52.5: outside the outermost paths at 50, but still on the paving, which ends at 55.
        const float corner = Reach + Pitch / 4;
        foreach (var x in (float[])[-corner, corner])
            foreach (var z in (float[])[-corner, corner])
                mesh.Box(new Vector3(x, 0, z), new Vector3(1.5f, 4, 1.5f), 0xD23F2C);
    }

    /// <summary>White, to take its unit's color, with a nose that shows where it looks.</summary>
    static void Pawn(MeshBuilder mesh)
    {
        mesh.Cylinder(Vector3.Zero, 1.5f, 3.6f, 0xFFFFFF, topRadius: .7f);
        mesh.Ball(new Vector3(0, 4.4f, 0), 1.3f, 0xFFFFFF);
        // The nose points along +z, from .8 to 2.4, and so stands 1.1 out of the head, whose
        // radius is 1.3.
        mesh.Box(new Vector3(0, 4, 1.6f), new Vector3(.7f, .7f, 1.6f), 0x404040);
    }

    /// <summary>Keeps the whole lawn in the picture, whatever the shape of the window.</summary>
    sealed class Overview : Component, IUpdated
    {
        const float MetersInWide = 122, MetersInTall = 160;

        void IUpdated.Update(float delta)
        {
            var screen = Engine.Screen;
            // Worked out anew on each update, since the window can change its shape at any time.
            Transform.Position = new LotCamera(Vector3.Zero, screen.IsLandscape ? MetersInWide : MetersInTall, screen.Aspect).Eye;
            Get<Camera>()!.LookAt(Vector3.Zero);
        }
    }
}
