/*
 * Adds to OpenedStudio the gestures of a developer: keys, long presses, clicks on overlay controls
 * and typing into fields. They feed raw events to the engine's input and then play the game for a
 * moment, so that the events have been handled when the call returns.
 */
using System.Numerics;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game.HackShortcuts;

namespace Orvanta.Game.Tests.DevTools;

/// <summary>What a developer does at the window, beyond playing.</summary>
static class Developer
{
    /// <summary>Where the default window shows only the city.</summary>
    static readonly Vector2 openGround = new(600, 330);

    extension(OpenedStudio studio)
    {
        // The exclamation mark only quiets the compiler: Find gives null when the scene has no
        // such component.
        public T Cheats<T>() where T : Hacks => studio.Game.Engine.Scenes.Find<T>()!;

        /// <summary>Collects the errors that are logged from now on.</summary>
        public List<string> WatchErrors()
        {
            var errors = new List<string>();
            // The subscription stays in place, so the returned list goes on growing while the
            // caller holds it.
            studio.Game.Engine.Log.Written += entry => errors.AddRange(entry.Level == LogLevel.Error ? [entry.Message] : []);
            return errors;
        }

        public void PressKey(Key key)
        {
            studio.Game.Engine.Input.KeyDown(key);
            studio.Game.Play(.1f);
        }

        // The pointer is down for the given seconds in all: .1 before it drifts sideways and the
        // rest after. Shorter times than .1 would make the second stretch negative.
        public void HoldPointer(float seconds, float drift = 0)
        {
            var input = studio.Game.Engine.Input;
            input.PointerDown(openGround);
            studio.Game.Play(.1f);
            input.PointerMove(openGround + new Vector2(drift, 0));
            studio.Game.Play(seconds - .1f);
            input.PointerUp(input.Position);
            studio.Game.Play(.1f);
        }

        /// <summary>Clicks a control of an overlay, after scrolling it into view.</summary>
        public void ClickControl(string name)
        {
            var engine = studio.Game.Engine;
            var control = engine.FindOnScreen(name);
            // The distance from the middle of the screen is turned into canvas units and then into
            // wheel steps of 140 units. A control 280 units below the middle gives 2, passed on as
            // -2 to scroll down.
            var stepsDown = (engine.PixelOf(control).Y - engine.Screen.Height / 2) / control.Canvas!.PixelsPerUnit / 140;
            control.GetInParents<ScrollView>()?.OnWheelTurned(-stepsDown);
            // Scrolling has moved the control, so its place is looked up again.
            var pixel = engine.PixelOf(name);
            engine.Input.PointerDown(pixel);
            engine.Input.PointerUp(pixel);
            studio.Game.Play(.2f);
        }

        /// <summary>Replaces the text of a field.</summary>
        public void Write(string field, string text)
        {
            var input = studio.Game.Engine.Input;
            studio.ClickControl(field);
            // One backspace for each character the field holds at the start, so "123" takes three.
            foreach (var _ in studio.TextOf(field))
                input.KeyDown(Key.Backspace);
            foreach (var letter in text)
                input.Type(letter);
            studio.PressKey(Key.Enter);
            studio.Game.Play(.1f);
        }

        public string TextOf(string field) => studio.Game.Engine.FindOnScreen(field).GetInChildren<TextField>()!.Text;
    }
}
