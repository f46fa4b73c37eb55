namespace Orvanta.Core;

/// <summary>A plain menu whose contents slide in from below, and out the same way.</summary>
public abstract class SlidingMenu : Menu
{
    const float SlideDistance = 200;
    const float SlideDuration = .2f;

    /// <summary>Set by the layout.</summary>
    protected CanvasGroup contents = null!;

    protected override Sequence ShowInternal() =>
        Engine.Tweens.Sequence().Append(ShowInstantlyInternal).Append(contents.AppearVertical(-SlideDistance, 0, SlideDuration));

    protected override Sequence HideInternal() => contents.DisappearVertical(0, -SlideDistance, SlideDuration);

    protected override void ShowInstantlyInternal() => CanvasGroup.Alpha = 1;

    protected override void HideInstantlyInternal() => CanvasGroup.Alpha = 0;
}
