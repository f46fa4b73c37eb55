using System.Numerics;
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.Game;

/// <summary>
/// Reports a few times a second what the player faces, so that a script with a real mouse can wait instead of guessing. A line holds
/// the running tutorial, the topmost menu, and the pixel that the tutorial wants clicked: "Tutorial01 CreateAFilmMenu 1157 224".
/// </summary>
public sealed class Narrator(TextWriter output) : Component, IUpdated
{
    const double Interval = .2;

    /// <summary>From the middle of the arrow to just beyond its tip, as a share of its length.</summary>
    const float Reach = .7f;

    double nextReport;

    /// <summary>The pixel at which a tutorial's arrow points; null if there is no arrow in the window.</summary>
    public static Vector2? FindArrowTip(GameEngine engine)
    {
        var pointer = engine.Scenes.FindObject(nameof(ScreenPointer)) ?? engine.Scenes.FindObject("WorldArrow");
        if (pointer?.Find("Arrow") is not UIObject arrow)
            return null;
        var tip = arrow.Rect.ToWorldPoint(new Vector3(-Reach * arrow.Rect.Width, 0, 0)).AsVector2() * arrow.Canvas!.PixelsPerUnit;
        return tip == Vector2.Clamp(tip, Vector2.Zero, engine.Screen.Size) ? tip with { Y = engine.Screen.Height - tip.Y } : null;
    }

    public void Update(float delta)
    {
        if (Engine.Time.Now < nextReport)
            return;
        nextReport = Engine.Time.Now + Interval;
        var isOpen = KinetraGame.IsOpen(Engine) && Engine.Scenes.IsLoaded(KernelScene.GameSceneName);
        output.WriteLine(isOpen ? Describe(Engine.Scenes.FindAll<SceneContext>()[^1].Container) : "None Splash");
    }

    string Describe(ILifetimeScope game)
    {
        var tutorial = game.Resolve<ITutorialsService>().IsAnyTutorialRunning
            ? game.Resolve<ITutorialHelper>().CurrentTutorial
            : eKinetraTutorial.None;
        var menu = game.Resolve<UISystem>().TopMostMenu?.Object.Name ?? "City";
        var target = game.Resolve<DialogFromFileSystem>().CurrentCommand switch
        {
            DialogCommandSay => Engine.Screen.Size / 2,
            DialogCommandClick => FindArrowTip(Engine),
            _ => null,
        };
        return target is { } pixel ? $"{tutorial} {menu} {(int)pixel.X} {(int)pixel.Y}" : $"{tutorial} {menu}";
    }
}
