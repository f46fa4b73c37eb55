/*
 * Rasterizes meshes into a square grid that keeps the greatest height for each cell. Draw has to
 * run before the readers, since an untouched cell holds only Nothing. ToGrid turns a place into
 * the units that the readers expect; HighestAt and IsFlat then serve the soft light on the ground,
 * and LightAt the hard-edged shadows. The cells lie in native memory, so the map must outlive its
 * last reader and then be disposed.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>The highest thing over every spot of a square of ground, seen along the sun or from straight above.</summary>
sealed class HeightMap(Matrix4x4 projection, int size) : IDisposable
{
    const int RowsPerBand = 64;
    const float Nothing = -100;

    readonly NativeArray<float> heights = new(size * size, Nothing);

    public int Size => size;

    public void Draw(PlacedMesh[] casters, ParallelOptions workers)
    {
        // ToArray projects the corners once, before the bands start; left lazy, the query would
        // run again for every band.
        var outlines = casters.Select(caster => (caster.Mesh, Corners: ToGrid(caster))).ToArray();
        // A band writes only its own rows, so no two threads touch the same cell. The division
        // rounds up to keep a shorter last band: 100 rows make two, 0 to 63 and 64 to 99.
        Parallel.For(0, (size + RowsPerBand - 1) / RowsPerBand, workers, band =>
        {
            foreach (var (mesh, corners) in outlines)
                Draw(mesh.Indices, corners, band * RowsPerBand, Math.Min(size, (band + 1) * RowsPerBand));
        });
    }

    /// <summary>Column, row and height of a place.</summary>
    public Vector3 ToGrid(Vector3 place)
    {
        var p = Vector3.Transform(place, projection);
        return new Vector3((p.X + 1) / 2 * size, (p.Y + 1) / 2 * size, (1 - p.Z) / 2 * LotLight.ShadowHeight);
    }

    public float HighestAt(float column, float row)
    {
        int x = (int)column, y = (int)row;
        // Beyond the edge the answer is Nothing, so ground off the map counts as open and lit.
        return x >= 0 && y >= 0 && x < size && y < size ? heights[y * size + x] : Nothing;
    }

    /// <summary>True when nothing in a square of the map is higher than <paramref name="height"/>.</summary>
    public bool IsFlat(float column, float row, float side, float height)
    {
        // A square wholly off the map is clamped to an empty one and counts as flat.
        int left = Math.Clamp((int)column, 0, size), right = Math.Clamp((int)(column + side) + 1, 0, size);
        int top = Math.Clamp((int)row, 0, size), bottom = Math.Clamp((int)(row + side) + 1, 0, size);
        for (var y = top; y < bottom; y++)
        {
            if (heights.Span.Slice(y * size + left, right - left).ContainsAnyInRange(height, float.MaxValue))
                return false;
        }

        return true;
    }

    /// <summary>How much of the light reaches a place: 0 behind something higher, in between along the edge of a shadow.</summary>
    public float LightAt(Vector3 grid)
    {
        // Cell middles lie at halves: 10.5 becomes 10 and asks cell 10 alone, while 11 becomes
        // 10.5 and takes half from each of cells 10 and 11. Blended are the four yes-or-no
        // answers, not the heights.
        float column = grid.X - .5f, row = grid.Y - .5f;
        int x = (int)MathF.Floor(column), y = (int)MathF.Floor(row);
        float right = column - x, down = row - y;
        return (1 - down) * ((1 - right) * IsLit(x, y, grid.Z) + right * IsLit(x + 1, y, grid.Z))
            + down * ((1 - right) * IsLit(x, y + 1, grid.Z) + right * IsLit(x + 1, y + 1, grid.Z));
    }

    public void Dispose() => heights.Dispose();

    float IsLit(int x, int y, float height) => HighestAt(x, y) <= height ? 1 : 0;

    Vector3[] ToGrid(PlacedMesh caster)
    {
        var corners = new Vector3[caster.Positions.Length];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = ToGrid(caster.Positions[i]);
        return corners;
    }

    void Draw(ReadOnlySpan<ushort> indices, Vector3[] corners, int top, int end)
    {
        for (var corner = 0; corner < indices.Length; corner += 3)
        {
            Vector3 a = corners[indices[corner]], b = corners[indices[corner + 1]], c = corners[indices[corner + 2]];
            var triangle = new FlatTriangle(new(a.X, a.Y), new(b.X, b.Y), new(c.X, c.Y));
            var slope = triangle.Spread(new(a.Z), new(b.Z), new(c.Z));
            for (var row = Math.Max(top, triangle.FirstRow); row < Math.Min(end, triangle.EndRow); row++)
            {
                var (start, stop) = triangle.ColumnsIn(row, size);
                var height = slope.At(start, row).X;
                // Taking the maximum makes the result independent of the order of triangles and
                // casters.
                for (var i = row * size + start; i < row * size + stop; i++, height += slope.Across.X)
                    heights[i] = MathF.Max(heights[i], height);
            }
        }
    }
}
