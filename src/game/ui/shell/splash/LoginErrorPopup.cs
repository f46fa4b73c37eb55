/*
 * Explains why the game can't start, and offers a retry and, where there is one, a remedy. SetData
 * picks the texts and starts the warning afresh; it needs Build to have run. Retry restarts the
 * game after the popup has gone. A remedy takes two clicks: the first only swaps in a warning, the
 * second hides the popup and then sends a RemedyChosenEvent.
 */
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
    ButtonBase remedyButton = null!;
    Label remedyLabel = null!;
    Label errorCodeLabel = null!;
    Label errorMessageLabel = null!;
    StartRemedy remedy;
    bool hasBeenWarned;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(retryButton, Retry), (remedyButton, ChooseRemedy)];

    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    (string Problem, string Action, string Warning) RemedyTexts => remedy switch
    {
        StartRemedy.NewAccount => ("UI_LOST_ACCOUNT_MESSAGE", "UI_LOST_ACCOUNT_NEW", "UI_LOST_ACCOUNT_SURE"),
        StartRemedy.EarlierSave => ("UI_BAD_SAVE_MESSAGE", "UI_BAD_SAVE_EARLIER", "UI_BAD_SAVE_SURE"),
        _ => ("UI_LOST_STUDIO_MESSAGE", "UI_LOST_STUDIO_NEW", "UI_LOST_STUDIO_SURE"),
    };

    public UIObject Build() => new MenuRoot(this)
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_LOGIN_ERROR_TITLE", isClosable: false))
        {
            new Advice("BRUNO").As(out errorMessageLabel),
            Text.Small(alignment: TextAlignment.Center).As(out errorCodeLabel),
            new ActionButton("RetryButton", "UI_LOGIN_ERROR_RETRY").As(out retryButton),
            new ActionButton("RemedyButton", kind: ButtonKind.Quiet).As(out remedyButton).As(out remedyLabel),
        }.As(out contentArea),
    };

    /// <param name="offered">A way on besides trying again.</param>
    /// <param name="lockedFile">What the player has to unlock.</param>
    public void SetData(int errorCode, StartRemedy offered = StartRemedy.None, string? lockedFile = null)
    {
        // Has to come before the texts, as RemedyTexts reads this field and not the parameter.
        remedy = offered;
        // The first arm that matches wins, so the order ranks the causes: a locked file, a remedy,
        // the proxy error, a refused file, then the general message. A proxy error with
        // EarlierSave offered therefore shows UI_BAD_SAVE_MESSAGE.
        errorMessageLabel.Text = string.Format(Engine.Texts.Get(errorCode switch
        {
            _ when lockedFile is not null => "UI_LOCKED_FILE_MESSAGE",
            _ when remedy != StartRemedy.None => RemedyTexts.Problem,
            ErrorCodes.ProxyError => "UI_PROXY_ERROR",
            // The server keeps the accounts on the same disk.
            _ when Engine.Files.HasRefused => "UI_SAVE_ERROR_MESSAGE",
            _ => "UI_LOGIN_ERROR_MESSAGE",
        }), lockedFile);
        errorCodeLabel.Text = string.Format(Engine.Texts.Get("UI_LOGIN_ERROR_FORMAT"), errorCode);
        remedyButton.Object.IsActive = remedy != StartRemedy.None;
        // For None this takes the text of the default arm, which doesn't matter, as the button has
        // just been made inactive.
        remedyLabel.Text = Engine.Texts.Get(RemedyTexts.Action);
        // Otherwise a warning given for an earlier message would let the first click choose the
        // new remedy.
        hasBeenWarned = false;
    }

    void Retry() => Leave(RestartManager.Restart);

    /// <summary>Asks once more, since every remedy gives something up for good.</summary>
    void ChooseRemedy()
    {
        if (!hasBeenWarned)
        {
            hasBeenWarned = true;
            errorMessageLabel.Text = Engine.Texts.Get(RemedyTexts.Warning);
            remedyButton.Interactable = false;
            Engine.Tweens.Sequence().AppendInterval(ReadingTime).Append(() => remedyButton.Interactable = true);
            return;
        }
        // Sent only when the hiding completes, so a Withdraw before then stops it. The remedy is
        // read at that moment, not at the click.
        Leave(() => MessageBus.Notify(new RemedyChosenEvent(remedy)));
    }
}
