using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// The light over the lot at a time of day: one sun, the sky above, and what the ground throws back. Every renderer takes its light
/// from here, so that a screenshot without a window looks like the game. Colors are 0 to 1 and added as they are shown.
/// </summary>
/// <param name="Haze">What distant things fade into.</param>
/// <param name="Lamps">How much of its light a thing near a lamp takes from there, 0 to 1.</param>
public sealed record LotLight(Vector3 Sun, Vector3 Sky, Vector3 Bounce, Vector3 Haze, float Lamps)
{
    /// <summary>Half the side of the square of ground that has shadows, and the height up to which things cast them.</summary>
    public const float ShadowReach = 122, ShadowHeight = 32;

    /// <summary>Haze begins at this many camera distances, grows over the next few and never hides all.</summary>
    public const float HazeStart = 1.25f, HazeLength = 2.6f, HazeLimit = .62f;

    /// <summary>The warm light of street lamps and behind windows.</summary>
    public static readonly Vector3 Lamplight = new(1.09f, .89f, .58f);

    /// <summary>That of film lamps, in which colors stay what they are by day.</summary>
    public static readonly Vector3 FilmLight = new(1.06f, 1, .90f);

    /// <summary>The same all day, so that no shadow has to move.</summary>
    public static readonly Vector3 ToSun = Vector3.Normalize(new(-.70f, 1, .52f));

    public static readonly LotLight Dawn = new(
        new(.62f, .44f, .36f), new(.66f, .66f, .84f), new(.66f, .58f, .70f), new(.95f, .86f, .90f), Lamps: 0);

    public static readonly LotLight Day = new(
        new(.60f, .54f, .38f), new(.68f, .68f, .80f), new(.68f, .61f, .66f), new(.84f, .93f, .97f), Lamps: 0);

    public static readonly LotLight Evening = new(
        new(.74f, .42f, .16f), new(.62f, .54f, .72f), new(.70f, .50f, .52f), new(.98f, .78f, .66f), Lamps: .7f);

    public static readonly LotLight Night = new(
        new(.18f, .23f, .34f), new(.39f, .44f, .71f), new(.37f, .37f, .57f), new(.34f, .39f, .64f), Lamps: 1);

    /// <summary>Between two of these hours, one light fades into the other.</summary>
    static readonly (float Hour, LotLight Light)[] hours =
        [(0, Night), (4, Night), (5.5f, Dawn), (7, Day), (19, Day), (20.5f, Evening), (22, Night), (24, Night)];

    /// <summary>One for every minute of a day: few, since a new light has the whole lot drawn anew, but too many to see a step.</summary>
    static readonly LotLight[] minutes = [.. Enumerable.Range(0, 24 * 60).Select(minute => Blend(minute / 60f))];

    /// <param name="cyclePosition">0 at midnight, .5 at noon.</param>
    public static LotLight At(float cyclePosition) =>
        minutes[Math.Clamp((int)(cyclePosition * minutes.Length), 0, minutes.Length - 1)];

    /// <summary>
    /// Projects along the sun onto the ground: the shadow map is the square of ground around <paramref name="center"/>,
    /// its depth is height. No texel is wasted and a bias is a length. The projection mirrors, so draw it without culling.
    /// </summary>
    public static Matrix4x4 ShadowMatrix(Vector3 center, float reach = ShadowReach) =>
        DropAlong(ToSun.X / ToSun.Y, ToSun.Z / ToSun.Y, center, reach);

    /// <summary>The same square seen from straight above, for the soft shade between buildings.</summary>
    public static Matrix4x4 OverheadMatrix(Vector3 center, float reach = ShadowReach) => DropAlong(0, 0, center, reach);

    static LotLight Blend(float hour)
    {
        var next = Array.FindIndex(hours, later => hour < later.Hour);
        var ((start, from), (end, to)) = (hours[next - 1], hours[next]);
        // Rounding would make another light of every minute.
        if (from == to)
            return from;
        var share = (hour - start) / (end - start);
        return new LotLight(
            Vector3.Lerp(from.Sun, to.Sun, share), Vector3.Lerp(from.Sky, to.Sky, share), Vector3.Lerp(from.Bounce, to.Bounce, share),
            Vector3.Lerp(from.Haze, to.Haze, share), float.Lerp(from.Lamps, to.Lamps, share));
    }

    static Matrix4x4 DropAlong(float slopeX, float slopeZ, Vector3 center, float reach) => new(
        1 / reach, 0, 0, 0,
        -slopeX / reach, -slopeZ / reach, -2 / ShadowHeight, 0,
        0, 1 / reach, 0, 0,
        -center.X / reach, -center.Z / reach, 1, 1);
}
