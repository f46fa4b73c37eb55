/*
 * Moves the panel vertically between an offset and its resting height, while panel and backdrop
 * fade over the same time. Initialize must run before Show, because it records the resting
 * position that Show slides to. The two sealed classes differ in the sign of the offset, -500 or
 * 500, and the bottom one can also set its own duration.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The panel slides in from an end of the screen, and leaves by the same way.</summary>
/// <param name="offset">Where it comes from.</param>
public abstract class SlideMenuAnimation(float offset) : MenuAnimation
{
    protected const float Offset = 500;

    Vector2 startPosition;

    protected virtual float SlideDuration => Duration;

    RectTransform Panel => ((UIObject)content.Object).Rect;

    public override void Initialize() => startPosition = Panel.AnchoredPosition;

    /// <summary>
    /// Puts the panel back at rest, so that a later Initialize doesn't record a displaced position.
    /// </summary>
    public override void Dispose() => Panel.AnchoredPosition = startPosition;

    public override Sequence Show() => Together(content.AppearVertical(offset, startPosition.Y, SlideDuration),
        content.FadeIn(SlideDuration), background.FadeIn(SlideDuration));

    public override Sequence Hide() => Together(content.DisappearVertical(0, offset, SlideDuration),
        content.FadeOut(SlideDuration), background.FadeOut(SlideDuration));
}

public sealed class SlideBottomMenuAnimation() : SlideMenuAnimation(-Offset)
{
    public float animationDuration { get; init; } = Duration;

    protected override float SlideDuration => animationDuration;
}

public sealed class SlideTopMenuAnimation() : SlideMenuAnimation(Offset);
