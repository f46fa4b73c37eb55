using System.Diagnostics;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Lets the game begin while its window is still being built: until that opens, it plays its first frames for nobody.</summary>
sealed class Backstage
{
    readonly Task<GameEngine> play;
    volatile bool isWindowOpen;

    public Backstage(LaunchOptions options, ServerLink server) => play = Task.Run(() => Play(options, server));

    /// <summary>Hands over the game as soon as the frame under way is done.</summary>
    public GameEngine Leave()
    {
        isWindowOpen = true;
        return play.GetAwaiter().GetResult();
    }

    GameEngine Play(LaunchOptions options, ServerLink server)
    {
        var log = new EngineLog();
        log.Written += Report;
        var files = new FileWriter(log);
        var engine = new GameEngine(new EngineServices
        {
            Log = log,
            Files = files,
            Preferences = new FilePreferences(Path.Combine(options.DataFolder, "preferences.json"), files, log),
        });
        Task.Run(() => engine.Sounds);
        Task.Run(ReadAhead);
        engine.Screen.Resize(options.Size.Width, options.Size.Height);
        var game = new GameOptions
        {
            DataFolder = options.DataFolder,
            ServerUrl = server.Url,
            ServerSecret = server.Secret,
            CloudPath = server.CloudPath,
            IsDevelopment = options.IsDevelopment,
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

    /// <summary>
    /// Menus load fonts and drawings when they first show them: by then the system has them in memory, and no frame waits for a busy disk.
    /// </summary>
    static void ReadAhead()
    {
        foreach (var folder in (string[])["fonts", "content/icons"])
            foreach (var file in Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, folder), "*", SearchOption.AllDirectories))
                File.ReadAllBytes(file);
    }

    static void Report(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            Console.Error.WriteLine(entry.Message);
        else if (entry.Level == LogLevel.Warning)
            Console.WriteLine(entry.Message);
    }
}
