using System.Numerics;
using Autofac;
using Autofac.Core;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests;

/// <summary>The game's screen without a window: put menus on it, click what bears a name, and look at the picture.</summary>
sealed class GameFixture : IDisposable
{
    readonly TestStage stage;

    public GameFixture(params IModule[] installers)
    {
        stage = new TestStage([new DIBundleInstaller(), new StudioModule(Sounds, Purse), .. installers]);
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
    public UIObject Screen { get; } = new RootCanvas();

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
    public UIObject Find(string name) => Engine.FindOnScreen(name);

    public void Click(string name)
    {
        Press(name);
        Release();
    }

    public void Press(string name)
    {
        Engine.Input.PointerDown(Engine.PixelOf(name));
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
    public void SavePicture(string name) => Engine.SavePicture(name);

    /// <inheritdoc cref="PlayerExtensions.SaveWideAndTall"/>
    public List<string> SaveWideAndTall(string name) => Engine.SaveWideAndTall(name, () => Step());

    public void Dispose() => stage.Dispose();

    sealed class StudioModule(List<string> sounds, Purse purse) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance<ISoundService>(new SoundList(sounds));
            builder.RegisterInstance(purse).AsImplementedInterfaces();
            builder.RegisterInstance(Substitute.For<IGameStaticModel>());
            builder.RegisterInstance<IColorLibrary>(new ColorLibrary(NamedColors.Default, NamedColors.All));
        }
    }

    sealed class SoundList(List<string> played) : ISoundService
    {
        public bool IsMuted { get; set; }

        public float Volume { get; set; }

        public void PlaySound(string soundName) => played.Add(soundName);
    }
}
