using Orvanta.Kinetra.UI;

namespace Orvanta.Core.Consent;

/// <summary>
/// The overlay with which a platform that asks for tracking consent explains its question. It is needed before any menu stack
/// exists, so it belongs in the lasting scene.
/// </summary>
public sealed class IdfaConfirmationMenu : Component
{
    ButtonBase button = null!;
    Label text = null!;
    Backdrop background = null!;
    Popup content = null!;
    Action? callback;

    public UIObject Build() => new RootCanvas(nameof(IdfaConfirmationMenu))
    {
        this,
        new Backdrop().Hidden().Keep(out background),
        new Popup
        {
            Text.Body().As(out text),
            new ActionButton("ConfirmButton", "UI_ACCEPT").As(out button),
        }.Hidden().Keep(out content),
    };

    public void SetText(string explanation) => text.Text = explanation;

    public void SetCallback(Action? onConfirmed) => callback = onConfirmed;

    public void Show()
    {
        button.onClick -= OnButtonClicked;
        button.onClick += OnButtonClicked;
        background.IsActive = content.IsActive = true;
    }

    public void Hide()
    {
        button.onClick -= OnButtonClicked;
        background.IsActive = content.IsActive = false;
    }

    public void OnButtonClicked() => callback?.Invoke();

    protected override void OnStart() => button.Initialize();
}
