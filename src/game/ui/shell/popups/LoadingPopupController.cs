using Orvanta.Core;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

public sealed class LoadingPopupController : MenuController<LoadingPopup>, ILoadingPopupController
{
    Sequence? showing;

    [Inject]
    ITutorialHelper TutorialHelper { get; set; } = null!;

    [Inject]
    ISelectService SelectService { get; set; } = null!;

    public Sequence Show(string? message = null, Action? onOpen = null)
    {
        menu.SetData(string.IsNullOrEmpty(message) ? menu.Engine.Texts.Get("UI_LOADING") : message);
        showing = ShowMenu();
        return showing.OnComplete(() => onOpen?.Invoke());
    }

    /// <summary>An answer may come before the popup has fully appeared; then that is done at once.</summary>
    public Sequence Hide()
    {
        showing?.Complete();
        return HideMenu();
    }

    /// <summary>In the second lesson the player has to leave the menu below.</summary>
    protected override void PostHide()
    {
        if (TutorialHelper.CurrentTutorial == eKinetraTutorial.Tutorial02)
            SelectService.Lock("CloseButton");
    }
}
