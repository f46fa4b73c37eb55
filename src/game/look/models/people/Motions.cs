namespace Orvanta.Kinetra.Look;

/// <summary>
/// What people do, as a pose for every moment. Time is in seconds; give each person a start of their own, or they all move
/// like one.
/// </summary>
public static class Motions
{
    /// <summary>Steps a second at a walking speed of 1 m/s; multiply the time by the speed.</summary>
    const float StepRate = 5.2f;

    public static readonly IReadOnlyDictionary<string, Func<float, Pose>> ByName = new Dictionary<string, Func<float, Pose>>
    {
        ["idle"] = Idle,
        ["walk"] = Walk,
        ["work"] = Work,
        ["act"] = Act,
        ["cheer"] = Cheer,
        ["sit"] = Sit,
        ["talk"] = Talk,
        ["point"] = Point,
        ["hammer"] = Hammer,
        ["hold"] = Hold,
        ["fight"] = Acting.Fight,
        ["leap"] = Acting.Leap,
        ["explore"] = Acting.Explore,
        ["weep"] = Acting.Weep,
        ["propose"] = Acting.Propose,
        ["dance"] = Acting.Dance,
        ["slip"] = Acting.Slip,
        ["sneak"] = Acting.Sneak,
        ["tremble"] = Acting.Tremble,
        ["haunt"] = Acting.Haunt,
    };

    /// <summary>Breathing and shifting weight.</summary>
    public static Pose Idle(float time)
    {
        var sway = MathF.Sin(time * 2.2f);
        return new Pose(LeftArm: sway * .06f, RightArm: sway * .06f, Lift: MathF.Sin(time * 1.5f) * .012f);
    }

    public static Pose Walk(float time)
    {
        var (swing, bounce) = MathF.SinCos(time * StepRate);
        return new Pose(swing * .62f, -swing * .62f, -swing * .7f, swing * .7f, Lift: MathF.Abs(bounce) * .07f);
    }

    /// <summary>Busy hands at a desk or machine.</summary>
    public static Pose Work(float time)
    {
        var hands = MathF.Sin(time * 7);
        return new Pose(LeftArm: -1.15f + hands * .16f, RightArm: -1.15f - hands * .16f, ArmSpread: -.06f);
    }

    /// <summary>Grand gestures for the camera, with a pause to let them sink in.</summary>
    public static Pose Act(float time)
    {
        var beat = MathF.Sin(time * 1.7f);
        var passion = MathF.Max(0, MathF.Sin(time * 1.1f + .6f));
        return new Pose(
            LeftLeg: -.28f * passion, RightLeg: .22f * passion, LeftArm: -.5f - 1.5f * passion,
            RightArm: -.35f + beat * .75f, ArmSpread: .2f + .35f * passion);
    }

    public static Pose Cheer(float time)
    {
        var jump = MathF.Sin(time * 7);
        return new Pose(LeftArm: -2.75f, RightArm: -2.75f, ArmSpread: .28f + .22f * jump, Lift: MathF.Abs(jump) * .16f);
    }

    /// <summary>On a bench, half a meter high.</summary>
    public static Pose Sit(float time)
    {
        var sway = MathF.Sin(time * 1.4f) * .04f;
        return new Pose(-1.45f, -1.45f, -.7f + sway, -.7f - sway, Lift: -.3f);
    }

    public static Pose Talk(float time)
    {
        float left = MathF.Sin(time * 2.6f), right = MathF.Sin(time * 3.7f + 1);
        return new Pose(LeftArm: -.55f + left * .4f, RightArm: -.7f + right * .5f, ArmSpread: .18f + left * .06f);
    }

    public static Pose Point(float time)
    {
        var wave = MathF.Sin(time * 2.2f);
        return new Pose(LeftArm: .1f * wave - .1f, RightArm: -1.3f + .35f * wave);
    }

    public static Pose Hammer(float time) => new(LeftArm: -.5f, RightArm: -1.35f + MathF.Sin(time * 6) * .75f);

    /// <summary>Both hands on something: a camera, a crate, the handle of a trolley.</summary>
    public static Pose Hold(float time)
    {
        var breath = MathF.Sin(time * 2.2f) * .05f;
        return new Pose(LeftArm: breath - 1.2f, RightArm: breath - 1.2f);
    }
}
