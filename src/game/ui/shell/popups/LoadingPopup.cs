namespace Orvanta.Kinetra.UI;

/// <summary>Keeps the player from doing anything until the server has answered; only whoever opened it closes it.</summary>
public sealed partial class LoadingPopup : KinetraMenu
{
    Label messageLabel = null!;

    public void SetData(string message) => messageLabel.Text = message;

    public override void OnAndroidBackButtonClicked() { }
}
