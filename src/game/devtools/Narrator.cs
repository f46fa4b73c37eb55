using System.Numerics;
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Pointers;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.Game;

/// <summary>
/// Reports a few times a second what the player faces, so that a script with a real mouse can wait instead of guessing. A line holds
/// the running tutorial, the topmost menu, and the pixel that leads on: "Tutorial01 CreateAFilmMenu 1157 224". That is where the
/// tutorial points, or else the way out of the menu.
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
        return ToPixel(engine.Screen, arrow, new Vector2(-Reach * arrow.Rect.Width, 0));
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
        var menu = game.Resolve<UISystem>().TopMostMenu?.Object;
        var target = game.Resolve<DialogFromFileSystem>().CurrentCommand switch
        {
            DialogCommandSay => Engine.Screen.Size / 2,
            DialogCommandClick => FindArrowTip(Engine),
            null when (menu?.Find("CloseButton") ?? menu?.Find("ContinueButton")) is UIObject exit =>
                ToPixel(Engine.Screen, exit, new Vector2(exit.Rect.Bounds.MidX, -exit.Rect.Bounds.MidY)),
            _ => null,
        };
        var line = $"{tutorial} {menu?.Name ?? "City"}";
        return target is { } pixel ? $"{line} {(int)pixel.X} {(int)pixel.Y}" : line;
    }

    /// <summary>Null for a point outside the window.</summary>
    static Vector2? ToPixel(Screen screen, UIObject owner, Vector2 localPoint)
    {
        var point = owner.Rect.ToWorldPoint(new Vector3(localPoint, 0)).AsVector2() * owner.Canvas!.PixelsPerUnit;
        return point == Vector2.Clamp(point, Vector2.Zero, screen.Size) ? point with { Y = screen.Height - point.Y } : null;
    }
}
