using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// The summer morning over the lot: one sun, a lilac sky and warm light from the ground. Every renderer takes its light
/// from here, so that a screenshot without a window looks like the game. Colors are 0 to 1 and added as they are shown.
/// </summary>
public static class LotLight
{
    /// <summary>Half the side of the square of ground that has shadows, and the height up to which things cast them.</summary>
    public const float ShadowReach = 122, ShadowHeight = 32;

    /// <summary>Haze begins at this many camera distances, grows over the next few and never hides all.</summary>
    public const float HazeStart = 1.25f, HazeLength = 2.6f, HazeLimit = .62f;

    public static readonly Vector3 ToSun = Vector3.Normalize(new(-.70f, 1, .52f));

    public static readonly Vector3 Sun = new(.60f, .54f, .38f);
    public static readonly Vector3 Sky = new(.68f, .68f, .80f);
    public static readonly Vector3 Bounce = new(.68f, .61f, .66f);
    public static readonly Vector3 Haze = new(.84f, .93f, .97f);

    /// <summary>
    /// Projects along the sun onto the ground: the shadow map is the square of ground around <paramref name="center"/>,
    /// its depth is height. No texel is wasted and a bias is a length. The projection mirrors, so draw it without culling.
    /// </summary>
    public static Matrix4x4 ShadowMatrix(Vector3 center, float reach = ShadowReach) =>
        DropAlong(ToSun.X / ToSun.Y, ToSun.Z / ToSun.Y, center, reach);

    /// <summary>The same square seen from straight above, for the soft shade between buildings.</summary>
    public static Matrix4x4 OverheadMatrix(Vector3 center, float reach = ShadowReach) => DropAlong(0, 0, center, reach);

    static Matrix4x4 DropAlong(float slopeX, float slopeZ, Vector3 center, float reach) => new(
        1 / reach, 0, 0, 0,
        -slopeX / reach, -slopeZ / reach, -2 / ShadowHeight, 0,
        0, 1 / reach, 0, 0,
        -center.X / reach, -center.Z / reach, 1, 1);
}
