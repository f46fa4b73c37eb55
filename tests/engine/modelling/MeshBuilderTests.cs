/*
 * Builds small meshes and checks their geometry: nested places, plates cut from SVG paths, and the
 * order in which SortedTowards puts triangles. That method returns all indices, those of the
 * triangles facing the eye first, and how many indices these are. Each test compares with values
 * worked out by hand or with properties that hold for any right result.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine.Tests;

public sealed class MeshBuilderTests
{
    static readonly Paint red = 0xFF0000;

    [Fact]
    public void Places_nest_and_end()
    {
        var mesh = MeshBuilder.Build(builder =>
        {
            using (builder.At(10, 0, 0, yaw: 90))
            {
                using (builder.At(0, 0, 2, scale: 2))
                    builder.Add(new(0, 1, 1), Vector3.UnitZ, red);
            }

            builder.Add(Vector3.Zero, Vector3.UnitZ, red);
        });

        // The inner place turns (0, 1, 1) into (0, 2, 2) and then (0, 2, 4); the outer one turns
        // that to (4, 2, 0) and moves it to (14, 2, 0). The second vertex stays at zero because
        // both places have ended.
        Assert.True(Vector3.Distance(new(14, 2, 0), mesh.Vertices[0].Position) < 1e-4f);
        Assert.True(Vector3.Distance(Vector3.UnitX, mesh.Vertices[0].Normal) < .01f);
        Assert.Equal(Vector3.Zero, mesh.Vertices[1].Position);
    }

    /// <summary>
    /// The areas are outlines less holes: the second shape is 4 x 4 - 1 = 15. The last one has two
    /// separate outlines, 1 + 2 = 3.
    /// </summary>
    public static TheoryData<string, float> Shapes_and_their_areas => new()
    {
        { "M0 0 L4 0 L4 3 L0 3 Z", 12 },
        { "M0 0 L4 0 L4 4 L0 4 Z M1 1 L1 2 L2 2 L2 1 Z", 15 },
        { "M0 0 L6 0 L6 3 L0 3 Z M1 1 L1 2 L2 2 L2 1 Z M4 1 L4 2 L5 2 L5 1 Z", 16 },
        { "M0 0 L3 0 L3 6 L0 6 Z M1 1 L1 2 L2 2 L2 1 Z M1 4 L1 5 L2 5 L2 4 Z", 16 },
        { "M0 0 L4 0 L4 4 L3 4 L3 1 L1 1 L1 4 L0 4 Z", 10 },
        { "M0 0 L1 0 L1 1 L0 1 Z M3 0 L5 0 L5 1 L3 1 Z", 3 },
    };

    [Theory]
    [MemberData(nameof(Shapes_and_their_areas))]
    public void A_plate_covers_its_shape_once_and_leaves_its_holes_open(string path, float area)
    {
        var mesh = MeshBuilder.Build(builder => builder.Plate(SKPath.ParseSvgPathData(path)!, 0, red));

        var covered = 0f;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            Vector3 a = mesh.Vertices[mesh.Indices[i]].Position, b = mesh.Vertices[mesh.Indices[i + 1]].Position;
            // The cross product's Z is twice the triangle's area, and positive only if it faces
            // +Z. Overlaps or filled holes would make the sum too large, gaps too small.
            var twice = Vector3.Cross(b - a, mesh.Vertices[mesh.Indices[i + 2]].Position - a).Z;
            Assert.True(twice > 0, "A triangle faces away.");
            covered += twice / 2;
        }

        Assert.Equal(area, covered, 1e-3);
    }

    [Fact]
    public void Triangles_that_face_the_eye_come_first()
    {
        var box = MeshBuilder.Build(builder => builder.Box(Vector3.Zero, new(2, 2, 2), red, 0, underside: true));

        var (indices, facing) = box.SortedTowards(LotCamera.TowardsEye);

        Assert.Equal(box.Indices.Length, indices.Length);
        // The eye sees three of the box's six sides, each of two triangles, or 6 indices.
        Assert.Equal(3 * 6, facing);
        Assert.All(indices[..facing], index => Assert.True(Vector3.Dot(box.Vertices[index].Normal, LotCamera.TowardsEye) > 0));
    }

    [Fact]
    public void Of_those_the_nearest_come_first()
    {
        const int boxes = 8;
        var row = MeshBuilder.Build(builder =>
        {
            // The boxes are added farthest first, then nearest, then middle, so keeping the order
            // of building would fail.
            foreach (var place in (float[])[-4, 4, 0])
                for (var i = 0; i < boxes; i++)
                    builder.Box(LotCamera.TowardsEye * place, new(1), red);
        });

        var (indices, facing) = row.SortedTowards(LotCamera.TowardsEye);

        // Sorted, both lists must match, so no index is lost or doubled.
        Assert.Equal(row.Indices.ToArray().Order(), indices.Order());
        // Each of the three places has equally many facing indices, so a third of them is one
        // place.
        var nearness = indices[..facing].Select(index => Vector3.Dot(row.Vertices[index].Position, LotCamera.TowardsEye)).Chunk(facing / 3);
        Assert.All(nearness.Zip(nearness.Skip(1)), pair => Assert.True(pair.First.Min() > pair.Second.Max()));
    }
}
