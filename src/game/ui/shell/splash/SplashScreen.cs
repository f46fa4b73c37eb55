/*
 * Shows a tip in the middle of the start screen and changes it at fixed intervals.
 * InitializeInternal picks the first one; after that Update adds up the time and starts a sequence
 * that scales the area out, changes the text and scales it in again.
 */
using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>A start that gives the player good advice while the game loads.</summary>
public sealed class SplashScreen : StartScreen
{
    CanvasGroup tipArea = null!;
    Label tipLabel = null!;
    float secondsSinceLastTip;

    public int tipsCount { get; init; } = 17;

    public float secondsBetweenTips { get; init; } = 5;

    protected override IReadOnlyList<CanvasGroup> Areas => [progressBarArea, tipArea];

    public override void Update(float delta)
    {
        base.Update(delta);
        secondsSinceLastTip += delta;
        if (secondsSinceLastTip < secondsBetweenTips)
            return;
        // Drops the time beyond the limit: after 5.02 seconds the count starts from 0, not .02.
        secondsSinceLastTip = 0;
        Engine.Tweens.Sequence()
            .Append(tipArea.BouncyScaleOut(Bounciness, Duration)).Append(PickTip).Append(tipArea.BouncyScaleIn(Bounciness, Duration));
    }

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        PickTip();
    }

    protected override UIObject BuildMiddle() => BuildArea("Tip", Anchors.At(.5f, .45f), new Vector2(860, 300), default, out tipArea,
        new Column(justify: StackAlign.Center) { new Card(padding: 40) { new Advice("ADA").As(out tipLabel) } });

    /// <summary>
    /// The upper bound is exclusive, hence the + 1: 17 tips give UI_TIP_1 to UI_TIP_17. The same
    /// tip can come twice running.
    /// </summary>
    void PickTip() => tipLabel.Text = Engine.Texts.Get($"UI_TIP_{Engine.Random.Next(1, tipsCount + 1)}");
}
