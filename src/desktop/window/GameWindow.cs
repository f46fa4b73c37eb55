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

    const float MillimetresPerInch = 25.4f, UsualDotsPerInch = 96;

    readonly Stopwatch clock = new();
    volatile bool isAskedToClose;

    public GameWindow((int Width, int Height) size)
    {
        var icon = Task.Run(WindowIcon.Paint);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint);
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
        var input = new InputDevices(engine.Input);
        var life = new WindowLife(engine);
        clock.Restart();
        while (!isAskedToClose && !engine.Application.IsQuitRequested && !Raylib.WindowShouldClose() && meter is not { IsDone: true })
        {
            if (Raylib.IsWindowResized())
                FitScreen(engine.Screen);
            life.Follow();
            if (life.IsPaused)
            {
                Rest();
                continue;
            }
            var delta = (float)clock.Elapsed.TotalSeconds;
            clock.Restart();
            input.Read();
            PlayFrame(engine, Math.Min(delta, LongestStep), renderer, meter);
            if (meter is not { IsRunning: true })
                WaitForNextFrame(engine.Time.TargetFrameRate);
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
    void WaitForNextFrame(int frameRate)
    {
        var left = .95 / frameRate - clock.Elapsed.TotalSeconds;
        if (left > 0)
            Raylib.WaitTime(left);
    }

    void Rest()
    {
        Raylib.WaitTime(.05);
        Raylib.PollInputEvents();
        clock.Restart();
    }
}
