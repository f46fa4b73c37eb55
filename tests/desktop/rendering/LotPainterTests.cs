/*
 * Compares the lot as the window shows it with the picture that LotPicture draws of the same
 * scene, at several hours. The scene is drawn in a TestWindow first, then captured at the engine's
 * current time and painted through the same camera at the same size. Both are cut into square
 * tiles, and the mean colors of each pair of tiles have to be close.
 */
using System.Numerics;

namespace Orvanta.Desktop.Tests.Rendering;

/// <summary>The lot is lit twice: by the window's shaders, and by the painter of pictures, which needs no window.</summary>
[Collection("Window")]
public sealed class LotPainterTests
{
    /// <summary>
    /// A mean over 20 * 20 = 400 pixels evens out small differences at edges that single pixels
    /// would show.
    /// </summary>
    const int Tile = 20;

    /// <summary>Edges differ by up to 9 of 255, and the shadows of people, which are plain blobs in the window, by some 20.</summary>
    const float Tolerance = 25;

    [Theory]
    [InlineData(5.5f)]
    [InlineData(12)]
    [InlineData(20.5f)]
    [InlineData(23)]
    public void A_picture_looks_like_the_window_at_any_hour(float hour)
    {
        using var window = new TestWindow();
        var (engine, width, height) = (window.Engine, (int)window.Engine.Screen.Width, (int)window.Engine.Screen.Height);
        // The shaders take the hour as a part of the day: 12 becomes .5.
        engine.World.ShaderValues["_CyclePosition"] = new(hour / 24);
        window.AddGround();
        AddThings(window);
        window.Draw(5);

        using var picture = LotPicture.Draw(engine.World.Capture(engine.Time.Now), engine.World.Camera!.LotView, width, height);

        // The window counts rows from below and the picture from above, hence height - 1 - row.
        // What does not fill a whole tile at the right or lower edge is left out.
        var differences =
            from x in Enumerable.Range(0, width / Tile)
            from y in Enumerable.Range(0, height / Tile)
            let shown = MeanOf(x, y, (column, row) => ToVector(window.ColorAt(column, height - 1 - row)))
            let painted = MeanOf(x, y, (column, row) => ToVector(picture.GetPixel(column, row)))
            where Vector3.Distance(shown, painted) > Tolerance
            select $"At {x * Tile}, {y * Tile} the window shows {shown:F0} and the picture {painted:F0}";
        // The query runs only here, and stops at the fifth difference, which keeps the message
        // short.
        Assert.Empty(differences.Take(5));
    }

    /// <summary>A block of each surface, a lamp, and people near it and far from it.</summary>
    static void AddThings(TestWindow window)
    {
        var surfaces = Enum.GetValues<Surface>();
        for (var i = 0; i < surfaces.Length; i++)
        {
            var block = MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, new(4), ((Paint)0xD08060).On(surfaces[i])));
            // Three blocks in a row: the fifth, i = 4, stands at (4 % 3 - 1) * 9 = 0 and (4 / 3 -
            // 1) * 11 = 0.
            window.Add("Block", new ModelRenderer { Mesh = block }, new((i % 3 - 1) * 9, 0, (i / 3 - 1) * 11));
        }
        var lamp = MeshBuilder.Build(mesh =>
        {
            mesh.Box(Vector3.Zero, new(.2f, 3, .2f), 0x4B3470);
            mesh.Mark(Mesh.LampPool, default, new(7), default);
        });
        window.Add("Lamp", new ModelRenderer { Mesh = lamp }, new(5, 0, 7));
        var body = MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, new(.8f, 2, .8f), new(255, 255, 255, (Surface)Dye.Top)));
        var look = new FigureInstance { Scale = 1, Top = ((Paint)0x60A0D0).Packed };
        // From the lamp at (5, 7) one person is about 9 away and the other about 2, with 7 given
        // for the lamp's pool.
        foreach (var along in (float[])[-4, 4])
            window.Add("Person", new FigureRenderer { Body = body, Look = look, Pose = (ref _, _, _) => { } }, new(along, 0, 5));
    }

    static Vector3 ToVector(Raylib_cs.Color color) => new(color.R, color.G, color.B);

    static Vector3 ToVector(SkiaSharp.SKColor color) => new(color.Red, color.Green, color.Blue);

    /// <summary>
    /// Walks through the tile row by row: in tile (2, 1), i = 45 is column 40 + 5 and row 20 + 2.
    /// </summary>
    static Vector3 MeanOf(int x, int y, Func<int, int, Vector3> colorAt)
    {
        var sum = Vector3.Zero;
        for (var i = 0; i < Tile * Tile; i++)
            sum += colorAt(x * Tile + i % Tile, y * Tile + i / Tile);
        return sum / (Tile * Tile);
    }
}
