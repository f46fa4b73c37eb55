using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>Tells the player that he can't be let in, and why.</summary>
public sealed class LoginErrorPopup : StartPopup
{
    ButtonBase retryButton = null!;
    Label errorCodeLabel = null!;
    Label errorMessageLabel = null!;

    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    public UIObject Build() => new MenuRoot(this)
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_LOGIN_ERROR_TITLE", isClosable: false))
        {
            new Advice("BRUNO").As(out errorMessageLabel),
            Text.Small(alignment: TextAlignment.Center).As(out errorCodeLabel),
            new ActionButton("RetryButton", "UI_LOGIN_ERROR_RETRY").As(out retryButton),
        }.As(out contentArea),
    };

    public void SetData(int errorCode)
    {
        var message = errorCode == ErrorCodes.ProxyError ? "UI_PROXY_ERROR" : "UI_LOGIN_ERROR_MESSAGE";
        errorMessageLabel.Text = Engine.Texts.Get(message);
        errorCodeLabel.Text = string.Format(Engine.Texts.Get("UI_LOGIN_ERROR_FORMAT"), errorCode);
    }

    protected override void InitializeInternal() => retryButton.Initialize();

    protected override void DisposeInternal() => retryButton.Dispose();

    protected override void SubscribeToEventsInternal() => retryButton.onClick += Retry;

    protected override void UnSubscribeToEventsInternal() => retryButton.onClick -= Retry;

    void Retry()
    {
        LoseFocus();
        Hide().OnComplete(RestartManager.Restart);
    }
}
