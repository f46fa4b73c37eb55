namespace Orvanta.Core;

/// <summary>Covers the window while one scene makes way for another, and tells how far that is.</summary>
public abstract class LoadingScreen : Menu
{
    protected Slider progressBar = null!;

    /// <summary>0 to 1.</summary>
    public float Progress
    {
        get => progressBar.Value;
        set => progressBar.Value = value;
    }

    [Inject]
    protected Kernel Kernel { get; private set; } = null!;

    public void AddProgress(float progressDelta) => Progress += progressDelta;

    protected override Sequence ShowInternal() => Engine.Tweens.Sequence();

    protected override Sequence HideInternal() => Engine.Tweens.Sequence();

    protected override void ShowInstantlyInternal() => CanvasGroup.Alpha = 1;

    protected override void HideInstantlyInternal() => CanvasGroup.Alpha = 0;

    protected override void PreShow() => Progress = 0;

    protected override void PostShow() => Kernel.MarksLoadingScreenAsShown();
}
