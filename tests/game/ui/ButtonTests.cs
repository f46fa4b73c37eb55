/*
 * Plays presses, drags and holds against the buttons through the engine's input, one frame at a
 * time. Add puts a button of 400 by 400 in the middle of its parent and counts its clicks in a
 * shared field, which most tests compare at the end. Input is only queued or half finished until a
 * Step or Release, so the order of those calls is part of each case.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

public sealed class ButtonTests : IDisposable
{
    readonly GameFixture game = new();
    int clicks;

    public void Dispose() => game.Dispose();

    T Add<T>(T button, UIObject? parent = null) where T : ButtonBase
    {
        var owner = new UIObject("Button", size: new Vector2(400, 400)) { new Image(), button };
        (parent ?? game.Screen).Add(owner);
        game.Step();
        button.Initialize();
        button.onClick += () => clicks++;
        return button;
    }

    [Fact]
    public void A_button_clicks_when_the_finger_lifts_on_it()
    {
        var button = Add(new ButtonBase());

        game.Press("Button");
        Assert.True(button.IsPressedDown);
        Assert.Equal(0, clicks);

        game.Release();
        Assert.Equal(1, clicks);
        Assert.Equal(["ui_button_click"], game.Sounds);
    }

    [Fact]
    public void Whatever_can_be_pressed_lifts_under_the_mouse_and_what_is_locked_does_not()
    {
        var button = Add(new KinetraButtonBase());
        var rect = ((UIObject)button.Object).Rect;
        // The button reaches 200 pixels below its middle, so this is the last pixel inside. Once
        // lifted, the picture moves away from the pointer here, and the button must stay up rather
        // than flicker, also when the pointer moves one pixel.
        var lowerEdge = game.Engine.PixelOf("Button") + new Vector2(0, 199);
        Assert.Equal(ButtonLook.Lift, LiftAt(lowerEdge));
        Assert.Equal(ButtonLook.Lift, LiftAt(lowerEdge - Vector2.UnitY));
        Assert.Equal(0, LiftAt(Vector2.One));

        // While one object is named as clickable, the others are locked and must not invite a
        // press.
        game.Engine.Input.clickableObject = "Another";
        Assert.Equal(0, LiftAt(lowerEdge));
        game.Engine.Input.Unlock();
        button.Interactable = false;
        Assert.Equal(0, LiftAt(lowerEdge - Vector2.UnitY));

        float LiftAt(Vector2 pixel)
        {
            game.Engine.Input.PointerMove(pixel);
            game.Step();
            return rect.Lift;
        }
    }

    /// <summary>If each click counted as the second half of the one before, whoever clicks without pause would never get further.</summary>
    [Fact]
    public void Of_many_quick_clicks_every_other_one_is_the_second_half_of_a_double_click()
    {
        var button = Add(new ButtonBase());
        var halves = new List<bool>();
        button.onClick += () => halves.Add(game.Engine.Input.IsDoubleClick);
        game.Step(10);

        for (var click = 0; click < 4; click++)
        {
            game.Click("Button");
            game.Step();
        }

        Assert.Equal([false, true, false, true], halves);
    }

    [Fact]
    public void A_finger_that_slides_off_does_not_click()
    {
        var button = Add(new ButtonBase());
        game.Press("Button");
        // The edge is 200 pixels from the middle, so the finger ends 100 pixels outside.
        game.Move(300, 0);
        game.Release();
        game.Step(5);

        Assert.Equal(0, clicks);
        // The steps before give the pressed button time to return to its full size.
        Assert.Equal(Vector3.One, button.Transform.LocalScale);
    }

    /// <summary>
    /// The screen is 1920 high. A list of 4000 can scroll, and its drag begins somewhere between 20
    /// and 28 pixels. One of 1000 fits, and needs between 60 and 90, so that an unsteady finger
    /// still clicks. In both, the button's middle starts 500 pixels from the top: 2000 - 1500, or
    /// 1000 / 2.
    /// </summary>
    [Theory]
    [InlineData(4000, 1500, 20, 1)]
    [InlineData(4000, 1500, 28, 0)]
    [InlineData(1000, 0, 60, 1)]
    [InlineData(1000, 0, 90, 0)]
    public void A_short_swipe_scrolls_a_long_list_and_half_an_inch_also_one_that_fits(
        float height, float start, float pixels, int expectedClicks)
    {
        var content = new UIObject("Content", Anchors.FillTop, new Vector2(0, height), pivot: new Vector2(.5f, 1));
        game.Add(new UIObject("List", Anchors.Fill) { new ScrollView { Content = content }, content });
        Add(new ButtonBase(), content);

        content.Rect.AnchoredPosition = new Vector2(0, start);
        game.Press("Button");
        game.Move(0, -pixels);
        // Read before the release, so that it shows the effect of the drag alone.
        var hasMoved = content.Rect.AnchoredPosition.Y != start;
        game.Release();

        Assert.Equal((expectedClicks, expectedClicks == 0), (clicks, hasMoved));
    }

    [Fact]
    public void A_button_that_vanishes_under_the_finger_does_not_click()
    {
        var button = Add(new ButtonBase());
        game.Press("Button");
        button.Object.IsActive = false;
        game.Release();

        Assert.Equal(0, clicks);
        Assert.False(button.IsPressedDown);
    }

    [Fact]
    public void A_button_clicks_only_while_it_is_interactable()
    {
        var button = Add(new ButtonBase());
        button.Interactable = false;
        game.Click("Button");
        Assert.Equal(0, clicks);

        button.Interactable = true;
        game.Click("Button");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_button_named_without_its_callback_only_gives_way()
    {
        Add(new ButtonBase());
        game.Engine.Input.clickableObject = "Another";
        // A click on such a button is let through the lock and makes its sound, but its callback
        // is left out.
        game.Engine.Input.clickableWithoutCallbackObjects = ["Button"];
        game.Click("Button");

        Assert.Equal(0, clicks);
        Assert.Single(game.Sounds);
    }

    /// <summary>
    /// Three clicks in .8 seconds would make 15 in four at an even pace, so 32 shows the
    /// quickening. The tolerance, expected / 16 in whole numbers, is zero for the short holds and
    /// two for the longest.
    /// </summary>
    [Theory]
    [InlineData(.3f, 1)]
    [InlineData(.6f, 2)]
    [InlineData(.8f, 3)]
    [InlineData(4f, 32)]
    public void A_held_button_clicks_faster_and_faster(float seconds, int expected)
    {
        game.Step(20);
        Add(new ButtonRepeatable());
        game.Engine.Input.PointerDown(new Vector2(540, 960));
        game.Step((int)(seconds * 100), .01f);
        game.Engine.Input.PointerUp(new Vector2(540, 960));
        // Clicks that went on after the release would show up in the count.
        game.Step(20);

        Assert.InRange(clicks, expected, expected + expected / 16);
    }

    [Fact]
    public void A_repeating_button_counts_every_click_however_short_and_quick()
    {
        Add(new ButtonRepeatable());
        for (var i = 0; i < 3; i++)
        {
            // Down and up arrive without a frame between them, so a button that only looked at the
            // state in its update would miss the click.
            game.Engine.Input.PointerDown(new Vector2(540, 960));
            game.Engine.Input.PointerUp(new Vector2(540, 960));
            game.Step(2, .01f);
        }

        Assert.Equal(3, clicks);
    }

    [Fact]
    public void A_button_that_was_switched_off_during_a_drag_works_again()
    {
        var button = Add(new ButtonBase());
        game.Press("Button");
        game.Move(300, 0);
        button.Object.IsActive = false;
        // The release comes while the button is off. Nothing of the old drag may remain, or the
        // next press would be taken for a part of it.
        game.Release();
        button.Object.IsActive = true;
        game.Step();

        game.Press("Button");
        game.Release();

        Assert.Equal(1, clicks);
    }
}
