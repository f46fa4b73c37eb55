/*
 * Drives the dialog popup from a state machine. DialogBaseAction holds the shared services and
 * fixes the sequence, and the derived actions fill in Run. The locks pass from step to step:
 * ShowDialogPopup locks input and camera, ShowDialogMessage locks the input to the background
 * button, and HideDialogPopup frees either one if its settings ask for it. A graph that must wait
 * for the popup or the player needs a transition on the event sent by the callback, as the action
 * itself is over by then.
 */
using Orvanta.Cameras;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A step of a state machine that works the dialog popup. It finishes at once; what takes time ends with an event.</summary>
public abstract class DialogBaseAction : StateAction
{
    [Inject]
    protected IDialogService DialogService { get; private set; } = null!;

    [Inject]
    protected ISelectService SelectService { get; private set; } = null!;

    [Inject]
    protected ICameraService CameraService { get; private set; } = null!;

    /// <summary>
    /// Sealed, so that a derived action can't leave out Finish, without which its state would wait.
    /// Run comes first, so its requests are made before the machine may move on.
    /// </summary>
    protected sealed override void OnEnter()
    {
        Run();
        Finish();
    }

    protected abstract void Run();
}

public sealed class ShowDialogPopup : DialogBaseAction
{
    public string? finishedEvent { get; init; }

    protected override void Run()
    {
        // Both locks are set before the popup is asked to appear, so the player can't click or
        // swipe elsewhere meanwhile.
        SelectService.Lock(DialogFromFileSystem.LockMarker);
        CameraService.Lock();
        DialogService.ShowPopup(() => SendEvent(finishedEvent));
    }
}

public sealed class HideDialogPopup : DialogBaseAction
{
    public Setting<bool> unlockInputOnExit { get; init; }

    public Setting<bool> unlockCameraOnExit { get; init; }

    public string? finishEvent { get; init; }

    /// <summary>
    /// The body runs when the popup has gone, and only then are the two settings read.
    /// </summary>
    protected override void Run() => DialogService.HidePopup(() =>
    {
        if (unlockInputOnExit.Value)
            SelectService.Unlock();
        if (unlockCameraOnExit.Value)
            CameraService.Unlock();
        // Sent after the unlocking, since a state that this event leads to may set locks of its
        // own, which would otherwise be undone.
        SendEvent(finishEvent);
    });
}

/// <summary>Says a line, and sends its event whenever the player dismisses that.</summary>
public sealed class ShowDialogMessage : DialogBaseAction
{
    public required Setting<string> messageKey { get; init; }

    public required Setting<string> messageSheet { get; init; }

    public Setting<string> messageFormatVariable { get; init; } = "";

    public eTextSpeed textSpeed { get; init; }

    public Setting<bool> withTitle { get; init; }

    public Setting<string> titleKey { get; init; } = "";

    public Setting<string> titleSheet { get; init; } = "";

    public eAlignment titleAlignment { get; init; }

    public Setting<bool> useDefaultColors { get; init; }

    public Setting<string> colorCode { get; init; } = "";

    public string? finishedEvent { get; init; }

    protected override void Run()
    {
        // The flag beats the code: with useDefaultColors set, "NARRATOR" is ignored. The title
        // below gets the same colours as the message.
        var colors = useDefaultColors.Value || colorCode.Value == "" ? DialogMessageData.DefaultColors : colorCode.Value;
        var message = new DialogMessageData(messageKey.Value, messageSheet.Value, textSpeed, colors);
        var title = withTitle.Value ? new DialogTitleData(titleKey.Value, titleSheet.Value, titleAlignment, colors) : null;
        // Clicks must reach the background button to dismiss the message, and the lock set by
        // ShowDialogPopup goes by another marker.
        SelectService.Lock(DialogPopup.BackgroundButtonName);
        // The format variable is put in through a copy of the message; the event follows only when
        // the service calls back.
        DialogService.ShowMessage(message with { format = messageFormatVariable.Value }, title, () => SendEvent(finishedEvent));
    }
}

public sealed class ShowDialogExtraImage : DialogBaseAction
{
    public required Setting<string> imageName { get; init; }

    protected override void Run() => DialogService.ShowExtraImage(imageName.Value);
}

public sealed class HideDialogExtraImage : DialogBaseAction
{
    protected override void Run() => DialogService.HideExtraImage();
}

public sealed class DialogStepReached : DialogBaseAction
{
    protected override void Run() => DialogService.StepReached();
}

public sealed class FinishDialog : DialogBaseAction
{
    protected override void Run() => DialogService.FinishCurrentDialog();
}
