using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells the player something that needs no decision.</summary>
/// <param name="title">The key of its title.</param>
/// <param name="speaker">Who brings the news.</param>
public abstract class NoticePopup(string title, string speaker) : KinetraMenu
{
    ButtonBase acceptButton = null!;
    Label messageLabel = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(acceptButton, Listener.OnAcceptButtonClicked)];

    protected abstract INoticePopupEventsListener Listener { get; }

    public void SetData(string message) => messageLabel.Text = message;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar(title, isClosable: false))
        {
            new Advice(speaker).As(out messageLabel),
            new ActionButton("AcceptButton", "UI_ACCEPT").As(out acceptButton),
        },
    };
}

/// <summary>Something went wrong.</summary>
public sealed class ErrorPopup() : NoticePopup("UI_ERROR_TITLE", "BRUNO")
{
    protected override INoticePopupEventsListener Listener => listener;

    [Inject]
    IErrorPopupEventsListener listener { get; set; } = null!;
}

/// <summary>News of any other kind.</summary>
public sealed class SimpleMessagePopup() : NoticePopup("UI_MESSAGE_TITLE", "ADA")
{
    protected override INoticePopupEventsListener Listener => listener;

    [Inject]
    ISimpleMessagePopupEventsListener listener { get; set; } = null!;
}

/// <summary>Hears that the player has read a notice.</summary>
public interface INoticePopupEventsListener
{
    void OnAcceptButtonClicked();
}

/// <inheritdoc/>
public interface IErrorPopupEventsListener : INoticePopupEventsListener;

/// <inheritdoc/>
public interface ISimpleMessagePopupEventsListener : INoticePopupEventsListener;
