using System.Diagnostics;
using Orvanta.Kinetra.Desktop.Rendering;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop;

/// <summary>Plays a number of frames as fast as the machine can, and tells how long each part of them took.</summary>
sealed class FrameMeter(int frames, string? shot)
{
    readonly int warmUp = Math.Min(frames / 2, 60);
    readonly Dictionary<string, double> parts = [];
    readonly Stopwatch clock = new(), whole = new();
    double start;
    int frame;

    public bool IsDone => frame >= frames;

    public void Begin()
    {
        if (frame == warmUp)
            whole.Start();
        clock.Restart();
    }

    /// <summary>A part of the frame is done, on the graphics card as well.</summary>
    public void Mark(string part)
    {
        OpenGl.Finish();
        if (whole.IsRunning)
            parts[part] = parts.GetValueOrDefault(part) + clock.Elapsed.TotalMilliseconds;
        clock.Restart();
    }

    public void End()
    {
        if (frame == 0)
            start = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
        if (++frame == frames && shot is not null)
            Save(shot);
    }

    public override string ToString()
    {
        var measured = Math.Max(1, frames - warmUp);
        var each = string.Join(", ", parts.Select(part => $"{part.Key} {part.Value / measured:F1}"));
        var average = whole.Elapsed.TotalMilliseconds / measured;
        return $"{average:F1} ms per frame ({1000 / average:F0} frames a second): {each}; "
            + $"first frame after {start:F1} s; memory {Environment.WorkingSet >> 20} MB";
    }

    static void Save(string path)
    {
        Rlgl.DrawRenderBatchActive();
        var picture = Raylib.LoadImageFromScreen();
        var isSaved = Raylib.ExportImage(picture, path);
        Raylib.UnloadImage(picture);
        if (!isSaved)
            throw new ObstacleException($"The picture can't be written to {path}: choose another file, ending in .png.");
    }
}
