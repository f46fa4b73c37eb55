namespace Orvanta.Kinetra.UI;

/// <summary>
/// Keeps the player from doing anything until the server has answered; only whoever opened it closes it. It isn't seen before the
/// answer is late.
/// </summary>
public sealed class LoadingPopup : KinetraMenu
{
    /// <summary>As long as other menus take: meanwhile, what the player wants to pay for may end by itself.</summary>
    const float OpeningSeconds = .2f;

    const float SecondsUnseen = .3f;

    Label messageLabel = null!;
    bool isSeen;

    protected override bool IsSilent => true;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Veil { Color = default },
        new Backdrop(),
        new Popup
        {
            new TurningReel(),
            Text.Head(alignment: TextAlignment.Center).Wrapping().As(out messageLabel),
        },
    };

    public void SetData(string message) => messageLabel.Text = message;

    public override void OnAndroidBackButtonClicked() { }

    protected override Sequence ShowInternal()
    {
        isSeen = false;
        return Engine.Tweens.Sequence().AppendInterval(OpeningSeconds);
    }

    protected override Sequence HideInternal() => isSeen ? base.HideInternal() : Engine.Tweens.Sequence();

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        if (isSeen || OpeningSeconds + VisibleElapsedTime < SecondsUnseen)
            return;
        isSeen = true;
        base.ShowInternal();
    }
}
