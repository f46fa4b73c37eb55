namespace Orvanta.Kinetra.Look;

/// <summary>What actors do before the camera, each a pose for every moment like the other <see cref="Motions"/>.</summary>
static class Acting
{
    /// <summary>Left and right, on the balls of the feet.</summary>
    public static Pose Fight(float time)
    {
        var punch = MathF.Sin(time * 8);
        return new Pose(-.35f, .35f, -1.1f - .55f * punch, -1.1f + .55f * punch, ArmSpread: -.1f, Lift: MathF.Abs(punch) * .07f);
    }

    /// <summary>Over a gorge, again and again.</summary>
    public static Pose Leap(float time)
    {
        var flight = MathF.Max(0, MathF.Sin(time * 3.4f));
        return new Pose(-1.1f * flight, .9f * flight, .5f - 3 * flight, .6f * flight, .15f + .3f * flight, .75f * flight);
    }

    /// <summary>One hand shades the eyes, the other points the way.</summary>
    public static Pose Explore(float time) =>
        new(-.4f, .15f, LeftArm: -2.35f, RightArm: -1.5f + .3f * MathF.Sin(time * 1.8f), ArmSpread: -.12f);

    /// <summary>Face in the hands, shoulders shaking.</summary>
    public static Pose Weep(float time)
    {
        var sob = MathF.Sin(time * 13) * MathF.Max(0, MathF.Sin(time * 2.1f));
        return new Pose(LeftArm: -2.15f + .1f * sob, RightArm: -2.15f + .1f * sob, ArmSpread: -.3f, Lift: .035f * sob);
    }

    /// <summary>On one knee, offering everything.</summary>
    public static Pose Propose(float time)
    {
        var plea = MathF.Sin(time * 2);
        return new Pose(-1.1f, 1.1f, -1.6f + .25f * plea, -1.9f + .25f * plea, .3f + .15f * plea, Lift: -.38f);
    }

    public static Pose Dance(float time)
    {
        var (step, hop) = MathF.SinCos(time * 5.5f);
        return new Pose(
            -MathF.Max(0, step), -MathF.Max(0, -step), -1.6f + 1.1f * step, -1.6f - 1.1f * step, .45f * step + .3f, MathF.Abs(hop) * .13f);
    }

    /// <summary>On a banana peel, with whirling arms.</summary>
    public static Pose Slip(float time)
    {
        var (whirl, kick) = MathF.SinCos(time * 11);
        return new Pose(-.5f + .7f * kick, -.1f - .5f * kick, -1.6f + 1.4f * whirl, -1.6f - 1.4f * whirl, .5f, .1f + .08f * whirl);
    }

    /// <summary>On tiptoe, and getting nowhere.</summary>
    public static Pose Sneak(float time)
    {
        var step = MathF.Sin(time * 2.6f);
        return new Pose(-.9f * MathF.Max(0, step), -.9f * MathF.Max(0, -step), -1.3f, -1, ArmSpread: .05f, Lift: .1f * MathF.Abs(step));
    }

    /// <summary>Hands up, knees knocking.</summary>
    public static Pose Tremble(float time)
    {
        var shiver = MathF.Sin(time * 24) * .07f;
        return new Pose(shiver, -shiver, -2.7f + shiver, -2.7f - shiver, ArmSpread: .4f + shiver);
    }

    /// <summary>Stiff arms ahead, swaying like something from a grave.</summary>
    public static Pose Haunt(float time)
    {
        var sway = MathF.Sin(time * 2.3f);
        return new Pose(
            .25f * sway, -.25f * sway, -1.6f + .15f * sway, -1.6f - .15f * sway, .25f * sway, .12f + .1f * MathF.Sin(time * 1.5f));
    }
}
