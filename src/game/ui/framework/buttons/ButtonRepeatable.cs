namespace Orvanta.Core;

/// <summary>A button that goes on clicking while it is held, faster and faster.</summary>
public sealed class ButtonRepeatable : ButtonBase, IUpdated
{
    const float ClickScale = .95f;

    double clickDelay;
    double timeLastClickFx;

    public float secondClickDelay { get; init; } = .5f;

    public float startClicksDelay { get; init; } = .2f;

    public float finalClicksDelay { get; init; } = .05f;

    public int clicksForFinalDelay { get; init; } = 25;

    /// <summary>Sound and particles come no closer together than this.</summary>
    public float clickFxMinDelay { get; init; } = .07f;

    /// <summary>Clicks of the present hold.</summary>
    public int ClicksCount { get; private set; }

    public void Update(float delta)
    {
        if (!IsPressedDown)
            return;
        if (!Interactable)
            ReleaseClick();
        else if (IsPointerInside && Engine.Time.Now >= TimeLastClick + (ClicksCount == 1 ? secondClickDelay : clickDelay))
            ClickAgain();
    }

    protected override void StartClick()
    {
        IsPressedDown = true;
        ShowClickDownAnimation(PressDuration);
        (ClicksCount, clickDelay, timeLastClickFx) = (0, startClicksDelay, 0);
        // A mouse click can be over before the next frame.
        ClickAgain();
    }

    protected override void ReleaseClick()
    {
        ShowClickReleasedAnimation(PressDuration);
        IsPressedDown = false;
    }

    protected override void ShowClickAnimation()
    {
        ScaleTo(ClickScale, (float)clickDelay, Ease.Flash(2));
        if (Engine.Time.Now < timeLastClickFx + clickFxMinDelay)
            return;
        base.ShowClickAnimation();
        timeLastClickFx = Engine.Time.Now;
    }

    void ClickAgain()
    {
        ClicksCount++;
        var speedUp = ClicksCount == 2 ? 0 : Math.Min(1, (float)ClicksCount / clicksForFinalDelay);
        clickDelay = float.Lerp(startClicksDelay, finalClicksDelay, speedUp);
        OnClickDetected();
    }
}
