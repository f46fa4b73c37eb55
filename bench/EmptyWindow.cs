using System.Diagnostics;
using Raylib_cs;

namespace Orvanta.Bench;

/// <summary>The baselines of the real window: how soon a program that does nothing shows a frame, and what filling it once costs.</summary>
static class EmptyWindow
{
    const int Frames = 400;

    public static void Measure(int width, int height)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitWindow(width, height, "Empty");
        Fill(width, height);
        var opening = DateTime.Now - Process.GetCurrentProcess().StartTime;
        var clock = Stopwatch.StartNew();
        for (var frame = 0; frame < Frames; frame++)
            Fill(width, height);
        Console.WriteLine($"First frame after {opening.TotalSeconds:F2} s; {clock.Elapsed.TotalMilliseconds / Frames:F1} ms a frame");
        Raylib.CloseWindow();
    }

    static void Fill(int width, int height)
    {
        Raylib.BeginDrawing();
        Raylib.DrawRectangle(0, 0, width, height, Raylib_cs.Color.SkyBlue);
        Raylib.EndDrawing();
    }
}
