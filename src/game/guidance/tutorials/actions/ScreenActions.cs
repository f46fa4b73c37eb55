using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Shows or hides the first button of a name, such as one that the main menu keeps back until it has been explained.</summary>
public sealed class ActivateTutorialButton(Setting<string> name) : StateAction
{
    public Setting<bool> active { get; init; } = true;

    [Inject]
    Scenes Scenes { get; set; } = null!;

    protected override void OnEnter()
    {
        Scenes.FindAll<ButtonBase>(includeInactive: true).Find(button => button.Object.Name == name.Value)?.Object.IsActive = active.Value;
        Finish();
    }
}

public sealed class CloseZoneMenu : StateAction
{
    [Inject]
    ZoneMenuController ZoneMenu { get; set; } = null!;

    protected override void OnEnter()
    {
        if (ZoneMenu.ShownZone is not null)
            ZoneMenu.HideMenu();
        Finish();
    }
}

/// <summary>Takes away whatever a script has left on the screen, and finishes when the popup has gone.</summary>
public sealed class ClearGuidance : StateAction
{
    [Inject]
    IDialogService Dialogs { get; set; } = null!;

    [Inject]
    IPointerServiceAdapter Pointers { get; set; } = null!;

    [Inject]
    FocusObject FocusMask { get; set; } = null!;

    protected override void OnEnter()
    {
        Pointers.HidePointers();
        FocusMask.Hide();
        Dialogs.HideExtraImage();
        if (Dialogs.IsVisible)
            Dialogs.HidePopup(Finish);
        else
            Finish();
    }
}
