using System.Diagnostics;
using Orvanta.Kinetra.Desktop.Rendering;
using Orvanta.Kinetra.Game;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The window in which the studio is seen and run, from its opening to its closing.</summary>
sealed class GameWindow : IDisposable
{
    /// <summary>Longer frames count as so many seconds: a machine that woke up doesn't throw everybody across the lot.</summary>
    const float LongestStep = 1 / 3f;

    /// <summary>Seconds between two looks at mouse and keyboard while the game waits.</summary>
    const double Attention = .004;

    const float MillimetresPerInch = 25.4f, UsualDotsPerInch = 96;

    readonly Stopwatch clock = new();
    volatile bool isAskedToClose;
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
        ShowCurtain();
        using var reel = icon.Result;
        WindowIcon.Show(reel);
    }

    /// <summary>Tells the game how large its stage is.</summary>
    public static void FitScreen(Screen screen)
    {
        screen.Resize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var monitor = Raylib.GetCurrentMonitor();
        var width = Raylib.GetMonitorPhysicalWidth(monitor);
        screen.DotsPerInch = width > 0
            ? Raylib.GetMonitorWidth(monitor) * MillimetresPerInch / width
            : UsualDotsPerInch * Raylib.GetWindowScaleDPI().X;
    }

    /// <summary>Ends the game after the current frame; may be called from any thread.</summary>
    public void Close() => isAskedToClose = true;

    /// <summary>Plays until the window is closed.</summary>
    public void Run(GameEngine engine, FrameMeter? meter = null)
    {
        using var renderer = new FrameRenderer(engine);
        using var input = new InputDevices(engine.Input);
        var life = new WindowLife(engine);
        clock.Restart();
        while (!isAskedToClose && !engine.Application.IsQuitRequested && meter is not { IsDone: true })
        {
            if (isResized)
                FitScreen(engine.Screen);
            isResized = false;
            life.Follow();
            if (life.IsPaused)
            {
                Wait(.05, input);
                clock.Restart();
                continue;
            }
            var delta = (float)clock.Elapsed.TotalSeconds;
            clock.Restart();
            PlayFrame(engine, Math.Min(delta, LongestStep), renderer, meter);
            Hear(input);
            if (meter is not { IsRunning: true })
                WaitForNextFrame(engine.Time.TargetFrameRate, input);
        }
    }

    public void Dispose() => Raylib.CloseWindow();

    /// <summary>Something friendlier than black, until the first scene is ready.</summary>
    static void ShowCurtain()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Color(0x4A, 0x35, 0x78));
        Raylib.EndDrawing();
    }

    void PlayFrame(GameEngine engine, float delta, FrameRenderer renderer, FrameMeter? meter)
    {
        meter?.Begin(KinetraGame.IsOpen(engine));
        engine.Step(delta);
        meter?.Mark("logic");
        renderer.DrawWorld();
        meter?.Mark("lot");
        renderer.DrawInterface();
        meter?.Mark("interface");
        meter?.End();
        renderer.Present();
        renderer.SmoothEdges.Judge(clock.Elapsed.TotalSeconds);
    }

    /// <summary>Screens that wait for their own refresh set the pace themselves as long as we are a little faster.</summary>
    void WaitForNextFrame(int frameRate, InputDevices input)
    {
        while (.95 / frameRate - clock.Elapsed.TotalSeconds is > 0 and var left)
            Wait(Math.Min(left, Attention), input);
    }

    void Wait(double seconds, InputDevices input)
    {
        Raylib.WaitTime(seconds);
        Raylib.PollInputEvents();
        Hear(input);
    }

    /// <summary>Takes up what happened to window, mouse and keyboard, which is forgotten with the next look at them.</summary>
    void Hear(InputDevices input)
    {
        isAskedToClose |= Raylib.WindowShouldClose();
        isResized |= Raylib.IsWindowResized();
        input.Read();
    }
}
