using System.Diagnostics;
using System.Runtime.InteropServices;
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

    /// <param name="size">In pixels; null for the usual size, which follows the screen's scale.</param>
    public GameWindow((int Width, int Height)? size)
    {
        var icon = Task.Run(WindowIcon.Paint);
        CheckLibrary();
        WindowOpening.Run(size);
        Raylib.SetExitKey(KeyboardKey.Null);
        OpenGl.Load();
        Shading = new LotShading();
        using var reel = icon.Result;
        WindowIcon.Show(reel);
    }

    public LotShading Shading { get; }

    /// <summary>After that the program ends, though its window hasn't closed. Tests go on after a window, so they wait for it.</summary>
    public TimeSpan PatienceAtClosing { get; init; } = TimeSpan.FromSeconds(3);

    /// <summary>
    /// How many pixels each of the units has in which Raylib counts the window and the mouse: 2 on a Mac's Retina screen, elsewhere 1.
    /// </summary>
    public static float PixelsPerUnit => Raylib.GetScreenWidth() is > 0 and var width ? (float)Raylib.GetRenderWidth() / width : 1;

    /// <summary>Passes the window's size and the monitor's pixel density to the engine.</summary>
    public static void FitScreen(Screen screen)
    {
        screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        var monitor = Raylib.GetCurrentMonitor();
        var size = (Raylib.GetMonitorPhysicalWidth(monitor), Raylib.GetMonitorPhysicalHeight(monitor));
        screen.DotsPerInch =
            MeasureDensity(Raylib.GetMonitorWidth(monitor) * PixelsPerUnit, size) ?? UsualDotsPerInch * Raylib.GetWindowScaleDPI().X;
    }

    /// <param name="pixels">Of the monitor's width.</param>
    /// <param name="size">In millimeters.</param>
    /// <returns>Dots per inch; null when the size is unknown. Many televisions give their aspect ratio instead, as centimeters.</returns>
    public static float? MeasureDensity(float pixels, (int Width, int Height) size) =>
        size.Width > 0 && size is not ((160, 90 or 100) or (16, 9 or 10)) ? pixels * MillimetersPerInch / size.Width : null;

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
            // A move to a screen of another density changes the pixels alone, which Raylib doesn't report.
            if (isResized || Raylib.GetRenderWidth() != engine.Screen.Width)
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
            var delta = Math.Min((float)clock.Elapsed.TotalSeconds, FramePace.LongestFrame);
            clock.Restart();
            for (; delta > FramePace.LongestStep; delta -= FramePace.LongestStep)
                engine.Step(FramePace.LongestStep);
            PlayFrame(engine, delta, renderer, meter);
            ReadEvents(input);
            if (meter is not { IsRunning: true })
                WaitForNextFrame(engine, input);
        }
    }

    /// <summary>On Linux, a copied text is handed to the desktop's clipboard manager. One that hangs must not keep the program.</summary>
    public void Dispose()
    {
        using var patience = new Timer(_ => Environment.Exit(0), null, PatienceAtClosing, Timeout.InfiniteTimeSpan);
        Raylib.CloseWindow();
    }

    static void CheckLibrary()
    {
        if (!NativeLibrary.TryLoad("raylib", typeof(Raylib).Assembly, null, out _))
            throw new ObstacleException(
                $"The game can't open a window on this kind of machine ({RuntimeInformation.RuntimeIdentifier}): it runs on Windows and "
                + "Linux with an x64 processor, and on Macs.");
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
        // Raylib's own wait is more exact, but keeps a processor busy for a twentieth of it.
        if (seconds < BackgroundPollInterval)
            Raylib.WaitTime(seconds);
        else
            Thread.Sleep(TimeSpan.FromSeconds(seconds));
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
