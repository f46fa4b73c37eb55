using System.Numerics;

namespace Orvanta.Engine.Tests;

public sealed class LotCameraTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void The_shorter_side_of_the_picture_shows_the_metres_asked_for(int width, int height)
    {
        var camera = new LotCamera(new Vector3(5, 0, -3), 40, width / (float)height);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, LotCamera.TowardsEye));
        var across = width < height ? right : Vector3.Cross(LotCamera.TowardsEye, right);

        var start = camera.ToPicture(camera.Focus - across * 20);
        var end = camera.ToPicture(camera.Focus + across * 20);

        Assert.Equal(1, Vector2.Distance(start, end), 1e-3);
    }

    [Theory]
    [InlineData(.5f, .5f)]
    [InlineData(.1f, .9f)]
    [InlineData(.85f, .2f)]
    public void A_tap_finds_the_ground_that_is_seen_there(float x, float y)
    {
        var camera = new LotCamera(new Vector3(12, 0, 7), 55, 1.7f);

        var ground = camera.ToGround(new Vector2(x, y));

        Assert.Equal(0, ground.Y, 1e-3);
        Assert.True(Vector2.Distance(new Vector2(x, y), camera.ToPicture(ground)) < 1e-4f);
    }
}
