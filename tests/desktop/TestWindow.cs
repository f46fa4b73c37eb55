using System.Numerics;
using Orvanta.Kinetra.Desktop;
using Orvanta.Kinetra.Desktop.Rendering;
using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Desktop.Tests;

/// <summary>A real window with an empty scene, drawn frame by frame. Tests that need one are left out where there is no screen.</summary>
sealed class TestWindow : IDisposable
{
    readonly GameWindow window;
    SKBitmap? picture;

    public TestWindow(int width = 400, int height = 600)
    {
        try
        {
            ScreenCheck.Run();
        }
        catch (ObstacleException obstacle)
        {
            Assert.Skip(obstacle.Message);
        }
        window = new GameWindow((width, height)) { PatienceAtClosing = Timeout.InfiniteTimeSpan };
        Engine = new GameEngine();
        GameWindow.FitScreen(Engine.Screen);
        Engine.Scenes.Register("Test", _ => { });
        Scene = Engine.Scenes.Load("Test");
        Renderer = new FrameRenderer(Engine, window.Shading);
    }

    public GameEngine Engine { get; }

    public Scene Scene { get; }

    public FrameRenderer Renderer { get; }

    /// <summary>Adds a plain area of so many pixels, in a canvas of its own.</summary>
    public UIObject AddCanvas(float x, float y, float width, float height, SKColor color)
    {
        var canvas = new UIObject("Canvas", Anchors.BottomLeft, new(width, height), new(x, y))
        {
            new Canvas(), new Image { Color = color },
        };
        Scene.Add(canvas);
        return canvas;
    }

    /// <summary>A gray plain, and the camera that looks at its middle.</summary>
    public void AddGround()
    {
        var ground = MeshBuilder.Build(mesh => mesh.Quad(new(-90, 0, 90), new(90, 0, 90), new(90, 0, -90), new(-90, 0, -90), 0xC0C0C0));
        Scene.Add(new SceneObject("Ground") { new ModelRenderer { Mesh = ground, IsGround = true } });
        var camera = new Camera();
        Add("Camera", camera, new LotCamera(Vector3.Zero, Aspect: Engine.Screen.Aspect).Eye);
        camera.LookAt(Vector3.Zero);
    }

    public SceneObject Add(string name, Component component, Vector3 position)
    {
        var added = new SceneObject(name) { component };
        added.Transform.LocalPosition = position;
        Scene.Add(added);
        return added;
    }

    public void Draw(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            Engine.Step(.02f);
            Renderer.PaintInterface();
            Renderer.DrawWorld();
            Renderer.DrawInterface();
            Rlgl.DrawRenderBatchActive();
            picture?.Dispose();
            picture = ScreenPicture.Take();
            Renderer.Present();
        }
    }

    /// <summary>Lets the window set the pace, until the scene quits.</summary>
    public void Run() => window.Run(Engine);

    /// <summary>A pixel of the last frame, counted from the lower left.</summary>
    public Color ColorAt(float x, float y)
    {
        var color = picture!.GetPixel((int)x, (int)(Engine.Screen.Height - 1 - y));
        return new Color(color.Red, color.Green, color.Blue);
    }

    public float BrightnessAt(Vector3 place)
    {
        var at = Engine.World.Camera!.ToViewport(place) * Engine.Screen.Size;
        var color = ColorAt(at.X, at.Y);
        return (color.R + color.G + color.B) / 3f;
    }

    public void Dispose()
    {
        picture?.Dispose();
        Renderer.Dispose();
        Engine.Dispose();
        window.Dispose();
    }
}
