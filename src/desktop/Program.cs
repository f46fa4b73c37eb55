using System.Runtime.InteropServices;
using Orvanta.Kinetra.Desktop;
using Orvanta.Kinetra.Game;

try
{
    var options = LaunchOptions.Read(args);
    if (options.ShowsHelp)
        Console.WriteLine(LaunchOptions.Help);
    else
        Play(options);
    return 0;
}
catch (ObstacleException obstacle)
{
    Console.Error.WriteLine(obstacle.Message);
    return 1;
}

static void Play(LaunchOptions options)
{
    DataFolder.Prepare(options.DataFolder);
    using var window = new GameWindow(options.Size);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);

    var log = new EngineLog();
    log.Written += entry => Console.Error.WriteLine(entry.Message);
    using var engine = new GameEngine(new EngineServices
    {
        Log = log,
        Preferences = new FilePreferences(Path.Combine(options.DataFolder, "preferences.json"), log),
    });
    GameWindow.FitScreen(engine.Screen);
    KinetraGame.Start(engine, new GameOptions { DataFolder = options.DataFolder, ServerUrl = "" });

    var meter = options.Frames is { } frames ? new FrameMeter(frames, options.Shot) : null;
    window.Run(engine, meter);
    if (meter is not null)
        Console.WriteLine(meter);

    void Close(PosixSignalContext signal)
    {
        signal.Cancel = true;
        window.Close();
    }
}
