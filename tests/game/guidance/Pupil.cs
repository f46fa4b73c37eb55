using System.Numerics;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>A player who reads every line and clicks where the arrow points, knowing nothing of the scripts.</summary>
sealed class Pupil(OpenedStudio studio)
{
    /// <summary>Seconds that the pupil takes for a look at the screen.</summary>
    public float Pace { get; init; } = .3f;

    /// <summary>Seconds that a frame lasts on the pupil's computer.</summary>
    public float Frame { get; init; } = PlayedGame.ShortFrame;

    /// <summary>Runs before each click.</summary>
    public Action? BeforeClick { get; init; }

    /// <summary>Runs while there is nothing to click.</summary>
    public Action? WhileIdle { get; init; }

    public bool IsInTutorial => studio.Game.Get<ITutorialsService>().IsAnyTutorialRunning;

    /// <summary>The tutorials that have begun since the game was opened.</summary>
    public IEnumerable<string> Begun => Logged("#Tutorial# Starting tutorial ");

    /// <summary>The most lines that were read without anything else to do between them.</summary>
    public int LongestSpeech { get; private set; }

    GameEngine Engine => studio.Game.Engine;

    DialogCommandBase? Command => studio.Game.Get<DialogFromFileSystem>().CurrentCommand;

    /// <summary>Goes along until no tutorial runs any more.</summary>
    public void Follow(float patience = 300)
    {
        var (end, speech) = (Engine.Time.Now + patience, new HashSet<DialogCommandBase>());
        for (Play(Pace); IsInTutorial; Play(Pace))
        {
            Assert.True(Engine.Time.Now < end, "The tutorial doesn't end:\n" + string.Join("\n", studio.Game.Log.TakeLast(30)));
            if (Command is DialogCommandSay line)
            {
                speech.Add(line);
                LongestSpeech = Math.Max(LongestSpeech, speech.Count);
                Click(() => Command == line ? Engine.Screen.Size / 2 : null);
            }
            else if (FindArrowTip() is not null)
            {
                speech.Clear();
                Click(FindArrowTip);
            }
            else if (Command is null && !Engine.Input.isFilterEnabled && studio.Game.Get<UISystem>().TopMostMenu is { } menu)
            {
                // The tutorial waits for the city, and the player is done with this menu.
                Press(Engine.PixelOf((UIObject)(menu.Object.Find("CloseButton") ?? menu.Object.Find("NextButton"))!));
            }
            else
            {
                WhileIdle?.Invoke();
            }
        }
    }

    /// <summary>The same, and neither a script nor the guard may complain.</summary>
    public void FollowWithoutMishap(float patience = 300)
    {
        Follow(patience);
        var complaints = studio.Game.Log.FindAll(line => line.StartsWith("#Dialog#") || line.Contains("lets the player go"));
        Assert.True(complaints.Count == 0, string.Join("\n", complaints));
    }

    /// <summary>Where the tutorial wants the next click; null while it wants none.</summary>
    public Vector2? FindNextPixel() => Command is DialogCommandSay ? Engine.Screen.Size / 2 : FindArrowTip();

    public void Press(Vector2 pixel)
    {
        Engine.Input.PointerDown(pixel);
        Play(.1f);
        Engine.Input.PointerUp(pixel);
        Play(.1f);
    }

    void Play(float seconds) => studio.Game.Play(seconds, Frame);

    void Click(Func<Vector2?> findPixel)
    {
        BeforeClick?.Invoke();
        if (findPixel() is { } pixel)
            Press(pixel);
    }

    Vector2? FindArrowTip() => Command is DialogCommandClick ? Narrator.FindArrowTip(Engine) : null;

    IEnumerable<string> Logged(string start) => from line in studio.Game.Log where line.StartsWith(start) select line[start.Length..];
}
