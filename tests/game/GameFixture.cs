using System.Numerics;
using Autofac;
using Autofac.Core;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Core.Game.Utils;
using Orvanta.Game.Tests.Look;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests;

/// <summary>The game's screen without a window: put menus on it, click what bears a name, and look at the picture.</summary>
sealed class GameFixture : IDisposable
{
    readonly TestStage stage;

    public GameFixture(params IModule[] installers)
    {
        stage = new TestStage([new DIBundleInstaller(), new StudioModule(Sounds, Purse), .. installers]);
        var scaler = new CanvasScaler();
        Screen = new UIObject("Screen") { new Canvas(), scaler, new iPadCanvasScaler { canvasScaler = scaler } };
        stage.Scene.Add(Screen);
        Resize(1080, 1920);
    }

    public GameEngine Engine => stage.Engine;

    public ILifetimeScope Services => stage.Services;

    public List<string> Log => stage.Log;

    /// <summary>The names of the sounds played so far.</summary>
    public List<string> Sounds { get; } = [];

    /// <summary>What the player can pay with.</summary>
    public Purse Purse { get; } = new();

    /// <summary>The root canvas: 1080 units wide, as many pixels for a unit as the window's size gives.</summary>
    public UIObject Screen { get; }

    public T Add<T>(T made) where T : SceneObject
    {
        Screen.Add(made);
        Step();
        return made;
    }

    public void Resize(int width, int height)
    {
        Engine.Screen.Resize(width, height);
        Step();
    }

    public void Step(int frames = 1, float seconds = .1f) => stage.Step(frames, seconds);

    /// <summary>The first active object of that name.</summary>
    public UIObject Find(string name) => Engine.Scenes.FindObject(name) as UIObject
        ?? throw new InvalidOperationException($"Nothing named {name} is on the screen.");

    public void Click(string name)
    {
        Press(name);
        Release();
    }

    public void Press(string name)
    {
        Engine.Input.PointerDown(PixelOf(name));
        Step();
    }

    /// <summary>Moves the finger that is down, in pixels.</summary>
    public void Move(float right, float down)
    {
        Engine.Input.PointerMove(Engine.Input.Position + new Vector2(right, down));
        Step();
    }

    public void Release()
    {
        Engine.Input.PointerUp(Engine.Input.Position);
        Step();
    }

    /// <summary>Saves the screen as artifacts/pictures/NAME.png.</summary>
    public void SavePicture(string name)
    {
        var (width, height) = ((int)Engine.Screen.Width, (int)Engine.Screen.Height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear(new SKColor(0xFFA8CE66));
        Engine.Interface.Paint(surface.Canvas);
        using var data = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(PictureSheet.Folder);
        File.WriteAllBytes(Path.Combine(PictureSheet.Folder, name + ".png"), data.ToArray());
    }

    public void Dispose() => stage.Dispose();

    /// <summary>The middle of an object; it has to be the one that a finger would meet there.</summary>
    Vector2 PixelOf(string name)
    {
        var target = Find(name);
        var bounds = target.Rect.Bounds;
        var middle = target.Rect.ToWorldPoint(new Vector3(bounds.MidX, -bounds.MidY, 0));
        var pixel = new Vector2(middle.X, middle.Y) * target.Canvas!.PixelsPerUnit;
        pixel.Y = Engine.Screen.Height - pixel.Y;
        for (SceneObject? at = Engine.Interface.Pick(pixel); at != target; at = at.Parent)
            if (at is null)
                throw new InvalidOperationException($"A finger on {name} meets {Engine.Interface.Pick(pixel)?.Name ?? "nothing"}.");
        return pixel;
    }

    sealed class StudioModule(List<string> sounds, Purse purse) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance<ISoundService>(new SoundList(sounds));
            builder.RegisterInstance(purse).AsImplementedInterfaces();
            builder.RegisterInstance<IColorLibrary>(new ColorLibrary(NamedColours.Default, NamedColours.All));
        }
    }

    sealed class SoundList(List<string> played) : ISoundService
    {
        public bool IsMuted { get; set; }

        public float Volume { get; set; }

        public void PlaySound(string soundName) => played.Add(soundName);
    }
}
