using Autofac;
using Autofac.Core;
using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Game.Tests.Guidance;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Kernel;

/// <summary>The whole program from its first frame on, as the window opens it, with a clock that follows the played frames.</summary>
public sealed class PlayedGame : IDisposable
{
    public const float ShortFrame = .1f;

    /// <summary>What the game's dice start from; KINETRA_LUCK=5 plays with another luck than the tests have.</summary>
    public static readonly string Luck = Environment.GetEnvironmentVariable("KINETRA_LUCK") ?? "1";

    static readonly string[] wordsForMissingContent = ["There is no text", "There is no Sprite", "There is no clip"];

    readonly List<string> missingContent = [];

    /// <param name="web">Makes the web client, given a way to run something in the next frame; null for real HTTP.</param>
    /// <param name="overrides">Registered last, in the program's scope and again in the game scene's.</param>
    /// <param name="isBeginner">Whether tutorials come; otherwise all count as had.</param>
    public PlayedGame(
        GameOptions options,
        IPreferences preferences,
        Func<Action<Action>, IWebClient>? web = null,
        PlayedClock? clock = null,
        Action<ContainerBuilder>? overrides = null,
        bool isBeginner = false)
    {
        Engine = new GameEngine(new EngineServices
        {
            Preferences = preferences,
            Random = new Random(int.Parse(Luck)),
            DeviceLanguage = "en",
            Web = web?.Invoke(action => Engine!.MainThread.Post(action)),
        });
        Engine.Application.CollectGarbage = () => { };
        Engine.Log.Written += entry =>
        {
            Log.Add(entry.Message);
            if (wordsForMissingContent.Any(entry.Message.Contains))
                missingContent.Add(entry.Message);
            if (entry.Level != LogLevel.Info)
                Complaints.Add(entry.Message);
        };
        Clock = clock ?? new PlayedClock();
        Clock.Follow(Engine.Time);
        Clock.Skipped = () => Engine.Scenes.Find<RestartManager>()?.EndAbsence();
        IModule last = new Overrides(builder =>
        {
            builder.RegisterInstance<TimeProvider>(Clock);
            if (!isBeginner)
                builder.RegisterInstance<ITutorialProgressService>(new AllTutorialsHad());
            overrides?.Invoke(builder);
        });
        StudioProgram.Open(Engine, options, last).Container.Resolve<IMessageBusGlobalSubscriber>().Subscribe<LoginErrorEvent>(Errors.Add);
    }

    public GameEngine Engine { get; }

    public PlayedClock Clock { get; }

    public List<string> Log { get; } = [];

    /// <summary>The warnings and errors of the <see cref="Log"/>.</summary>
    public List<string> Complaints { get; } = [];

    public List<LoginErrorEvent> Errors { get; } = [];

    public bool IsRunning => Engine.Scenes.IsLoaded(KernelScene.GameSceneName) && Get<GameSystem>().IsGameplayRunning;

    /// <summary>The newest. Only roots are looked at: a search of the whole city costs more than a frame.</summary>
    SceneContext Context =>
        Engine.Scenes.Loaded.SelectMany(scene => scene.Roots).Select(root => root.Get<SceneContext>()).OfType<SceneContext>().Last();

    public T Get<T>() where T : notnull => Context.Container.Resolve<T>();

    /// <summary>
    /// Steps in frames of 0.1 s unless given longer ones; what a frame writes is on the disk before the next. Fails the test when the game
    /// has asked for a text, picture or sound that doesn't exist.
    /// </summary>
    public void Play(float seconds, float frame = ShortFrame)
    {
        Debug.EngineLog = Engine.Log;
        for (; seconds > 0; seconds -= frame)
        {
            Engine.Step(frame);
            Engine.Files.Finish();
        }
        Assert.Empty(missingContent);
    }

    public void Dispose() => Engine.Dispose();

    sealed class Overrides(Action<ContainerBuilder> register) : Module
    {
        protected override void Load(ContainerBuilder builder) => register(builder);
    }
}
