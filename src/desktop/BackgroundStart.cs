using System.Diagnostics;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Starts the engine on a worker thread while the main thread opens the window, and steps it headless until then.</summary>
sealed class BackgroundStart
{
    readonly Task<GameEngine> play;
    volatile bool isWindowOpen;

    public BackgroundStart(LaunchOptions options, ServerLink server) => play = Task.Run(() => Play(options, server));

    /// <summary>Waits for the current frame, stops the worker and returns the engine for the main thread to step.</summary>
    public GameEngine TakeEngine()
    {
        isWindowOpen = true;
        var engine = play.GetAwaiter().GetResult();
        Core.GameLanguage.Texts = engine.Texts;
        Debug.EngineLog = engine.Log;
        return engine;
    }

    GameEngine Play(LaunchOptions options, ServerLink server)
    {
        var log = new EngineLog();
        log.Written += entry => Report(entry, options.IsDevelopment);
        var files = new FileWriter(log);
        var engine = new GameEngine(new EngineServices
        {
            Log = log,
            Files = files,
            Preferences = OpenPreferences(Path.Combine(options.DataFolder, "preferences.json"), files, log),
        });
        Task.Run(() => engine.Sounds);
        Task.Run(ReadAhead);
        var (width, height) = options.Size ?? LaunchOptions.UsualSize;
        engine.Screen.Resize(width, height);
        var game = new GameOptions
        {
            DataFolder = options.DataFolder,
            ServerUrl = server.Url,
            ServerSecret = server.Secret,
            CloudPath = server.CloudPath,
            IsDevelopment = options.IsDevelopment,
            DeveloperScene = options.Scene,
        };
        engine.MainThread.Run(() => KinetraGame.Start(engine, game));

        for (var clock = Stopwatch.StartNew(); !isWindowOpen; Thread.Sleep(1))
        {
            var delta = (float)clock.Elapsed.TotalSeconds;
            clock.Restart();
            engine.Step(delta);
        }
        return engine;
    }

    /// <summary>They name the player's account: a start without them would found a second one.</summary>
    static FilePreferences OpenPreferences(string path, FileWriter files, EngineLog log)
    {
        try
        {
            return new FilePreferences(path, files, log);
        }
        catch (LockedFileException locked)
        {
            throw new ObstacleException($"{locked.Path} can't be read: make yourself its owner, or choose another folder with --data DIR.");
        }
    }

    /// <summary>Warms the OS file cache: menus load fonts and drawings on first use, and no frame should wait for a busy disk.</summary>
    static void ReadAhead()
    {
        foreach (var folder in (string[])["fonts", "content/icons"])
            foreach (var file in Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, folder), "*", SearchOption.AllDirectories))
                File.ReadAllBytes(file);
    }

    static void Report(LogEntry entry, bool isDevelopment)
    {
        if (entry.Level == LogLevel.Error)
            Console.Error.WriteLine(entry.Message);
        else if (entry.Level == LogLevel.Warning || isDevelopment)
            Console.WriteLine(entry.Message);
    }
}
