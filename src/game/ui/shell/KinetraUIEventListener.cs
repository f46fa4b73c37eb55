using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells dialogs and lessons which menus the player opens and closes, so that they can wait for it.</summary>
public sealed class KinetraUIEventListener
{
    public const string OPEN_EVENT = "MENU_OPEN/";
    public const string CLOSE_EVENT = "MENU_CLOSE/";
    public const string ALL_CLOSED_EVENT = "ALL_MENU_CLOSED";

    [Inject]
    IDialogEventService DialogEventService { get; set; } = null!;

    [Inject]
    ITutorialHelper TutorialHelper { get; set; } = null!;

    [Inject]
    ITutorialsService TutorialService { get; set; } = null!;

    public void OnMenuOpen(Menu menu) => Tell(OPEN_EVENT + menu);

    public void OnMenuClosed(Menu menu) => Tell(CLOSE_EVENT + menu);

    /// <summary>The player sees the city again: a good moment for the next lesson.</summary>
    public void OnLastMenuClosed()
    {
        Tell(ALL_CLOSED_EVENT);
        TutorialHelper.TryToStartAnyTutorial();
    }

    void Tell(string news)
    {
        DialogEventService.SendEvent(news);
        TutorialService.OnGameplayEventTriggered(news);
    }
}
