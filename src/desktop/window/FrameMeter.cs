using System.Diagnostics;
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Desktop.Rendering;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.UI;
using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop;

/// <summary>
/// Waits until the city is open, then runs a number of frames uncapped and reports the time and allocations of each phase.
/// </summary>
sealed class FrameMeter(int frames, string? shot)
{
    /// <summary>The city's first frames still upload meshes and bake light.</summary>
    const int WarmUp = 90;

    /// <summary>Until the money of the welcome has flown into the purse.</summary>
    const int WarmUpAfterWelcome = 300;

    readonly Dictionary<string, (double Milliseconds, long Bytes)> parts = [];
    readonly Stopwatch clock = new(), whole = new();
    double opening;
    long allocated;
    int frame = -WarmUp;

    public bool IsRunning { get; private set; }

    public bool IsDone => frame == frames;

    public void Begin(GameEngine engine)
    {
        if (!IsRunning && KinetraGame.IsOpen(engine))
        {
            IsRunning = true;
            opening = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        }
        if (IsRunning && frame < 0)
            LeaveWelcome(engine);
        if (frame == 0)
            whole.Start();
        Restart();
    }

    /// <summary>Ends a phase of the frame, and waits for the GPU. The start is left to run as it does for players.</summary>
    public void Mark(string part)
    {
        if (!IsRunning)
            return;
        OpenGl.Finish();
        if (whole.IsRunning)
        {
            var (milliseconds, bytes) = parts.GetValueOrDefault(part);
            parts[part] = (milliseconds + clock.Elapsed.TotalMilliseconds, bytes + GC.GetAllocatedBytesForCurrentThread() - allocated);
        }
        Restart();
    }

    public void End()
    {
        if (IsRunning && ++frame == frames && shot is not null)
            Save(shot);
    }

    public override string ToString()
    {
        var each = string.Join(
            ", ", parts.Select(part => $"{part.Key} {part.Value.Milliseconds / frames:F1} ms {part.Value.Bytes / frames} bytes"));
        var average = whole.Elapsed.TotalMilliseconds / frames;
        return $"City open after {opening:F2} s; {average:F1} ms a frame ({1000 / average:F0} frames a second): {each}; "
            + $"memory {Environment.WorkingSet >> 20} MB";
    }

    /// <summary>Whether a start is greeted depends on the seconds since the last one. Behind the welcome the studio stands still.</summary>
    void LeaveWelcome(GameEngine engine)
    {
        if (engine.Scenes.FindObject(nameof(WelcomeMenu))?.Get<WelcomeMenu>() is not { HasFocus: true })
            return;
        engine.MainThread.Run(engine.Scenes.FindAll<SceneContext>()[^1].Container.Resolve<WelcomeMenuController>().OnContinueButtonClicked);
        frame = -WarmUpAfterWelcome;
    }

    void Restart()
    {
        allocated = GC.GetAllocatedBytesForCurrentThread();
        clock.Restart();
    }

    static void Save(string path)
    {
        Rlgl.DrawRenderBatchActive();
        using var picture = ScreenPicture.Take();
        using var png = picture.Encode(SKEncodedImageFormat.Png, quality: 100);
        try
        {
            // Raylib itself finds no folder whose name has accents on Windows.
            File.WriteAllBytes(path, png.AsSpan());
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            throw new ObstacleException($"The picture can't be written to {path}: choose another file.");
        }
    }
}
