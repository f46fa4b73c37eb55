/*
 * Puts together the game scene: it creates the screen, the camera and the people templates, hands
 * what the installers need to them, opens the container, and only then adds the objects to the
 * scene. The order matters because the installers take the created objects as arguments, and
 * GameSystem can be resolved only once the container is open. Build doesn't initialize GameSystem;
 * TaskInitializeGame and TaskStartGame do that.
 */
using Autofac;
using Autofac.Core;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Game.SpecialEvents;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Game;

/// <summary>The scene in which the studio is played.</summary>
public static class GameScene
{
    const int WorkersInCrew = 4;

    /// <param name="program">The root lifetime scope.</param>
    /// <param name="installers">Further modules for the scene's scope.</param>
    public static void Build(Scene scene, ILifetimeScope program, GameOptions options, params IModule[] installers)
    {
        var screen = new KinetraInterface();
        // The camera must hold a CameraBounds3d and a CameraBounds3dZoom: the installers below
        // fetch both from it, with ! in place of a null check.
        var camera = new SceneObject("Camera") { new Camera(), new CameraBounds3d(), LotFraming.CreateZoom(), new LotFraming() };
        // One pools object serves several features: the tours installer gets it below, and
        // GameSceneInstaller passes it on to people and builders.
        var (figures, pools) = (new PeopleFigures(program.Resolve<ModelCatalogue>()), new SceneObject("People"));
        StudioPeople.Register(scene.Engine.Templates, program.Resolve<ModelCatalogue>());
        var studio = new GameSceneInstaller
        {
            Options = options,
            CameraBounds3D = camera.Get<CameraBounds3d>()!,
            PeoplePoolContainer = pools,
            BuilderViewPrefab = BuilderView.CreateTemplate(figures, WorkersInCrew),
        };
        var cameraInstaller = new CameraGameInstaller
        {
            WorldCamera = camera.Get<CameraBounds3d>()!, WorldCameraZoom = camera.Get<CameraBounds3dZoom>()!,
        };

        // The further installers come last, and with plain Autofac registrations the last one of a
        // service becomes its default.
        var services = SceneContext.Open(scene, program,
        [
            cameraInstaller, studio, new StudioToursInstaller(pools), .. ScreenInstallers(screen), new TaskServiceInstaller(),
            .. installers,
        ]).Container;
        scene.Add(camera);
        scene.Add(screen);
        scene.Add(new SceneObject("Music") { new PlayMusic() });
        scene.Add(pools);
        // Comes from the container, which supplies the many services of its constructor.
        scene.Add(new SceneObject("GameSystem") { services.Resolve<GameSystem>() });
        scene.Add(KernelScene.Controller(KernelScene.Scenes[1], TaskGraphs.EnterGameScene(), TaskGraphs.ExitGameScene()));
    }

    static IModule[] ScreenInstallers(KinetraInterface screen) =>
    [
        new ZoneMenusInstaller(screen),
        new CreateAFilmMenusInstaller(screen),
        new StaffMenusInstaller(screen),
        new RecordingMenusInstaller(screen),
        new ReleaseMenusInstaller(screen),
        new AnalysisMenusInstaller(screen),
        new MarketingMenusInstaller(screen),
        new SpecialEventsInstaller(screen),
        new ResearchMenusInstaller(screen),
        new BalanceMenuInstaller(screen),
        new GuidanceMenusInstaller(screen),
        new ShopMenusInstaller(screen),
        new VideoMenusInstaller(screen),
        new HelpMenuInstaller(screen),
        new KinetraUIInstaller(screen),
        new ResourcesEffectsServiceInstaller(screen.Effects),
    ];
}
