/*
 * Rasterizes projected meshes into a strip of the enlarged picture, with a depth test for each
 * pixel. Draw skips meshes and triangles that miss the strip, steps the corner values across each
 * row and shades a pixel only if it is nearer than what is there. Rows are counted from the top of
 * the picture while drawing, but from the top of the strip in the indexer. The maps and the ground
 * light are only read and belong to the caller; the two buffers are the band's own.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Some rows of the picture while they are drawn. Bands know nothing of each other, so they are drawn side by side.</summary>
sealed class ScreenBand : IDisposable
{
    readonly int width, top, rows;
    readonly HeightMap shadows;
    readonly GroundLight ground;
    readonly LotLight light;
    readonly NativeArray<float> nearest;
    readonly NativeArray<Vector3> colors;

    public ScreenBand(int width, int top, int rows, HeightMap shadows, GroundLight ground, LotLight light)
    {
        this.width = width;
        this.top = top;
        this.rows = rows;
        this.shadows = shadows;
        this.ground = ground;
        this.light = light;
        // Depth is kept as one over the distance, so 0 means endlessly far and anything in front
        // of the camera beats it. Pixels that nothing covers keep the haze as their background.
        nearest = new NativeArray<float>(width * rows, 0);
        colors = new NativeArray<Vector3>(width * rows, light.Haze);
    }

    public Vector3 this[int column, int row] => colors[row * width + column];

    public void Draw(ScreenMesh mesh)
    {
        if (mesh.Bottom < top || mesh.Top > top + rows)
            return;

        var indices = mesh.Mesh.Indices;
        for (var i = 0; i < indices.Length; i += 3)
            Draw(mesh.Corners[indices[i]], mesh.Corners[indices[i + 1]], mesh.Corners[indices[i + 2]], mesh.Light);
    }

    public void Dispose()
    {
        nearest.Dispose();
        colors.Dispose();
    }

    void Draw(in ScreenCorner a, in ScreenCorner b, in ScreenCorner c, LightSource source)
    {
        var triangle = new FlatTriangle(a.Pixel, b.Pixel, c.Pixel);
        var isTurnedAway = triangle.Area >= 0;
        // There is no clipping: a triangle with even one corner behind the camera is dropped
        // whole, as are those without area.
        if (isTurnedAway || a.Ambient.W <= 0 || b.Ambient.W <= 0 || c.Ambient.W <= 0)
            return;

        int first = Math.Max(top, triangle.FirstRow), end = Math.Min(top + rows, triangle.EndRow);
        if (first >= end)
            return;

        var ambient = triangle.Spread(a.Ambient, b.Ambient, c.Ambient);
        var sun = triangle.Spread(a.Sun, b.Sun, c.Sun);
        var shadow = triangle.Spread(a.Shadow, b.Shadow, c.Shadow);
        for (var row = first; row < end; row++)
        {
            var (start, stop) = triangle.ColumnsIn(row, width);
            Vector4 ambientHere = ambient.At(start, row), sunHere = sun.At(start, row), shadowHere = shadow.At(start, row);
            var pixel = (row - top) * width + start;
            for (var column = start; column < stop; column++, pixel++)
            {
                // Strictly greater, so at equal depth the earlier triangle stays.
                if (ambientHere.W > nearest[pixel])
                {
                    nearest[pixel] = ambientHere.W;
                    colors[pixel] = Shade(ambientHere, sunHere, shadowHere, source);
                }

                // The steps are taken for hidden pixels too, or the values would lag behind the
                // column.
                ambientHere += ambient.Across;
                sunHere += sun.Across;
                shadowHere += shadow.Across;
            }
        }
    }

    Vector3 Shade(Vector4 ambient, Vector4 sun, Vector4 shadow, LightSource source)
    {
        // Undoes the division by distance: light of .6 at distance 20 arrives as .03 with W = .05,
        // and .03 * 20 is .6 again. Afterwards sun.W and shadow hold true map coordinates.
        var distance = 1 / ambient.W;
        ambient *= distance;
        sun *= distance;
        shadow *= distance;
        // Haze is limited here and not at the corners, because a clamped value no longer changes
        // evenly across a triangle.
        return Vector3.Lerp(Light(ambient, sun, shadow, source), light.Haze, Math.Clamp(shadow.Z, 0, LotLight.HazeLimit));
    }

    Vector3 Light(Vector4 ambient, Vector4 sun, Vector4 shadow, LightSource source)
    {
        switch (source)
        {
            case LightSource.Sun:
                return (ambient + sun * shadows.LightAt(new(sun.W, shadow.X, shadow.Y))).AsVector3();
            case LightSource.Ground:
                var lying = ground.At(sun.W, shadow.X);
                // Dividing by the sky's light leaves roughly the bare color of level ground, which
                // the lamps then light instead.
                var underLamps = ambient.AsVector3() / light.Sky * LotLight.Lamplight;
                return Vector3.Lerp((ambient + sun * lying.X).AsVector3(), underLamps, (1 - lying.Z) * light.Lamps) * lying.Y;
            default:
                // A figure's sun and lamps are already mixed into its ambient light.
                return ambient.AsVector3();
        }
    }
}
