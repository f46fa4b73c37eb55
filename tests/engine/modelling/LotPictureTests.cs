/*
 * Draws small scenes into a bitmap and checks single pixels. ColorAt sends a place of the lot
 * through the same camera that drew the picture, so the tests name places in meters, not pixels.
 * Colors are compared by ratio, which leaves room for the lighting.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine.Tests;

public sealed class LotPictureTests
{
    static readonly LotCamera camera = new(Vector3.Zero, 24);

    [Fact]
    public void A_block_hides_the_lawn_and_throws_its_shadow_away_from_the_sun()
    {
        var scene = new LotScene();
        scene.Ground.Add((MeshBuilder.Build(mesh => mesh.Floor(0, 0, 0, 50, 50, 0xA8CE66)), new Placement(Vector3.Zero)));
        scene.Models.Add((MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, new(3, 4, 3), 0xF0624A)), new Placement(Vector3.Zero)));

        using var picture = LotPicture.Draw(scene, camera, 200, 200);

        var lawn = ColorAt(picture, new(-5, 0, 5));
        // The block reaches 1.5 m from the middle, so this is open lawn beside it.
        var shadow = ColorAt(picture, new(3, 0, -1.5f));
        var block = ColorAt(picture, new(0, 2, 1.5f));
        Assert.True(lawn.Green > lawn.Red && lawn.Red > lawn.Blue);
        Assert.True(shadow.Green < lawn.Green * .85f, $"Shadow {shadow}, lawn {lawn}");
        Assert.True(block.Red > block.Green * 1.5f, $"Block {block}");
    }

    [Fact]
    public void A_figure_stands_where_it_was_put_in_its_own_colors()
    {
        // The box is white and marked with a dye, so the blue can come only from the figure's Top.
        var body = MeshBuilder.Build(mesh => mesh.Box(Vector3.Zero, new(1, 2, 1), new(255, 255, 255, (Surface)Dye.Top)));
        var scene = new LotScene();
        var blue = ((Paint)0x2040FF).Packed;
        // A cosine of 1 with the sine left at 0 means no turn; left out, the cosine would be 0
        // too.
        scene.Figures.Add((body, new FigureInstance { Position = new(4, 0, -2), Scale = 1, YawCosine = 1, Top = blue }));

        using var picture = LotPicture.Draw(scene, camera, 200, 200);

        var figure = ColorAt(picture, new(4, 1, -1.5f));
        Assert.True(figure.Blue > figure.Red * 2, $"Figure {figure}");
    }

    static SKColor ColorAt(SKBitmap picture, Vector3 place)
    {
        var point = camera.ToPicture(place);
        return picture.GetPixel((int)(point.X * picture.Width), (int)(point.Y * picture.Height));
    }
}
