using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows a notice. Whoever asked for it hears that it has been read before it closes.</summary>
public abstract class NoticePopupController<T> : MenuController<T>, INoticePopupEventsListener where T : NoticePopup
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
}

public sealed class ErrorPopupController : NoticePopupController<ErrorPopup>, IErrorPopupEventsListener;

public sealed class SimpleMessagePopupController : NoticePopupController<SimpleMessagePopup>, ISimpleMessagePopupEventsListener;
