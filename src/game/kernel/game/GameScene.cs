using Autofac;
using Autofac.Core;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game;

/// <summary>The scene in which the studio is played.</summary>
public static class GameScene
{
    /// <param name="program">The services that all scenes share.</param>
    /// <param name="installers">What the scene has beside the studio's features.</param>
    public static void Build(Scene scene, ILifetimeScope program, GameOptions options, params IModule[] installers)
    {
        var screen = new KinetraInterface();
        var camera = new SceneObject("Camera") { new Camera(), new CameraBounds3d(), new CameraBounds3dZoom() };
        var studio = new GameSceneInstaller { Options = options, CameraBounds3D = camera.Get<CameraBounds3d>()! };
        var cameraInstaller = new CameraGameInstaller
        {
            WorldCamera = camera.Get<CameraBounds3d>()!, WorldCameraZoom = camera.Get<CameraBounds3dZoom>()!,
        };

        IModule[] screenInstallers = [new KinetraUIInstaller(screen), new ResourcesEffectsServiceInstaller(screen.Effects)];
        var services = SceneContext.Open(scene, program, [cameraInstaller, studio, .. screenInstallers, .. installers]).Container;
        scene.Add(camera);
        scene.Add(screen);
        scene.Add(new SceneObject("Music") { new PlayMusic() });
        scene.Add(new SceneObject("GameSystem") { services.Resolve<GameSystem>() });
        scene.Add(KernelScene.Controller(KernelScene.Scenes[1], TaskGraphs.EnterGameScene(), TaskGraphs.ExitGameScene()));
    }
}
