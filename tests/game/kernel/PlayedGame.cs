using Autofac;
using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Kinetra.Game;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.Kernel;

/// <summary>The whole program from its first frame on, as the window opens it, with a clock that the test winds.</summary>
public sealed class PlayedGame : IDisposable
{
    public PlayedGame(GameOptions options, IPreferences preferences, Func<Action<Action>, IWebClient>? web = null)
    {
        Engine = new GameEngine(new EngineServices
        {
            Preferences = preferences,
            Random = new Random(1),
            DeviceLanguage = "en",
            Web = web?.Invoke(action => Engine!.MainThread.Post(action)),
        });
        Engine.Log.Written += entry => Log.Add(entry.Message);
        StudioProgram.Open(Engine, options, new PlayedTime(Engine.Time))
            .Container.Resolve<IMessageBusGlobalSubscriber>().Subscribe<LoginErrorEvent>(Errors.Add);
    }

    public GameEngine Engine { get; }

    public List<string> Log { get; } = [];

    public List<LoginErrorEvent> Errors { get; } = [];

    public bool IsRunning => Engine.Scenes.IsLoaded(KernelScene.GameSceneName) && Get<GameSystem>().IsGameplayRunning;

    public T Get<T>() where T : notnull => Engine.Scenes.FindAll<SceneContext>()[^1].Container.Resolve<T>();

    /// <summary>The disk is as fast as the clock.</summary>
    public void Play(float seconds)
    {
        for (; seconds > 0; seconds -= .1f)
        {
            Engine.Step(.1f);
            Engine.Files.Finish();
        }
    }

    public void Dispose() => Engine.Dispose();

    /// <summary>A clock that goes on with the frames that are played: ten minutes of play take seconds.</summary>
    sealed class PlayedTime(GameTime played) : Module
    {
        protected override void Load(ContainerBuilder builder) => builder.RegisterInstance<TimeProvider>(new Clock(played));

        sealed class Clock(GameTime played) : TimeProvider
        {
            readonly DateTimeOffset start = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

            public override DateTimeOffset GetUtcNow() => start + TimeSpan.FromSeconds(played.Now);
        }
    }
}
