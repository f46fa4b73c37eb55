namespace Orvanta.Kinetra.UI;

/// <summary>Keeps the player from doing anything until the server has answered; only whoever opened it closes it.</summary>
public sealed class LoadingPopup : KinetraMenu
{
    Label messageLabel = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup
        {
            new TurningReel(),
            Text.Head(alignment: TextAlignment.Center).Wrapping().As(out messageLabel),
        },
    };

    public void SetData(string message) => messageLabel.Text = message;

    public override void OnAndroidBackButtonClicked() { }
}
