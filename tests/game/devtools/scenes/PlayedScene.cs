using System.Numerics;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.DevTools;

/// <summary>A developer scene in the real program, with mouse and keyboard. A test fails if the scene has logged an error.</summary>
public abstract class PlayedScene : IDisposable
{
    readonly List<string> errors = [];

    protected PlayedScene(string name)
    {
        Studio = OpenedStudio.InScene(name);
        Engine.Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
                errors.Add(entry.Message);
        };
        Player = new Playtester(Studio);
    }

    private protected OpenedStudio Studio { get; }

    private protected Playtester Player { get; }

    protected GameEngine Engine => Studio.Game.Engine;

    public void Dispose()
    {
        Studio.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    /// <summary>One frame for each key.</summary>
    protected void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            Engine.Input.KeyDown(key);
            Engine.Step(.1f);
        }
    }

    /// <summary>Presses and releases within the next frame.</summary>
    protected void ClickAt(Vector2 pixel)
    {
        Engine.Input.PointerDown(pixel);
        Engine.Input.PointerUp(pixel);
    }

    protected bool Shows(string name) => Engine.Scenes.FindObject(name) is not null;

    protected string[] TextsOf(string name) => [.. Engine.FindOnScreen(name).GetAllInChildren<Label>().Select(label => label.Text)];
}
