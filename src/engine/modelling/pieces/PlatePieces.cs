using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Flat shapes cut out of a board: letters, stars, arches and painted scenery.</summary>
public static class PlatePieces
{
    static readonly Lazy<SKTypeface> signFont =
        new(() => SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "Roboto-Black.ttf")));

    /// <summary>Cuts the shape, whose y grows upwards, out of a board that faces +z and stands on the plane z = 0.</summary>
    public static void Plate(
        this MeshBuilder mesh, SKPath shape, float depth, Paint face, Paint? side = null, bool hasBack = false)
    {
        var edge = side ?? face.Dim(.22f);
        var outline = Outline.Of(shape);
        foreach (var (points, triangles) in outline.Triangulate())
        {
            AddFace(mesh, points, triangles, depth, 1, face);
            if (hasBack)
                AddFace(mesh, points, triangles, 0, -1, edge);
        }

        if (depth <= 0)
            return;
        foreach (var ring in outline.Rings)
        {
            var previous = ring[^1];
            foreach (var point in ring)
            {
                mesh.Quad(new(previous, 0), new(point, 0), new(point, depth), new(previous, depth), edge);
                previous = point;
            }
        }
    }

    /// <summary>
    /// Raised capitals in the middle of x = 0, standing on y = 0. Text wider than <paramref name="room"/> shrinks; returns how
    /// wide it has become.
    /// </summary>
    public static float Letters(
        this MeshBuilder mesh, string text, float height, float depth, Paint face, Paint? side = null, float spacing = .05f,
        float room = float.MaxValue)
    {
        const float fontSize = 100, capitalHeight = 71.1f;
        using var font = new SKFont(signFont.Value, fontSize);
        using var line = new SKPathBuilder();
        var x = 0f;
        foreach (var letter in text)
        {
            using var glyph = font.GetTextPath(letter.ToString(), new SKPoint(x, 0));
            line.AddPath(glyph);
            x += font.MeasureText(letter.ToString()) + spacing * fontSize;
        }

        var length = x - spacing * fontSize;
        var scale = MathF.Min(height / capitalHeight, room / length);
        var width = length * scale;
        using var glyphs = line.Detach();
        glyphs.Transform(new SKMatrix(scale, 0, -width / 2, 0, -scale, 0, 0, 0, 1));
        mesh.Plate(glyphs, depth, face, side);
        return width;
    }

    static void AddFace(MeshBuilder mesh, List<Vector2> points, List<int> triangles, float z, int facing, Paint paint)
    {
        var first = mesh.VertexCount;
        foreach (var point in points)
            mesh.Add(new(point, z), new(0, 0, facing), paint);
        for (var i = 0; i < triangles.Count; i += 3)
        {
            var (b, c) = facing > 0 ? (triangles[i + 1], triangles[i + 2]) : (triangles[i + 2], triangles[i + 1]);
            mesh.Triangle(first + triangles[i], first + b, first + c);
        }
    }
}
