using Autofac;
using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Game.Tests.UI;
using Orvanta.Kinetra.Game;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Kernel;

/// <summary>The whole program from its first frame on, with an empty screen and silence where features are still to come.</summary>
public sealed class PlayedGame : IDisposable
{
    readonly List<string> heard = [];

    public PlayedGame(GameOptions options, IPreferences preferences, Func<Action<Action>, IWebClient>? web = null)
    {
        Engine = new GameEngine(new EngineServices
        {
            Preferences = preferences, Web = web?.Invoke(action => Engine!.MainThread.Post(action)),
        });
        Engine.Log.Written += entry => Log.Add(entry.Message);
        var program = KernelScene.Open(Engine, new KernelSettings { scenes = KernelScene.Scenes }, new GameSettings(),
            new KinetraProjectInstaller(options, Engine.ContentFolder), new Silence(heard)).Container;
        program.Resolve<IMessageBusGlobalSubscriber>().Subscribe<LoginErrorEvent>(Errors.Add);

        Engine.Scenes.Register(KernelScene.StartSceneName, scene =>
        {
            SceneContext.Open(scene, program);
            scene.Add(KernelScene.Controller(KernelScene.Scenes[0], TaskGraphs.EnterStartScene(), new TaskGraph("Exit tasks")));
        });
        Engine.Scenes.Register(KernelScene.GameSceneName, scene =>
        {
            var menus = new UIObject("Menus");
            var stack = new UISystem { uiContainer = menus, menusContainer = menus, topBarRect = menus, mainMenu = PlainMenu.Make("MainMenu") };
            GameScene.Build(scene, program, options, new ScreenInstaller(stack), new Silence(heard));
            scene.Add(new UIObject("UI") { new Canvas(), stack, stack.mainMenu.Object, menus });
        });
        Engine.Scenes.Load(KernelScene.StartSceneName);
    }

    public GameEngine Engine { get; }

    public List<string> Log { get; } = [];

    public List<LoginErrorEvent> Errors { get; } = [];

    public bool IsRunning => Engine.Scenes.IsLoaded(KernelScene.GameSceneName) && Get<GameSystem>().IsGameplayRunning;

    public T Get<T>() where T : notnull => Engine.Scenes.FindAll<SceneContext>()[^1].Container.Resolve<T>();

    public void Play(float seconds)
    {
        for (; seconds > 0; seconds -= .1f)
            Engine.Step(.1f);
    }

    public void Dispose() => Engine.Dispose();

    sealed class ScreenInstaller(UISystem stack) : Module
    {
        protected override void Load(ContainerBuilder builder) => builder.BindInstance(stack);
    }

    sealed class Silence(List<string> heard) : Module
    {
        protected override void Load(ContainerBuilder builder) => builder.RegisterSource(new UnbuiltFeatures(heard));
    }
}
