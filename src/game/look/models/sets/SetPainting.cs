using SkiaSharp;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What is painted on or fixed to the two walls of a set. Heights count from the set's own ground.</summary>
static class SetPainting
{
    const float LayerStep = .11f;

    /// <summary>In front of the back wall: x from -7 to 7. Higher layers stand farther forward.</summary>
    public static MeshBuilder.Scope OnBackWall(this MeshBuilder mesh, int layer = 0) => mesh.At(0, 0, -6.36f + layer * LayerStep);

    /// <summary>In front of the left wall: x from -4, next to the audience, to 4 in the corner.</summary>
    public static MeshBuilder.Scope OnSideWall(this MeshBuilder mesh, int layer = 0) =>
        mesh.At(-7.1f + layer * LayerStep, 0, -2.1f, 90);

    /// <summary>A cut-out on the back wall.</summary>
    public static void Cutout(this MeshBuilder mesh, SKPath shape, Paint paint, int layer = 0)
    {
        using var wall = mesh.OnBackWall(layer);
        mesh.Plate(shape, LayerStep - .02f, paint);
    }

    /// <summary>Hills, rocks or treetops along both walls: heights at even steps.</summary>
    public static void PaintRidge(this MeshBuilder mesh, Paint paint, int layer, params ReadOnlySpan<float> heights)
    {
        using (mesh.OnBackWall(layer))
            mesh.Plate(Ridge(heights, 14), LayerStep - .02f, paint);
        using (mesh.OnSideWall(layer))
            mesh.Plate(Ridge(heights, 8), LayerStep - .02f, paint.Dim(.06f));
    }

    public static void PaintMoon(this MeshBuilder mesh, float x, float y, float radius, Paint paint)
    {
        mesh.Cutout(Shapes.Disc(x, y, radius * 1.3f), paint.Mix(Violet, .45f).On(Surface.Scenery));
        mesh.Cutout(Shapes.Disc(x, y, radius), paint.On(Surface.Glow), 1);
    }

    public static void PaintStars(this MeshBuilder mesh, int count, int seed = 4)
    {
        var random = new Random(seed);
        using var star = Shapes.Star(4, 1.6f, .5f);
        for (var i = 0; i < count; i++)
        {
            using var wall = i % 4 == 3 ? mesh.OnSideWall() : mesh.OnBackWall();
            var width = i % 4 == 3 ? 7.4f : 13.4f;
            using var place = mesh.At(
                (random.NextSingle() - .5f) * width, 2.2f + random.NextSingle() * 4.7f, .02f, scale: .07f + random.NextSingle() * .11f);
            mesh.Plate(star, 0, WarmLight);
        }
    }

    /// <summary>A row of towers with lit windows along both walls.</summary>
    public static void PaintSkyline(this MeshBuilder mesh, Paint towers, Paint windows, int seed, float height = 4.6f)
    {
        var random = new Random(seed);
        using (mesh.OnBackWall())
            AddTowers(mesh, random, 9, 14, height, towers, windows);
        using (mesh.OnSideWall())
            AddTowers(mesh, random, 5, 8, height, towers.Dim(.08f), windows);
    }

    static void AddTowers(MeshBuilder mesh, Random random, int count, float span, float height, Paint towers, Paint windows)
    {
        var width = span / count;
        for (var i = 0; i < count; i++)
        {
            var x = (i + .5f) * width - span / 2;
            var top = height * (.5f + random.NextSingle() * .75f);
            mesh.Panel(x, 0, .03f + i % 2 * .03f, width * 1.08f, top, towers.Mix(Plum, i % 3 * .12f), towers.Lift(.08f));
            for (var window = 0; window < 6; window++)
            {
                if (random.Next(3) > 0)
                    mesh.Panel(x + (window % 2 - .5f) * width * .42f, top - .7f - window / 2 * .75f, .08f, width * .22f, .36f, windows);
            }
        }
    }

    static SKPath Ridge(ReadOnlySpan<float> heights, float width)
    {
        var points = new float[heights.Length * 2 + 4];
        (points[0], points[1], points[2], points[3]) = (width / 2, 0, -width / 2, 0);
        for (var i = 0; i < heights.Length; i++)
        {
            points[i * 2 + 4] = Spread(i, heights.Length, width);
            points[i * 2 + 5] = heights[i];
        }

        return Shapes.Polygon(points);
    }
}
