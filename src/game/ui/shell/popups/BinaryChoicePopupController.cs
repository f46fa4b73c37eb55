using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Puts a question to the player, and acts on the answer once the question is on its way out.</summary>
public sealed class BinaryChoicePopupController : MenuController<BinaryChoicePopup>, IBinaryChoicePopupEventsListener
{
    Action? onCancel;
    Action? onConfirm;

    public void Show(string message, Action? onCancelCallback, Action? onConfirmCallback)
    {
        (onCancel, onConfirm) = (onCancelCallback, onConfirmCallback);
        menu.SetData(message);
        ShowMenu();
    }

    public void OnCancelButtonClicked()
    {
        HideMenu();
        onCancel?.Invoke();
    }

    public void OnConfirmButtonClicked()
    {
        HideMenu();
        onConfirm?.Invoke();
    }
}
