/*
 * Animates a box made of two pictures, body and lid, which the states of one animator pose by
 * code. ShowIdle starts the floating, and ShowOpeningAnimation stores the listener and triggers
 * the shaking and the burst, after which the "gone" state hides both parts. SkipAnimation goes to
 * that state directly. OnAnimationFinished passes the news on to the stored listener, if there is
 * one.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The box of one draft. It floats while it waits, shakes harder and harder, and throws off its lid.</summary>
public sealed class DraftLootBoxView(string draftId, eGachaRarity rarity) : Component, IAnimationFinishedListener
{
    /// <summary>
    /// The shake and the burst add up to 1.7 seconds. PoseOpening uses the same two constants, so a
    /// change to either keeps the state's length and the poses in step.
    /// </summary>
    public const float OpeningSeconds = ShakeSeconds + BurstSeconds;

    const float ShakeSeconds = 1.3f;
    const float BurstSeconds = .4f;
    const float Size = 620;

    Animator animator = null!;
    Icon body = null!;
    Icon lid = null!;
    IAnimationFinishedListener? externalListener;

    public string DraftID => draftId;

    public UIObject Build() => new(draftId)
    {
        this,
        (animator = CreateAnimator()),
        new AnimationFinishedInformer("opening"),
        new Icon(GachaWidget.PictureOf(rarity) + "_body", Size).With(new Canvas()).Keep(out body),
        new Icon(GachaWidget.PictureOf(rarity) + "_lid", Size).With(new Canvas()).Keep(out lid),
    };

    public void ShowIdle()
    {
        Object.IsActive = true;
        animator.Rebind();
        // Shows the body and the lid again, in case the "gone" state has hidden them.
        Pose(0);
    }

    public void ShowOpeningAnimation(IAnimationFinishedListener externalListener)
    {
        // Stored before the trigger, so that the end of the animation can't come without a
        // listener to tell.
        this.externalListener = externalListener;
        animator.SetTrigger("Continue");
    }

    public void SkipAnimation() => animator.SetTrigger("Skip");

    public void Hide() => Object.IsActive = false;

    public void OnAnimationFinished() => externalListener?.OnAnimationFinished();

    Animator CreateAnimator() => new(
        new AnimatorState("idle") { Apply = (_, time) => Pose(rise: 14 * MathF.Sin(2.4f * time)) },
        new AnimatorState("opening", OpeningSeconds, Next: "gone") { Apply = (_, time) => PoseOpening(time) },
        new AnimatorState("gone", 0) { Apply = (_, _) => body.IsActive = lid.IsActive = false })
    {
        Triggers = { ["Continue"] = "opening", ["Skip"] = "gone" },
    };

    void PoseOpening(float time)
    {
        // Grows from 0 to 1 during the shake: at .65 seconds it is .5, which limits the tilt to
        // .065 radians and the lid's hops to 11. From 1.3 seconds on the burst takes over, and at
        // 1.5 seconds, halfway through it, the lid is about 289 up and tilted by .2 radians.
        var strain = Math.Min(1, time / ShakeSeconds);
        if (strain < 1)
            Pose(rise: 0, tilt: .13f * strain * MathF.Sin(38 * time), lidRise: 22 * strain * MathF.Abs(MathF.Sin(19 * time)));
        else
            Pose(rise: 0, lidRise: 330 * Ease.OutCubic.At((time - ShakeSeconds) / BurstSeconds), lidTilt: time - ShakeSeconds);
    }

    /// <summary>
    /// The lid's own rise and tilt are added to those of the body, so the two move as one while the
    /// extras are zero. Positions and angles are set outright, so poses don't pile up from call to
    /// call.
    /// </summary>
    void Pose(float rise, float tilt = 0, float lidRise = 0, float lidTilt = 0)
    {
        Place(body, rise, tilt);
        Place(lid, rise + lidRise, tilt + lidTilt);

        static void Place(Icon part, float up, float angle)
        {
            part.IsActive = true;
            part.Rect.AnchoredPosition = new Vector2(0, up);
            part.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle);
        }
    }
}
