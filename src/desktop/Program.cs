/*
 * Starts the desktop game, or prints the help or runs the rule cases instead, and sets the exit
 * code. Play locks the data folder first, then lets the server and the engine start in the
 * background while this thread opens the window. At the end its resources are disposed in reverse
 * order: the engine before the server, which waits for pending requests, and the folder's lock
 * last.
 */
using System.Runtime;
using System.Runtime.InteropServices;
using orvanta;
using Orvanta.Kinetra.Desktop;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Server;

LastWords.BorrowConsole();
LastingConsole.Open();
// The crash handler captures this variable, not its value: a failure while reading the arguments
// is reported in the default folder, a later one in the chosen folder.
var options = new LaunchOptions();
CrashReport.Enable(() => options.DataFolder);
try
{
    options = LaunchOptions.Read(args);
    if (options.ShowsHelp)
        Console.WriteLine(LaunchOptions.Help);
    else if (options.RunsRuleCases)
        return RuleCases.Run(Console.Out) ? 0 : 1;
    else
        Play(options);
    return 0;
}
catch (Exception obstacle) when (obstacle is ObstacleException or ServerStartException or InvalidDataException)
{
    LastWords.Say(obstacle.Message);
    return 1;
}

static void Play(LaunchOptions options)
{
    ScreenCheck.Run();
    using var folder = new DataFolder(options.DataFolder);
    // Compiles on a spare core what the last run used, which shortens the start and the first opening of each menu.
    ProfileOptimization.SetProfileRoot(options.DataFolder);
    ProfileOptimization.StartProfile("startup.profile");
    using var server = new ServerLink(options);
    var start = new BackgroundStart(options, server);
    using var window = new GameWindow(options.Size);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close);
    SessionEnd.Watch(CloseInTime);
    // Blocks until the worker has finished its last frame, so two threads never step the engine at
    // once; a failure on the worker is rethrown here.
    using var engine = start.TakeEngine();
    LostScreen.Watch(engine.Dispose);
    server.WaitUntilReady();
    using var sound = new SoundDevice(engine);
    using var trimmer = MemoryTrimmer.Start();
    using var notifier = DBusNotifier.ForThisSession(onAnyClicked: window.Restore);
    engine.Application.Notifier = notifier;
    GameWindow.FitScreen(engine.Screen);
    if (options.Narrates)
        engine.MainThread.Run(() => engine.Scenes.Lasting.Add(new SceneObject("Narrator") { new Narrator(Console.Out) }));

    var meter = options.Frames is { } frames ? new FrameMeter(frames, options.Shot) : null;
    window.Run(engine, meter);
    // Reaches the catch above, so a script sees exit code 1 instead of an incomplete measurement.
    if (meter is { IsDone: false })
        throw new ObstacleException("The window was closed before all frames were measured.");
    if (meter is not null)
        Console.WriteLine(meter);

    void Close(PosixSignalContext signal)
    {
        // Without this the signal would end the process before Play disposes its resources.
        signal.Cancel = true;
        if (OperatingSystem.IsWindows() && signal.Signal != PosixSignal.SIGINT)
            CloseInTime();
        else
            window.Close();
    }

    // When the console closes or the user logs off, Windows ends the program as soon as this returns, and after five seconds anyway.
    void CloseInTime()
    {
        window.Close();
        Thread.Sleep(TimeSpan.FromSeconds(5));
    }
}
