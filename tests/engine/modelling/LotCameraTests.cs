/*
 * Projects two points 40 meters apart around the focus and checks that they span the picture's
 * shorter side exactly, upright or wide.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public sealed class LotCameraTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void The_shorter_side_of_the_picture_shows_the_meters_asked_for(int width, int height)
    {
        var camera = new LotCamera(new Vector3(5, 0, -3), 40, width / (float)height);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, LotCamera.TowardsEye));
        // An upright picture is measured along its width, a wide one along its height.
        var across = width < height ? right : Vector3.Cross(LotCamera.TowardsEye, right);

        var start = camera.ToPicture(camera.Focus - across * 20);
        var end = camera.ToPicture(camera.Focus + across * 20);

        Assert.Equal(1, Vector2.Distance(start, end), 1e-3);
    }
}
