/*
 * Turns a shape element into a path, and reads the numbers in attributes for the whole drawing
 * code. Outline picks a builder by tag, and each builder takes its measures through Number or
 * Numbers. Bad input ends in an exception instead of a guessed shape, while absent measures count
 * as 0.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The outlines that a drawing may use.</summary>
static class SvgShapes
{
    static readonly char[] separators = [' ', ',', '\n', '\r', '\t'];

    /// <summary>
    /// The path is new on each call and belongs to the caller, who disposes it.
    /// </summary>
    public static SKPath Outline(XElement shape)
    {
        var path = shape.Name.LocalName switch
        {
            "path" => SKPath.ParseSvgPathData(shape.Attribute("d")?.Value ?? ""),
            "rect" => Rectangle(shape),
            "circle" => Ellipse(shape, shape.Number("r"), shape.Number("r")),
            "ellipse" => Ellipse(shape, shape.Number("rx"), shape.Number("ry")),
            "polygon" => Polygon(shape),
            _ => null,
        };
        // Reached for an unknown tag, and also for a path whose data can't be parsed, since Skia
        // answers that with null.
        if (path is null)
            throw new FormatException($"<{shape.Name.LocalName}> is no shape that can be painted.");
        if (shape.Attribute("fill-rule")?.Value == "evenodd")
            path.FillType = SKPathFillType.EvenOdd;
        return path;
    }

    /// <summary>
    /// The fallback serves only an absent attribute; "50%" or "10px" throws. The invariant culture
    /// keeps "1.5" the same number on every machine.
    /// </summary>
    public static float Number(this XElement element, string attribute, float otherwise = 0) =>
        element.Attribute(attribute) is { } found ? float.Parse(found.Value, CultureInfo.InvariantCulture) : otherwise;

    /// <summary>
    /// "0 0, 24 24" gives four numbers. Signs don't separate, so "10-5" throws.
    /// </summary>
    public static float[] Numbers(string text) =>
        Array.ConvertAll(
            text.Split(separators, StringSplitOptions.RemoveEmptyEntries),
            part => float.Parse(part, CultureInfo.InvariantCulture));

    static SKPath Rectangle(XElement shape)
    {
        var bounds = SKRect.Create(shape.Number("x"), shape.Number("y"), shape.Number("width"), shape.Number("height"));
        // At most half the shorter side: a box of 40 by 20 with rx 15 gets 10.
        var radius = Math.Min(shape.Number("rx"), Math.Min(bounds.Width, bounds.Height) / 2);
        using var path = new SKPathBuilder();
        path.AddRoundRect(bounds, radius, radius);
        return path.Detach();
    }

    static SKPath Ellipse(XElement shape, float radiusX, float radiusY)
    {
        var x = shape.Number("cx");
        var y = shape.Number("cy");
        using var path = new SKPathBuilder();
        path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
        return path.Detach();
    }

    static SKPath Polygon(XElement shape)
    {
        var numbers = Numbers(shape.Attribute("points")?.Value ?? "");
        // Whole pairs only: seven numbers make three corners, and the last is dropped.
        var corners = new SKPoint[numbers.Length / 2];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = new SKPoint(numbers[i * 2], numbers[i * 2 + 1]);
        return RoundedPolygon(corners, shape.Number("data-round"));
    }

    /// <summary>A polygon whose corners are cut by a soft curve that begins so far from the corner.</summary>
    static SKPath RoundedPolygon(SKPoint[] corners, float round)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            // The remainder closes the ring: the first of four corners has the fourth before it.
            // With round 0 both points fall on the corner, which stays sharp.
            var before = Towards(corner, corners[(i + corners.Length - 1) % corners.Length], round);
            var after = Towards(corner, corners[(i + 1) % corners.Length], round);
            if (i == 0)
                path.MoveTo(before);
            else
                path.LineTo(before);
            path.QuadTo(corner, after);
        }
        path.Close();
        return path.Detach();
    }

    static SKPoint Towards(SKPoint from, SKPoint to, float distance)
    {
        var length = SKPoint.Distance(from, to);
        // Never past the middle of a side, so the curves of two neighbors can't overlap: on a side
        // of 10, a distance of 8 becomes 5. Two equal points give 0 instead of a division by zero.
        var share = length > 0 ? Math.Min(distance / length, .5f) : 0;
        return new SKPoint(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);
    }
}
