/*
 * Drives the engine and its renderer frame by frame in a real window, so that a script can act in
 * a frame and learn what that frame cost. Play repeats PlayFrame for a given time, and PixelOf
 * tells the script where to click. One stopwatch serves both to space the frames and to time them.
 * The engine belongs to the caller and is not disposed here.
 */
using System.Diagnostics;
using System.Numerics;
using Orvanta.Kinetra.Desktop;
using Orvanta.Kinetra.Desktop.Rendering;
using Orvanta.Kinetra.Game;

namespace Orvanta.Bench;

/// <summary>The game's real window, played in real time by a script that times every frame, from input to buffer swap.</summary>
sealed class MeteredWindow : IDisposable
{
    readonly GameEngine engine;
    readonly GameWindow window;
    readonly FrameRenderer renderer;
    readonly Stopwatch clock = Stopwatch.StartNew();

    public MeteredWindow(GameEngine engine, int width, int height)
    {
        this.engine = engine;
        window = new GameWindow((width, height));
        GameWindow.FitScreen(engine.Screen);
        renderer = new FrameRenderer(engine, window.Shading);
        WarmUp.RunForMenus();
    }

    /// <summary>Returns the milliseconds that each frame took.</summary>
    /// <param name="first">Happens in the first frame, and counts towards it.</param>
    /// <param name="each">Happens in every frame.</param>
    public List<double> Play(double seconds, Action? first = null, Action? each = null)
    {
        var playing = Stopwatch.StartNew();
        // One frame is played even for zero seconds. Adding the delegates runs first before each,
        // and gives null if both are null.
        List<double> frames = [PlayFrame(first + each)];
        while (playing.Elapsed.TotalSeconds < seconds)
            frames.Add(PlayFrame(each));
        return frames;
    }

    /// <summary>The middle of an object on the screen.</summary>
    public Vector2 PixelOf(string name)
    {
        var target = engine.Scenes.FindObject(name) as UIObject
            ?? throw new InvalidOperationException($"There is no {name} on the screen.");
        var bounds = target.Rect.Bounds;
        // The rectangle's y is negated going into world space, and the result is scaled from
        // canvas units to pixels. The next line flips y again, since pointer positions count from
        // the top of the screen.
        var middle = target.Rect.ToWorldPoint(new Vector3(bounds.MidX, -bounds.MidY, 0)) * target.Canvas!.PixelsPerUnit;
        var pixel = new Vector2(middle.X, engine.Screen.Height - middle.Y);
        // Picking returns the topmost hit, which may be a child of the target, such as its label.
        // So the loop climbs the parents until it meets the target; running out of parents means
        // that something else covers it, or that nothing was hit.
        var hit = engine.Interface.Pick(pixel);
        for (SceneObject? at = hit; at != target; at = at.Parent)
            if (at is null)
                throw new InvalidOperationException($"A click on {name} meets {hit?.Name ?? "nothing"}.");
        return pixel;
    }

    public void Dispose()
    {
        renderer.Dispose();
        window.Dispose();
    }

    double PlayFrame(Action? action)
    {
        // The clock still runs from the start of the previous frame, so a frame that took longer
        // than 1/60 s is followed at once by the next.
        while (clock.Elapsed.TotalSeconds < OpenCity.Frame)
            Thread.Sleep(1);
        // Capped, because the clock also counts the time between two calls of Play, which can be
        // long.
        var delta = Math.Min((float)clock.Elapsed.TotalSeconds, FramePace.LongestStep);
        // Restarted after the wait and before the action, so that the result leaves out the sleep
        // but includes what the script does.
        clock.Restart();
        if (action is not null)
            engine.MainThread.Run(action);
        engine.Step(delta);
        renderer.PaintInterface();
        renderer.DrawWorld();
        renderer.DrawInterface();
        renderer.Present();
        renderer.Judge(clock.Elapsed.TotalSeconds);
        return clock.Elapsed.TotalMilliseconds;
    }
}
