using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows a notice. Whoever asked for it hears that it has been read before it closes.</summary>
public abstract class NoticePopupController<T> : MenuController<T> where T : NoticePopup
{
    Action? onAccept;

    public void Show(string message, Action? onAcceptCallback = null)
    {
        onAccept = onAcceptCallback;
        menu.SetData(message);
        ShowMenu();
    }

    public void OnAcceptButtonClicked()
    {
        onAccept?.Invoke();
        HideMenu();
    }

    protected override void InitializeInternal() => menu.onAccepted += OnAcceptButtonClicked;

    protected override void DisposeInternal() => menu.onAccepted -= OnAcceptButtonClicked;
}

public sealed class ErrorPopupController : NoticePopupController<ErrorPopup>;

public sealed class SimpleMessagePopupController : NoticePopupController<SimpleMessagePopup>;
