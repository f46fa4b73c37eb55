using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Asks the player to decide: yes or no.</summary>
public sealed partial class BinaryChoicePopup : KinetraMenu
{
    ButtonBase cancelButton = null!;
    ButtonBase confirmButton = null!;
    Label messageLabel = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(cancelButton, Controller.OnCancelButtonClicked), (confirmButton, Controller.OnConfirmButtonClicked)];

    [Inject]
    BinaryChoicePopupController Controller { get; set; } = null!;

    public void SetData(string message) => messageLabel.Text = message;
}
