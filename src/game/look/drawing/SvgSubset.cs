/*
 * Checks a drawing against a fixed list of tags and their attributes before anything is painted.
 * Drawing calls it first in its constructor, so DrawingPainter and SvgShapes meet only listed
 * names. Values are left alone, except that a transform must be made of known steps.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Orvanta.Kinetra.Look;

/// <summary>The elements and attributes that drawings may use. Anything else is refused, since it would be painted wrongly.</summary>
public static partial class SvgSubset
{
    /// <summary>
    /// Allowed on the root and on groups too, because DrawingPainter looks for paint among a
    /// shape's ancestors.
    /// </summary>
    static readonly string[] paint = ["fill", "stroke", "stroke-width", "stroke-linecap", "stroke-linejoin"];
    /// <summary>
    /// The added three are read from the shape itself, so on a group they are refused.
    /// </summary>
    static readonly string[] shape = [.. paint, "opacity", "fill-rule", "data-shade"];

    /// <summary>
    /// Names are case-sensitive. A new entry here only lets the name through; the painter must
    /// handle it as well.
    /// </summary>
    static readonly Dictionary<string, string[]> attributesByElement = new()
    {
        ["svg"] = [.. paint, "xmlns", "viewBox", "overflow"],
        ["g"] = [.. paint, "transform", "clip-path"],
        ["path"] = [.. shape, "d"],
        ["rect"] = [.. shape, "x", "y", "width", "height", "rx"],
        ["circle"] = [.. shape, "cx", "cy", "r"],
        ["ellipse"] = [.. shape, "cx", "cy", "rx", "ry"],
        ["polygon"] = [.. shape, "points", "data-round"],
        ["image"] = ["href", "x", "y", "width", "height"],
        ["clipPath"] = [],
        ["linearGradient"] = ["x1", "y1", "x2", "y2"],
        ["stop"] = ["offset", "stop-color", "stop-opacity"],
    };

    /// <exception cref="FormatException">The drawing uses something that isn't supported.</exception>
    public static void Check(XElement root)
    {
        foreach (var element in root.DescendantsAndSelf())
        {
            var tag = element.Name.LocalName;
            if (!attributesByElement.TryGetValue(tag, out var supported))
                throw new FormatException($"<{tag}> is not supported.");
            // An id is welcome on every element, even on clipPath with its empty list.
            foreach (var name in element.Attributes().Select(attribute => attribute.Name.LocalName))
                if (name != "id" && !supported.Contains(name))
                    throw new FormatException($"<{tag}> does not support the attribute \"{name}\".");
            if (element.Attribute("transform")?.Value is { } transform && !SupportedTransforms().IsMatch(transform))
                throw new FormatException($"The transform \"{transform}\" is not supported.");
        }
    }

    /// <summary>
    /// The whole text must match, so "rotate(45) skewX(10)" is refused, and so is a comma between
    /// steps. What stands in the brackets isn't checked here; a bad number throws only when it is
    /// painted.
    /// </summary>
    [GeneratedRegex(@"^(\s*(translate|scale|rotate)\([^)]*\))*\s*$")]
    private static partial Regex SupportedTransforms();
}
