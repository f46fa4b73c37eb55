/*
 * Composes a scene of one dialog popup, an idle camera and a centered button whose click goes to
 * the test dialog's handler. Build creates the popup, the machines and the camera parts by hand,
 * so that the same instances go both to the installers of the scene's container and into the
 * scene's objects. The container also gets a command under the key UNLOCK_INPUT and a listener
 * that logs the step, path and command type of each completed command.
 */
using Autofac;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.DevTools;

/// <summary>The dialog popup by itself, and a button that plays content/dialogs/dialog_test.txt.</summary>
static class DialogScene
{
    const float ButtonWidth = 480;

    public static void Build(Scene scene, ILifetimeScope program, TaskGraph enter)
    {
        var (popup, machines, test) = (new DialogPopup(), new DialogFsmController(), new TestDialog());
        var (bounds, zoom) = (new CameraBounds3d(), new CameraBounds3dZoom());
        SceneContext.Open(scene, program,
            new CameraModuleInstaller { WorldCamera = bounds, WorldCameraZoom = zoom },
            new InputModuleInstaller(),
            new TaskServiceInstaller(),
            new DialogMonoInstaller(popup, machines),
            new ScriptsInstaller(),
            new TestDialogInstaller());
        // Rendering is off, yet the object has to be in the scene: it carries the same bounds and
        // zoom that the camera installer was given above.
        scene.Add(new SceneObject("Camera") { new Camera { IsRendering = false }, bounds, zoom });
        scene.Add(new SceneObject("DialogMachines") { machines });
        scene.Add(new RootCanvas
        {
            PlainControls.Ground(),
            PlainControls.Command("TestDialogButton", "Play the dialog", test.OnTestDialog, ButtonKind.Main)
                .With(test).Wide(ButtonWidth).On(Anchors.Center),
            popup.Build(),
        });
    }

    /// <summary>A script has to unlock the input at its end, or the button couldn't be pressed again.</summary>
    sealed class ScriptsInstaller : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            // Registered under its base type and a key, so only a lookup of DialogCommandBase with
            // exactly this key finds it.
            builder.BindNew<DialogCommandUnlock>().Keyed<DialogCommandBase>("UNLOCK_INPUT");
            builder.BindSingle<IDialogFromFileEventListener, StepLog>();
        }
    }

    sealed class StepLog(EngineLog log) : IDialogFromFileEventListener
    {
        public void OnCommandCompleted(DialogCommandBase command, int step, string dialogPath) =>
            log.Info($"#Dialog# {dialogPath}, step {step}: {command.GetType().Name}");
    }
}
