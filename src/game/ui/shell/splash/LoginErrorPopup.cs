using Orvanta.Core.Events;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Tells the player why the game doesn't open.</summary>
public sealed class LoginErrorPopup : StartPopup
{
    /// <summary>Seconds until a question can be answered, so that a double click doesn't.</summary>
    const double ReadingTime = 1;

    ButtonBase retryButton = null!;
    ButtonBase newStudioButton = null!;
    Label errorCodeLabel = null!;
    Label errorMessageLabel = null!;
    bool hasBeenWarned;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(retryButton, Retry), (newStudioButton, FoundNewStudio)];

    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    public UIObject Build() => new MenuRoot(this)
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_LOGIN_ERROR_TITLE", isClosable: false))
        {
            new Advice("BRUNO").As(out errorMessageLabel),
            Text.Small(alignment: TextAlignment.Center).As(out errorCodeLabel),
            new ActionButton("RetryButton", "UI_LOGIN_ERROR_RETRY").As(out retryButton),
            new ActionButton("NewStudioButton", "UI_LOST_STUDIO_NEW", ButtonKind.Quiet).As(out newStudioButton),
        }.As(out contentArea),
    };

    /// <summary>Whoever's saved studio can't be read any more may found a new one; nobody else is offered that.</summary>
    public void SetData(int errorCode)
    {
        errorMessageLabel.Text = Engine.Texts.Get(errorCode switch
        {
            ErrorCodes.ProxyError => "UI_PROXY_ERROR",
            ErrorCodes.UnableToLoadUser => "UI_LOST_STUDIO_MESSAGE",
            _ => "UI_LOGIN_ERROR_MESSAGE",
        });
        errorCodeLabel.Text = string.Format(Engine.Texts.Get("UI_LOGIN_ERROR_FORMAT"), errorCode);
        newStudioButton.Object.IsActive = errorCode == ErrorCodes.UnableToLoadUser;
        hasBeenWarned = false;
    }

    void Retry()
    {
        LoseFocus();
        Hide().OnComplete(RestartManager.Restart);
    }

    /// <summary>Asks once more, since nothing brings the old studio back.</summary>
    void FoundNewStudio()
    {
        if (!hasBeenWarned)
        {
            hasBeenWarned = true;
            errorMessageLabel.Text = Engine.Texts.Get("UI_LOST_STUDIO_SURE");
            newStudioButton.Interactable = false;
            Engine.Tweens.Sequence().AppendInterval(ReadingTime).Append(() => newStudioButton.Interactable = true);
            return;
        }
        LoseFocus();
        Hide().OnComplete(() => MessageBus.Notify(new NewStudioWantedEvent()));
    }
}
