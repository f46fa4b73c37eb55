/*
 * Models a brick house under construction, whose walls and scaffold rise with the level. Build
 * lays the ground and slab, calls AddWall for four walls, has Scaffold put up as many floors as
 * the level, and then adds materials, mixer and barriers. AddWall turns the height tables into
 * rows and leaves the shape of a single brick to AddBrick. The level must be at least 1, because
 * Scaffold divides by its number of floors.
 */
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>A house that is only half there: brick walls behind a scaffold. They grow with the level.</summary>
static class BuildingSite
{
    public const int Levels = 3;

    /// <summary>
    /// Rows of bricks per column at the full level. Eight columns of 1.2 make 9.6, the width of the
    /// slab.
    /// </summary>
    static readonly int[] backWall = [8, 9, 9, 8, 8, 7, 6, 5];
    /// <summary>
    /// The front wall has only three columns, from x = -5.3 to -1.7, so the rest of that side stays
    /// open.
    /// </summary>
    static readonly int[] leftWall = [4, 5, 6, 7, 8, 8], rightWall = [2, 3, 3, 4, 5, 5], frontWall = [5, 4, 3];

    static readonly Paint[] bricks = [Coral.Mix(Peach, .45f), Coral.Mix(Wood, .4f), Coral.Mix(Peach, .22f), Coral.Mix(Peach, .3f)];

    public static void Build(MeshBuilder mesh, int level)
    {
        mesh.Box(default, new(13.8f, .08f, 13.8f), Dirt, .04f, Dirt.Lift(.05f));
        mesh.Box(new(-.6f, .08f, -1.6f), new(9.6f, .4f, 7.6f), Steel.Lift(.25f), .04f);
        AddWall(mesh, -.6f, -5.1f, 0, backWall, level);
        AddWall(mesh, -5.1f, -1.6f, 90, leftWall, level);
        AddWall(mesh, 3.9f, -1.6f, 90, rightWall, level);
        AddWall(mesh, -3.5f, 1.9f, 0, frontWall, level);
        // The block ends the shift before the materials are placed, which count from the middle of
        // the lot.
        using (mesh.At(-.6f, 0, 3.3f))
            Scaffold.Build(mesh, 10.4f, level);
        AddMaterials(mesh);
        AddMixer(mesh);
        foreach (var side in Sides)
            mesh.Barrier(side * 3.6f, 6.7f);
    }

    /// <summary>
    /// Heights scale by whole-number division: a column of 8 has 2, 5 and 8 rows at levels 1, 2 and
    /// 3. A column of 2 would get none at level 1, so one row is the minimum.
    /// </summary>
    static void AddWall(MeshBuilder mesh, float x, float z, float yaw, int[] heights, int level)
    {
        // The walls start at .48, the top of the slab: .08 plus .4.
        using var place = mesh.At(x, .48f, z, yaw);
        for (var column = 0; column < heights.Length; column++)
        {
            // One tall block for the rows that are finished, single bricks only along the ragged top.
            var rows = Math.Max(1, heights[column] * level / Levels);
            // This is the brick's middle: eight columns run from -4.2 to 4.2.
            var left = (column - heights.Length / 2f + .5f) * 1.2f;
            for (var row = 0; row < rows; row++)
            {
                // Odd rows shift by .08. Neighbors beside or above each other differ by 3 modulo 4
                // in the index, so they never share an entry of the four paints.
                AddBrick(mesh, left + (row & 1) * .08f, row * .5f, bricks[(column * 7 + row * 3) % bricks.Length], row == rows - 1);
            }
        }
    }

    /// <summary>Bricks below others need no upper face, and so a quarter of the corners.</summary>
    static void AddBrick(MeshBuilder mesh, float x, float y, Paint paint, bool isTop)
    {
        if (isTop)
        {
            mesh.Box(new(x, y, 0), new(1.16f, .47f, .5f), paint, .04f);
            return;
        }

        foreach (var side in Sides)
        {
            // Half the brick's depth, .25, puts one panel on each face of the wall.
            using var face = mesh.At(x, y, 0, side > 0 ? 0 : 180);
            mesh.Panel(0, 0, .25f, 1.16f, .47f, paint.Dim(.08f), paint);
        }
    }

    static void AddMaterials(MeshBuilder mesh)
    {
        for (var board = 0; board < 4; board++)
            mesh.Box(new(5.5f, .08f + board * .2f, 1.6f), new(1, .18f, 3.4f), Wood.Lift(board % 2 * .12f), .02f);
        for (var row = 0; row < 3; row++)
        {
            // Rows of 3, 2 and 1 shift by half a step, so each block rests on a joint below.
            for (var stack = 0; stack < 3 - row; stack++)
                mesh.Box(new(-5.6f + stack * .66f + row * .33f, .08f + row * .42f, 5.5f), new(.62f, .4f, 1), Coral.Mix(Peach, .25f), .04f);
        }
    }

    static void AddMixer(MeshBuilder mesh)
    {
        using var place = mesh.At(.4f, .1f, 5.8f, 30);
        mesh.Box(new(0, .2f, 0), new(1.4f, .2f, .9f), Ink, .04f);
        using var drum = mesh.At(0, 1.15f, 0, roll: 32);
        mesh.Cylinder(new(0, -.7f, 0), .4f, .6f, Teal, .72f, sides: 10, caps: Caps.Bottom);
        // Starts at -.1 with radius .72, just where the lower cone ends.
        mesh.Cylinder(new(0, -.1f, 0), .72f, .85f, Teal.Lift(.15f), .38f, Ink, 10);
    }
}
