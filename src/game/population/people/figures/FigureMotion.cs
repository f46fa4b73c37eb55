using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Moves the limbs of somebody in view: walks while the person is on its way, and does what the animator says otherwise.</summary>
sealed class FigureMotion(Animator animator, float start)
{
    const float BlendSeconds = .25f, WalkingSpeed = 1.4f;

    /// <summary>In radians and meters a second. However suddenly a person is told to turn, it takes a moment.</summary>
    const float TurningSpeed = 10, SidestepSpeed = 1.2f;

    /// <summary>Seconds after which the rhythm begins anew, before its steps get coarse.</summary>
    const double Round = 3600;

    string shown = "idle", before = "idle";
    double changedAt = double.NegativeInfinity, seenAt = double.NegativeInfinity;
    float yaw;
    Vector2 beside;

    /// <summary>Meters to the right of the way, so that a street does not walk in single file.</summary>
    public float Lane { get; init; }

    public void Pose(ref FigureInstance figure, FigureRenderer owner, double now)
    {
        var motion = animator.IsMoving ? "walk" : animator.State.Name;
        var unseen = now - seenAt < BlendSeconds ? (float)(now - seenAt) : float.PositiveInfinity;
        if (motion != shown)
            (before, shown, changedAt) = (shown, motion, float.IsFinite(unseen) ? now : double.NegativeInfinity);
        seenAt = now;

        var time = start + (float)(now % Round);
        var blended = (float)(now - changedAt) / BlendSeconds;
        var pose = PoseAt(shown, time);
        (blended < 1 ? PoseAt(before, time).Towards(pose, blended) : pose).ApplyTo(ref figure);

        Turn(ref figure, unseen);
        figure.Position.Y += CityMeasures.GroundAt(figure.Position.X, figure.Position.Z);
    }

    void Turn(ref FigureInstance figure, float seconds)
    {
        var missing = new Vector2(figure.YawCosine, -figure.YawSine) * Lane - beside;
        beside += missing * Math.Min(1, SidestepSpeed * seconds / Math.Max(missing.Length(), .001f));
        figure.Position += new Vector3(beside.X, 0, beside.Y);

        var most = TurningSpeed * seconds;
        yaw += Math.Clamp(MathF.IEEERemainder(MathF.Atan2(figure.YawSine, figure.YawCosine) - yaw, MathF.Tau), -most, most);
        (figure.YawSine, figure.YawCosine) = MathF.SinCos(yaw);
    }

    Pose PoseAt(string motion, float time)
    {
        if (motion != "walk")
            return Motions.ByName[motion](time);
        var speed = animator.WalkSpeed is > 0 and var known ? known : WalkingSpeed;
        var step = Motions.Walk(time * speed);
        return animator.GetInt(KinetraPeopleConstants.WALK_ATTRIBUTE) == (int)ePeopleWalkType.SET_TROLLEY
            ? step with { LeftArm = Motions.Hold(time).LeftArm, RightArm = Motions.Hold(time).RightArm }
            : step;
    }
}
