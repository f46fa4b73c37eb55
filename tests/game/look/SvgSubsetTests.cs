/*
 * Feeds SvgSubset.Check small drawings that each hold one unsupported feature, and expects a
 * FormatException whose message names that feature.
 */
using System.Xml.Linq;
using Orvanta.Kinetra.Look;

namespace Orvanta.Game.Tests.Look;

public sealed class SvgSubsetTests
{
    [Theory]
    [InlineData("""<g transform="matrix(1 0 0 1 5 5)"><circle r="9"/></g>""", "matrix(1 0 0 1 5 5)")]
    [InlineData("""<circle r="9" style="fill:#ff0000"/>""", "style")]
    [InlineData("""<rect width="9" height="9" transform="rotate(45)"/>""", "transform")]
    [InlineData("""<g opacity=".5"><circle r="9"/></g>""", "opacity")]
    [InlineData("""<text>Hi</text>""", "<text>")]
    public void What_would_be_painted_wrongly_is_refused_by_name(string content, string named)
    {
        // The fragment inherits the default SVG namespace from this wrapper, so its elements carry
        // the same qualified names as in a complete drawing.
        var drawing = XElement.Parse($"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100">{content}</svg>""");

        var refusal = Assert.Throws<FormatException>(() => SvgSubset.Check(drawing));

        Assert.Contains(named, refusal.Message);
    }
}
