using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Finishes once no menu is open; never in the frame in which it begins, when one menu may still give way to the next.</summary>
/// <param name="isReady">What else it waits for. A studio that doesn't get there in time is a dead end.</param>
public sealed class WaitForCity(Func<StudioProgress, bool>? isReady = null) : StateAction
{
    public const float Patience = 90;

    float waited;

    [Inject]
    UISystem UI { get; set; } = null!;

    [Inject]
    ISelectService SelectService { get; set; } = null!;

    [Inject]
    FilteredInputModule Input { get; set; } = null!;

    [Inject]
    StudioProgress Studio { get; set; } = null!;

    /// <summary>A closing menu has left the stack already, but still holds its own input lock.</summary>
    bool IsMenuClosing => Input.isFilterEnabled && SelectService.ObjectNameFilter == "";

    protected override void OnEnter() => waited = 0;

    protected override void OnUpdate(float delta)
    {
        // The tutorial before may have ended inside a menu, which the player has to be able to close.
        if (UI.TopMostMenu is not null && SelectService.ObjectNameFilter != "")
            SelectService.Unlock();
        if (isReady?.Invoke(Studio) == false)
            waited += delta;
        else if (UI.TopMostMenu is null && !IsMenuClosing)
            TakeOver();
        if (waited > Patience)
            SendEvent(TutorialGuard.DeadEnd);
    }

    /// <summary>
    /// Locks the input at once, or a menu could be opened before the script begins. At the start of the game, the main menu is only coming.
    /// </summary>
    void TakeOver()
    {
        SelectService.Lock(FilteredInputModule.LockMarker);
        if (UI.mainMenu.IsVisible)
            Finish();
    }
}
