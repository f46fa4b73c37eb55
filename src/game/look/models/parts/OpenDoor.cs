using System.Collections.Concurrent;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What is seen of a door that stands open, in front of the shut one that is painted on its house.</summary>
public static class OpenDoor
{
    /// <summary>Marks the doors of a house: the middle of the sill, width and height, and the leaves' color.</summary>
    public const string Mark = "door";

    static readonly ConcurrentDictionary<(float, float, Paint), Mesh> halls = new(), leaves = new();

    /// <summary>The dim hall behind the door.</summary>
    public static Mesh GetHall(float width, float height) => halls.GetOrAdd((width, height, Plum), size => MeshBuilder.Build(mesh =>
        mesh.Panel(0, .02f, .03f, size.Item1, size.Item2, Gold.Dim(.25f), Plum)));

    /// <summary>One leaf. It turns about x = 0 and reaches to the right, with a width below 0 to the left.</summary>
    public static Mesh GetLeaf(float width, float height, Paint paint) =>
        leaves.GetOrAdd((width, height, paint), leaf => MeshBuilder.Build(mesh =>
        {
            using var middle = mesh.At(leaf.Item1 / 2, 0, .06f);
            var wide = MathF.Abs(leaf.Item1);
            mesh.Box(new(0, .02f, 0), new(wide, leaf.Item2, .08f), leaf.Item3);
            mesh.Pane(0, leaf.Item2 * .28f, wide * .64f, leaf.Item2 * .62f);
        }));
}
