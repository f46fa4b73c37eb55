/*
 * Registers the dialog system in the container, in modules that build on one another.
 * DialogInstaller takes the popup and the controller from its static members and passes them to
 * DialogMonoInstaller, which binds them with the service and then pulls in DialogFromFileInstaller
 * for the scripts. DialogGameInstaller isn't pulled in by the others, so it has to be registered
 * separately.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Pointers;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Binds the dialogs of a scene to its popup.</summary>
public sealed class DialogMonoInstaller(DialogPopup popup, DialogFsmController fsmController) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // The container didn't make the popup or the controller, so it must not dispose them;
        // DialogService.Dispose does that for both.
        builder.BindInstance(popup).ExternallyOwned();
        builder.BindInstance(fsmController).ExternallyOwned();
        builder.BindSingle<DialogService>();
        builder.RegisterModule(new DialogFromFileInstaller());
    }
}

/// <summary>The same for a scene that makes its installers before it has its popup: set both members before it is loaded.</summary>
public sealed class DialogInstaller : Module
{
    /// <summary>
    /// Held for the whole process and not for one container, so each scene sets its own before
    /// loading, or it gets the values set last.
    /// </summary>
    public static DialogPopup? Popup { get; set; }

    public static DialogFsmController? FsmController { get; set; }

    /// <summary>
    /// Both members are read when the module is loaded, not when it is constructed, so they may
    /// still be set after the installer was made. If one is null, loading stops with an exception
    /// that names it.
    /// </summary>
    protected override void Load(ContainerBuilder builder) => builder.RegisterModule(new DialogMonoInstaller(
        Popup ?? throw new InvalidOperationException($"{nameof(Popup)} must be set first."),
        FsmController ?? throw new InvalidOperationException($"{nameof(FsmController)} must be set first.")));
}

/// <summary>Binds scripts, and the command words that every game has.</summary>
public sealed class DialogFromFileInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<DialogFromFileSystem>();
        builder.BindSingle<DialogTextProcessorSubController>();
        builder.BindSingle<DialogEventService>();
        // Every command is registered as DialogCommandBase and told apart by its key alone: WAIT
        // gives DialogCommandWait, WAIT_EVENT gives DialogCommandWaitEvent. They aren't bound as
        // singles like the services above, because a command is parsed for one line and keeps what
        // belongs to that line.
        builder.BindNew<DialogCommandImage>().Keyed<DialogCommandBase>("IMAGE");
        builder.BindNew<DialogCommandBox>().Keyed<DialogCommandBase>("BOX");
        builder.BindNew<DialogCommandVisibility>().Keyed<DialogCommandBase>("DIALOG");
        builder.BindNew<DialogCommandCamera>().Keyed<DialogCommandBase>("CAMERA");
        builder.BindNew<DialogCommandWait>().Keyed<DialogCommandBase>("WAIT");
        builder.BindNew<DialogCommandWaitEvent>().Keyed<DialogCommandBase>("WAIT_EVENT");
        builder.BindNew<DialogCommandPlaySound>().Keyed<DialogCommandBase>("PLAY_SOUND");
        builder.BindNew<DialogCommandParticle>().Keyed<DialogCommandBase>("PARTICLE");
        builder.BindNew<DialogCommandClick>().Keyed<DialogCommandBase>("CLICK");
        builder.BindNew<DialogCommandFilterInput>().Keyed<DialogCommandBase>("FILTER");
        builder.BindNew<DialogCommandPoint>().Keyed<DialogCommandBase>("POINT");
    }
}

/// <summary>Binds what the studio adds to dialogs: its listeners, its pointers and four command words.</summary>
public sealed class DialogGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IDialogEventsListener, DialogEventsListener>();
        builder.BindSingle<IDialogFromFileEventListener, DialogFromFileEventListener>();
        builder.BindSingle<IPointerServiceAdapter, PointerServiceAdapter>();
        // These words share their keys with those of DialogFromFileInstaller. Autofac resolves the
        // last registration of a key, so a word used twice would replace the other command without
        // an error.
        builder.BindNew<DialogCommandUnlock>().Keyed<DialogCommandBase>("UNLOCK_INPUT");
        builder.BindNew<DialogCommandAddMoney>().Keyed<DialogCommandBase>("ADD_MONEY");
        builder.BindNew<DialogCommandCustomMethod>().Keyed<DialogCommandBase>("CUSTOM");
        builder.BindNew<DialogCommandFocus>().Keyed<DialogCommandBase>("FOCUS");
    }
}
