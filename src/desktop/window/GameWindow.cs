using System.Diagnostics;
using Orvanta.Kinetra.Desktop.Rendering;
using Orvanta.Kinetra.Game;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The window in which the studio is seen and run, from its opening to its closing.</summary>
sealed class GameWindow : IDisposable
{
    /// <summary>Seconds between two polls of mouse and keyboard while the game waits for its next frame.</summary>
    const double PollInterval = .004, BackgroundPollInterval = .025;

    const float MillimetersPerInch = 25.4f, UsualDotsPerInch = 96;

    readonly Stopwatch clock = new();
    volatile bool isAskedToClose;
    volatile bool isAskedToRestore;
    bool isResized;

    public GameWindow((int Width, int Height) size)
    {
        var icon = Task.Run(WindowIcon.Paint);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(size.Width, size.Height, "Kinetra");
        if (!Raylib.IsWindowReady())
            throw new ObstacleException("There is no screen to open a window on: start the game on a desktop, or set DISPLAY.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(360, 480);
        ShowPlaceholder();
        OpenGl.Load();
        Shading = new LotShading();
        using var reel = icon.Result;
        WindowIcon.Show(reel);
    }

    public LotShading Shading { get; }

    /// <summary>Passes the window's size and the monitor's pixel density to the engine.</summary>
    public static void FitScreen(Screen screen)
    {
        screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var monitor = Raylib.GetCurrentMonitor();
        var width = Raylib.GetMonitorPhysicalWidth(monitor);
        screen.DotsPerInch = width > 0
            ? Raylib.GetMonitorWidth(monitor) * MillimetersPerInch / width
            : UsualDotsPerInch * Raylib.GetWindowScaleDPI().X;
    }

    /// <summary>Ends the game after the current frame; may be called from any thread.</summary>
    public void Close() => isAskedToClose = true;

    /// <summary>Brings a minimized window back; may be called from any thread.</summary>
    public void Restore() => isAskedToRestore = true;

    /// <summary>Plays until the window is closed.</summary>
    public void Run(GameEngine engine, FrameMeter? meter = null)
    {
        using var renderer = new FrameRenderer(engine, Shading);
        using var input = new InputDevices(engine.Input);
        var life = new WindowLife(engine);
        engine.Application.CopyText = Raylib.SetClipboardText;
        engine.Application.PasteText = Raylib.GetClipboardText_;
        clock.Restart();
        while (!isAskedToClose && !engine.Application.IsQuitRequested && meter is not { IsDone: true })
        {
            if (isResized)
                FitScreen(engine.Screen);
            if (isAskedToRestore && life.IsPaused)
                Raylib.RestoreWindow();
            isResized = isAskedToRestore = false;
            life.Follow();
            if (life.IsPaused)
            {
                engine.StepPaused();
                Wait(.05, input);
                clock.Restart();
                continue;
            }
            var delta = (float)clock.Elapsed.TotalSeconds;
            clock.Restart();
            PlayFrame(engine, Math.Min(delta, FramePace.LongestStep), renderer, meter);
            ReadEvents(input);
            if (meter is not { IsRunning: true })
                WaitForNextFrame(engine, input);
        }
    }

    public void Dispose() => Raylib.CloseWindow();

    /// <summary>Something friendlier than black, until the first scene is ready.</summary>
    static void ShowPlaceholder()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Color(0x4A, 0x35, 0x78));
        Raylib.EndDrawing();
    }

    void PlayFrame(GameEngine engine, float delta, FrameRenderer renderer, FrameMeter? meter)
    {
        if (KinetraGame.IsOpen(engine))
            WarmUp.RunForMenus();
        meter?.Begin(engine);
        engine.Step(delta);
        meter?.Mark("logic");
        renderer.PaintInterface();
        meter?.Mark("painting");
        renderer.DrawWorld();
        meter?.Mark("lot");
        renderer.DrawInterface();
        meter?.Mark("interface");
        meter?.End();
        renderer.Present();
        renderer.Judge(clock.Elapsed.TotalSeconds);
    }

    /// <summary>Loading runs at full speed also without focus. The wait ends early when the window gets the focus back.</summary>
    void WaitForNextFrame(GameEngine engine, InputDevices input)
    {
        var work = clock.Elapsed.TotalSeconds;
        var isIdle = !Raylib.IsWindowFocused() && KinetraGame.IsOpen(engine);
        while (FramePace.Interval(engine.Time.TargetFrameRate, work, isIdle) - clock.Elapsed.TotalSeconds is > 0 and var left)
        {
            Wait(Math.Min(left, isIdle ? BackgroundPollInterval : PollInterval), input);
            isIdle &= !Raylib.IsWindowFocused();
        }
    }

    void Wait(double seconds, InputDevices input)
    {
        Raylib.WaitTime(seconds);
        Raylib.PollInputEvents();
        ReadEvents(input);
    }

    /// <summary>Reads the window and input events of the last poll, which the next poll discards.</summary>
    void ReadEvents(InputDevices input)
    {
        isAskedToClose |= Raylib.WindowShouldClose();
        isResized |= Raylib.IsWindowResized();
        input.Read();
    }
}
