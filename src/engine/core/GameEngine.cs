using System.Diagnostics;

namespace Orvanta.Engine;

/// <summary>The engine's external dependencies; tests replace them.</summary>
public sealed class EngineServices
{
    public EngineLog Log { get; init; } = new();

    public IPreferences Preferences { get; init; } = new MemoryPreferences();

    public FileWriter? Files { get; init; }

    public IWebClient? Web { get; init; }

    public Random Random { get; init; } = new();

    /// <summary>The language of the computer's user, see <see cref="Engine.DeviceLanguage"/>.</summary>
    public string DeviceLanguage { get; init; } = Engine.DeviceLanguage.Detect();

    /// <summary>What designers and artists edit, beside the program.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");
}

/// <summary>The headless engine. Its host feeds it input, steps it frame by frame, and draws or inspects its scenes.</summary>
public sealed class GameEngine : IDisposable
{
    static readonly TimeSpan LongestQuitDelay = TimeSpan.FromSeconds(1);

    readonly Action playFrame;
    readonly Lazy<AudioLibrary> sounds;

    public GameEngine(EngineServices? services = null)
    {
        services ??= new EngineServices();
        Log = services.Log;
        Preferences = services.Preferences;
        Files = services.Files ?? new FileWriter(Log);
        Random = services.Random;
        DeviceLanguage = services.DeviceLanguage;
        ContentFolder = services.ContentFolder;
        Application = new Application(Log);
        Texts = new Localization(Path.Combine(ContentFolder, "texts"), Log);
        Time = new GameTime();
        MainThread = new MainThread(Log);
        Web = services.Web ?? new HttpWebClient(MainThread);
        Routines = new Routines(Time, Log);
        Tweens = new Tweens(Log);
        Paths = new PathFinder(Log);
        Frames = new FrameList(Log);
        Screen = new Screen();
        Bundles = new AssetBundles(Web, Templates);
        Input = new FilteredInputModule(this);
        Scenes = new Scenes(this);
        sounds = new Lazy<AudioLibrary>(() => new AudioLibrary(Path.Combine(ContentFolder, "sounds"), Log));
        playFrame = PlayFrame;
    }

    public EngineLog Log { get; }

    public GameTime Time { get; }

    public Random Random { get; }

    public Application Application { get; }

    public IPreferences Preferences { get; }

    public FileWriter Files { get; }

    public IWebClient Web { get; }

    public string DeviceLanguage { get; }

    public string ContentFolder { get; }

    public Localization Texts { get; }

    public MainThread MainThread { get; }

    public Routines Routines { get; }

    public Tweens Tweens { get; }

    public Templates Templates { get; } = new();

    /// <summary>Assets that are fetched while the game runs.</summary>
    public AssetBundles Bundles { get; }

    public PathFinder Paths { get; }

    public Screen Screen { get; }

    public World World { get; } = new();

    /// <summary>The mix that the audio device reads.</summary>
    public AudioOutput Audio { get; } = new();

    public AudioMixer Mixer { get; } = new();

    /// <summary>The sounds and songs of the content folder, read when they are first asked for.</summary>
    public AudioLibrary Sounds => sounds.Value;

    public Interface Interface { get; } = new();

    public FilteredInputModule Input { get; }

    public Scenes Scenes { get; }

    internal FrameList Frames { get; }

    internal Animations Animations { get; } = new();

    /// <summary>Plays one frame that lasts so many seconds.</summary>
    public void Step(float seconds)
    {
        Time.Advance(seconds);
        MainThread.Run(playFrame);
    }

    public void SetFocus(bool hasFocus) => MainThread.Run(() => Frames.Notify(listener => listener.OnFocusChanged(hasFocus)));

    public void SetPaused(bool isPaused) => MainThread.Run(() =>
    {
        Audio.IsSuspended = isPaused;
        Frames.Notify(listener => listener.OnPauseChanged(isPaused));
    });

    /// <summary>What the host calls in place of <see cref="Step"/> while the game is paused.</summary>
    public void StepPaused() => MainThread.Run(() => Frames.Notify(listener => listener.WhilePaused()));

    /// <summary>Notifies the quit listeners, unloads all scenes, and waits for pending file writes.</summary>
    public void Dispose() => MainThread.Run(() =>
    {
        // Whoever waits for the disk hears of it while there is still a game.
        Files.Finish();
        var quitting = Stopwatch.StartNew();
        // Pending requests finish first, so that the last save holds their outcome; then those that quitting itself sends.
        DeliverCallbacks(quitting);
        Frames.Notify(listener => listener.OnQuit());
        DeliverCallbacks(quitting);
        Web.AbortAll();
        Scenes.UnloadAll();
        Preferences.Save();
        Files.Finish();
        // Whatever kept the last save from the disk may have passed.
        Files.RetryRefused();
        Files.Finish();
    });

    void DeliverCallbacks(Stopwatch quitting)
    {
        while (Application.IsQuitDelayed && quitting.Elapsed < LongestQuitDelay)
        {
            MainThread.Update();
            Thread.Sleep(1);
        }
    }

    void PlayFrame()
    {
        Audio.Advance(Time.UnscaledDelta);
        MainThread.Update();
        Files.Update();
        Paths.Update();
        Input.Update();
        Frames.Update(Time.Delta);
        Routines.Update();
        Tweens.Update(Time.Delta);
        Animations.Update();
        World.Triggers.Update();
        Frames.LateUpdate(Time.Delta);
        Interface.UpdateLayouts();
        Routines.EndFrame();
        Input.EndFrame();
        Preferences.Save();
    }
}
