/*
 * Puts a question to the player with a No and a Yes button, and passes each click to the injected
 * listener without hiding itself or keeping the answer. BinaryChoicePopupController calls SetData
 * before it shows the menu; on a click it starts the hiding and then runs the callback that
 * belongs to the button.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Asks the player to decide: yes or no.</summary>
public sealed class BinaryChoicePopup : KinetraMenu
{
    ButtonBase cancelButton = null!;
    ButtonBase confirmButton = null!;
    Label messageLabel = null!;

    /// <summary>
    /// Build has to run before this is read, since it assigns both buttons.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(cancelButton, Listener.OnCancelButtonClicked), (confirmButton, Listener.OnConfirmButtonClicked)];

    [Inject]
    IBinaryChoicePopupEventsListener Listener { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar("UI_CHOICE_TITLE", isClosable: false))
        {
            new Advice("ADA").As(out messageLabel),
            new Row(24)
            {
                new ActionButton("CancelButton", "UI_NO", ButtonKind.Quiet).As(out cancelButton).Share(),
                new ActionButton("ConfirmButton", "UI_YES").As(out confirmButton).Share(),
            },
        },
    };

    public void SetData(string message) => messageLabel.Text = message;
}

/// <summary>Carries out what the player answers in the <see cref="BinaryChoicePopup"/>.</summary>
public interface IBinaryChoicePopupEventsListener
{
    void OnCancelButtonClicked();

    void OnConfirmButtonClicked();
}
