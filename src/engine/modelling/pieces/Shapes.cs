/*
 * Makes Skia paths for cutting plates, either drawn point by point or combined from simpler ones.
 * Most drawn shapes go through Draw, which lends a builder to a callback and returns the finished
 * path. Ring and Arch subtract a smaller shape from a larger one by Without. Combining yields a
 * new path, whereas Moved changes the one it is given.
 */
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Outlines for <see cref="PlatePieces.Plate"/>; y grows upwards.</summary>
public static class Shapes
{
    /// <summary>A closed line through the points x, y, x, y…</summary>
    public static SKPath Polygon(params ReadOnlySpan<float> coordinates)
    {
        // Copied into an array because a lambda cannot capture a span. An odd last number is
        // ignored: 7 numbers give 3 points.
        var points = new SKPoint[coordinates.Length / 2];
        for (var i = 0; i < points.Length; i++)
            points[i] = new SKPoint(coordinates[i * 2], coordinates[i * 2 + 1]);
        return Draw(path => path.AddPoly(points, close: true));
    }

    /// <summary>A shape written as SVG path data, with y upwards.</summary>
    public static SKPath Drawing(string pathData) => SKPath.ParseSvgPathData(pathData)!;

    public static SKPath Rectangle(float x, float y, float width, float height, float corner = 0) =>
        Draw(path => path.AddRoundRect(new SKRect(x, y, x + width, y + height), corner, corner));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Draw(path => path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));

    public static SKPath Disc(float x, float y, float radius) => Oval(x, y, radius, radius);

    /// <summary>
    /// The hole has to be smaller than the radius, or nothing is left.
    /// </summary>
    public static SKPath Ring(float radius, float hole) => Disc(0, 0, radius).Without(Disc(0, 0, hole));

    public static SKPath Star(int points, float outerRadius, float innerRadius, float turn = 0)
    {
        var corners = new SKPoint[points * 2];
        for (var i = 0; i < corners.Length; i++)
        {
            // The first corner points straight up when turn, in radians, is 0. Five points make
            // ten corners, 36 degrees apart, with outer ones at even numbers.
            var (sine, cosine) = MathF.SinCos(turn + MathF.PI / 2 + i * MathF.PI / points);
            var radius = i % 2 == 0 ? outerRadius : innerRadius;
            corners[i] = new SKPoint(cosine * radius, sine * radius);
        }

        return Draw(path => path.AddPoly(corners, close: true));
    }

    /// <summary>A doorway with a round top, standing on y = 0.</summary>
    public static SKPath Doorway(float width, float height) => Draw(path =>
    {
        path.MoveTo(-width / 2, 0);
        path.LineTo(width / 2, 0);
        path.LineTo(width / 2, height - width / 2);
        // Runs from the right wall over the top to the left one, since positive angles turn
        // towards +y. For width 2 and height 3 the walls end at y = 2 and the top is at 3; a
        // height below half the width would start the arc under the ground.
        path.ArcTo(new SKRect(-width / 2, height - width, width / 2, height), 0, 180, false);
        path.Close();
    });

    /// <summary>The frame around a <see cref="Doorway"/>.</summary>
    public static SKPath Arch(float width, float height, float thickness) =>
        Doorway(width + thickness * 2, height + thickness).Without(Doorway(width, height));

    public static SKPath Without(this SKPath shape, SKPath cut) => shape.Op(cut, SKPathOp.Difference)!;

    public static SKPath With(this SKPath shape, SKPath more) => shape.Op(more, SKPathOp.Union)!;

    /// <summary>
    /// Moves the shape itself and returns it for chaining, so other holders of the same path see it
    /// move too.
    /// </summary>
    public static SKPath Moved(this SKPath shape, float x, float y)
    {
        shape.Offset(x, y);
        return shape;
    }

    static SKPath Draw(Action<SKPathBuilder> shape)
    {
        using var path = new SKPathBuilder();
        shape(path);
        return path.Detach();
    }
}
