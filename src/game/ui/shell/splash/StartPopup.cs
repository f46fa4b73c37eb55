using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Stops the start of the game with bad news.</summary>
public abstract class StartPopup : Menu
{
    const float Bounciness = 1.7f;
    const float Duration = .2f;

    protected CanvasGroup contentArea = null!;

    Parts parts = Parts.None;
    Sequence? transition;

    /// <summary>What the player can do about it.</summary>
    protected abstract IEnumerable<(ButtonBase Button, Action Clicked)> Buttons { get; }

    /// <summary>Tells the player, who can answer once it has appeared. After a restart it may still be there.</summary>
    public void Open()
    {
        if (!IsVisible && !IsTransitioning)
            transition = Show().OnComplete(GainFocus);
    }

    /// <summary>The news is out of date: the game opens. An answer that was on its way has no effect any more.</summary>
    public void Withdraw()
    {
        transition?.Kill();
        LoseFocus();
        HideInstantly();
    }

    /// <summary>Goes away, and then does what the player has chosen.</summary>
    protected void Leave(Action then)
    {
        LoseFocus();
        transition = Hide().OnComplete(then);
    }

    protected override void InitializeInternal()
    {
        parts = new Parts(Buttons, []);
        parts.Initialize();
    }

    protected override void DisposeInternal() => parts.Dispose();

    protected override void SubscribeToEventsInternal() => parts.SubscribeToEvents();

    protected override void UnSubscribeToEventsInternal() => parts.UnSubscribeToEvents();

    protected override Sequence ShowInternal() =>
        Engine.Tweens.Sequence().Append(CanvasGroup.FadeIn(Duration)).Join(contentArea.BouncyScaleIn(Bounciness, Duration));

    protected override Sequence HideInternal() =>
        Engine.Tweens.Sequence().Append(CanvasGroup.FadeOut(Duration)).Join(contentArea.BouncyScaleOut(Bounciness, Duration));

    protected override void ShowInstantlyInternal() { }

    protected override void HideInstantlyInternal() => (Object.IsActive, CanvasGroup.Alpha) = (false, 0);
}
