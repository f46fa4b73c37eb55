using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells the player something that needs no decision.</summary>
/// <param name="title">The key of its title.</param>
/// <param name="speaker">Who brings the news.</param>
public abstract class NoticePopup(string title, string speaker) : KinetraMenu
{
    ButtonBase acceptButton = null!;
    Label messageLabel = null!;

    /// <summary>The player has read it.</summary>
    public event Action? onAccepted;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(acceptButton, OnAcceptButtonClicked)];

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

    void OnAcceptButtonClicked() => onAccepted?.Invoke();
}

/// <summary>Something went wrong.</summary>
public sealed class ErrorPopup() : NoticePopup("UI_ERROR_TITLE", "BRUNO");

/// <summary>News of any other kind.</summary>
public sealed class SimpleMessagePopup() : NoticePopup("UI_MESSAGE_TITLE", "ADA");
