/*
 * Builds one full-screen object that holds the focus mask, the dialog popup, the dialog state
 * machines and the screen pointer, adds it to the interface, and registers those same instances in
 * the container. They are made while the module loads, because DialogMonoInstaller has to be
 * handed the popup and the controller that are already on the screen. What needs something from
 * the container itself comes later: the world pointer when it is resolved, the confetti template
 * once the container is built.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game.HackShortcuts;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.UI;

/// <summary>Puts on the screen what guides the player: the quests, the dialogs, the pointers and the focus mask.</summary>
public sealed class GuidanceMenusInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        var (popup, machines, screenPointer) = (new DialogPopup(), new DialogFsmController(), new ScreenPointer());
        screen.Add(new UIObject("Guidance", Anchors.Fill)
        {
            FocusMask().As(out FocusObject focusMask),
            popup.Build(),
            screenPointer.Build(),
            new SceneObject("DialogMachines") { machines },
            new SceneObject(TutorialSettingsProvider.CONTAINER_NAME),
            new SceneObject(nameof(FilmsHacks)) { new FilmsHacks() },
        });
        builder.BindMenu<QuestsPopup, QuestsPopupController>(screen);
        builder.RegisterModule(new DialogMonoInstaller(popup, machines));
        builder.BindInstance(focusMask);
        builder.BindInstance(screenPointer);
        // Waits for the first resolve because the scene comes out of the container; as a single
        // instance, it is placed in the scene only once.
        builder.Register(context => PlaceWorldPointer(context.Resolve<Scene>())).SingleInstance();
        builder.BindSingle<GuidanceTargets>();
        builder.RegisterBuildCallback(scope => scope.Resolve<Templates>().Register("Particles/Confetti", Confetti));
    }

    static UIObject Confetti() => new("Confetti")
    {
        new Canvas(),
        new ParticleBurst { colors = [Palette.Gold, Palette.Coral, Palette.Teal], amount = 60, size = 44, speed = 700, lifetime = 1.1f },
    };

    static WorldPointer PlaceWorldPointer(Scene scene)
    {
        var pointer = new WorldPointer();
        scene.Add(pointer.Build());
        return pointer;
    }

    static UIObject FocusMask()
    {
        // The window is used twice below, as a child that is painted and as the mask that
        // FocusObject holds, so both must be the same object.
        var window = new UIObject("Window") { new Painted(DialogLook.PaintFocus, DialogLook.DarknessReach) { IsPointerTarget = false } };
        return new UIObject("FocusMask", Anchors.Fill)
        {
            GuidanceLayers.Focus.CreateCanvas(), new Mask(), new FocusObject { mask = window }, window,
        }.Hidden();
    }
}
