using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells a returning player that an old save no longer fits the game, and that a new studio waits.</summary>
public sealed class NewVersionReworkPopup : KinetraMenu
{
    ButtonBase continueButton = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(continueButton, Listener.OnContinueButtonClicked)];

    [Inject]
    INewVersionPopupEventsListener Listener { get; set; } = null!;

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop(),
        new Popup(new TitleBar("UI_REWORK_TITLE", "headquarters", isClosable: false))
        {
            new Advice("ADA", "UI_REWORK_DESC"),
            new ActionButton("ContinueButton", "UI_REWORK_CONTINUE", icon: "clapper").As(out continueButton),
        },
    };
}

/// <summary>Hears that the player has read the <see cref="NewVersionReworkPopup"/>.</summary>
public interface INewVersionPopupEventsListener
{
    void OnContinueButtonClicked();
}

public sealed class NewVersionPopupController : MenuController<NewVersionReworkPopup>, INewVersionPopupEventsListener
{
    /// <param name="closeCallback">Hears when the player has read it.</param>
    public void Show(Action<Menu> closeCallback)
    {
        menu.onHide += closeCallback;
        ShowMenu();
    }

    public void OnContinueButtonClicked() => HideMenu();
}
