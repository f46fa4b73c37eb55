using System.Numerics;

namespace Orvanta.Engine.Tests;

static class LotCameraExtensions
{
    /// <summary>Where a place of the lot is in the picture: (0, 0) top left, (1, 1) bottom right.</summary>
    public static Vector2 ToPicture(this LotCamera camera, Vector3 place)
    {
        var clip = Vector4.Transform(new Vector4(place, 1), camera.ViewProjection);
        return new Vector2(.5f + clip.X / clip.W / 2, .5f - clip.Y / clip.W / 2);
    }
}
