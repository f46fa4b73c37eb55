/*
 * Starts the game on a given engine and returns the root scene context. Open first sets the log,
 * the texts and the atlas, then opens the kernel with the root modules, registers a builder for
 * each scene, and finally loads the start scene. The tools and the demo are null outside
 * development, which skips their steps.
 */
using Autofac.Core;
using Orvanta.Core;
using Orvanta.Core.Notifications;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Kinetra.Game;

/// <summary>The composition root: the start scene and the game scene.</summary>
public static class StudioProgram
{
    /// <param name="installers">Registered last in every scope, so that they override other bindings.</param>
    public static SceneContext Open(GameEngine engine, GameOptions options, params IModule[] installers)
    {
        // Set first, because the value is async-local: code called from here on logs to this
        // engine.
        Debug.EngineLog = engine.Log;
        GameLanguage.Texts = engine.Texts;
        engine.Templates.Register(AssetManager.AtlasName, () => new SceneObject { new Atlas() });
        var tools = options.IsDevelopment ? new DeveloperTools(engine) : null;
        var demo = options is { IsDevelopment: true, DeveloperScene: { } name } ? new DeveloperScenes(name) : null;
        // Reading is strict, so a missing file or an unknown member throws before the kernel
        // opens.
        var settings = ContentFile.Read<GameSettings>(Path.Combine(engine.ContentFolder, "settings", "game.json"));
        // Later modules override earlier ones, hence the caller's installers stand at the end.
        var program = KernelScene.Open(engine, new KernelSettings { scenes = demo?.Scenes ?? KernelScene.Scenes }, settings,
            [new KinetraProjectInstaller(options, engine), .. tools?.Installers ?? [], .. demo?.Installers ?? [], .. installers]);
        engine.Scenes.Lasting.Add(NotificationsInstaller.CreateObject(program.Container));
        tools?.AddEditor();
        engine.Scenes.Register(KernelScene.StartSceneName, scene => StartScene.Build(scene, program.Container));
        engine.Scenes.Register(KernelScene.GameSceneName, scene =>
        {
            GameScene.Build(scene, program.Container, options, installers);
            tools?.AddCheats(scene);
        });
        // Comes after the game scene's registration, which it replaces, and before the first load.
        demo?.ReplaceGameScene(engine.Scenes, program.Container);
        engine.Scenes.Load(KernelScene.StartSceneName);
        return program;
    }
}
