using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Draws what the window shows in a frame: the lot, and the interface over it.</summary>
sealed class FrameRenderer : IDisposable
{
    readonly GameEngine engine;
    readonly WorldPicture picture = new();
    readonly WorldRenderer world;
    readonly InterfaceRenderer ui;
    Matrix4x4 lastView;
    LotLight? keptLight;
    bool hasDrawnScenery;

    public FrameRenderer(GameEngine engine, LotShading shading)
    {
        this.engine = engine;
        SmoothEdges = new SmoothEdges(hasGraphicsCard: !OpenGl.IsSoftware(), Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()));
        world = new WorldRenderer(engine.World, shading);
        ui = new InterfaceRenderer(engine);
    }

    public SmoothEdges SmoothEdges { get; }

    /// <summary>Comes first in a frame: an upload would have to wait for all that has been drawn before it.</summary>
    public void PaintInterface() => ui.Paint();

    /// <summary>Fills the window with the lot, or with its last picture while a menu hides it and the window keeps its size.</summary>
    public void DrawWorld()
    {
        var (width, height) = ((int)engine.Screen.Width, (int)engine.Screen.Height);
        Raylib.BeginDrawing();
        // The interface is laid out in pixels.
        Rlgl.Scalef(1 / GameWindow.PixelsPerUnit, 1 / GameWindow.PixelsPerUnit, 1);
        hasDrawnScenery = false;
        if (engine.World.Camera is { } camera && (camera.IsRendering || picture.IsOutgrown(width, height)))
            DrawWorld(camera, width, height);
        picture.Show(width, height, engine.World.Camera?.Effect);
        Rlgl.DrawRenderBatchActive();
    }

    public void DrawInterface() => ui.Draw();

    /// <summary>Swaps the buffers.</summary>
    public void Present() => Raylib.EndDrawing();

    /// <summary>Lets the duration of the last frame decide about smooth edges.</summary>
    public void Judge(double seconds) => SmoothEdges.Judge(seconds, hasDrawnScenery);

    /// <summary>The lot's GPU resources are freed with the window.</summary>
    public void Dispose() => ui.Dispose();

    void DrawWorld(Camera camera, int width, int height)
    {
        var view = new View(camera);
        var isAtRest = !world.Update(view) && view.WorldToPicture == lastView;
        var light = engine.World.Light;
        lastView = view.WorldToPicture;
        picture.Begin(width, height, SmoothEdges.IsOn);
        if (!isAtRest || light != keptLight || !picture.TryRestoreScenery())
        {
            picture.Clear(light.Haze);
            world.DrawScenery(view);
            hasDrawnScenery = true;
            if (isAtRest)
            {
                picture.KeepScenery();
                keptLight = light;
            }
        }
        world.DrawLife(view);
        picture.End();
    }
}
