/*
 * Drives the scene of nested state machines with mouse buttons and watches the cube they turn. In
 * Main, left starts a turn about Y, middle resets the cube and right enters Child; in Child, left
 * changes the material and right returns. Click sends a button and lets the machines react,
 * Working names the active state, and AssertTurns measures a single frame.
 */
using System.Numerics;
using Orvanta.StateMachines;

namespace Orvanta.Game.Tests.DevTools;

public sealed class MachinesSceneTests() : PlayedScene("machines")
{
    SceneObject Cube => Engine.Scenes.FindObject("Cube")!;

    string Working => Engine.Scenes.FindObject("Root")!.Get<Fsm>()!.FsmEnabled;

    [Fact]
    public void The_root_turns_the_cube_five_degrees_a_frame_and_resets_it()
    {
        AssertTurns(Vector3.Zero);

        Click(PointerButton.Left);
        AssertTurns(Vector3.UnitY);

        Click(PointerButton.Middle);
        Assert.Equal(Quaternion.Identity, Cube.Transform.LocalRotation);
        AssertTurns(Vector3.Zero);
    }

    [Fact]
    public void The_child_takes_the_clicks_until_it_returns()
    {
        var renderer = Cube.Get<ModelRenderer>()!;
        for (var visit = 0; visit < 2; visit++)
        {
            var color = renderer.Material;
            Click(PointerButton.Right);
            Assert.Equal("Child", Working);
            AssertTurns(Vector3.UnitX);

            Click(PointerButton.Left);
            // Arguments are evaluated from left to right: the old material is passed first, then
            // color takes the new one for the comparison after the return to Main.
            Assert.NotSame(color, color = renderer.Material);
            AssertTurns(Vector3.UnitX);

            Click(PointerButton.Right);
            Assert.Equal("Main", Working);
            Click(PointerButton.Left);
            // Main handles this click by turning the cube, so the material has to stay as Child
            // left it.
            Assert.Same(color, renderer.Material);
            AssertTurns(Vector3.UnitY);
        }
        Assert.Empty(Player.SaveWideAndTall("scene-machines"));
    }

    [Fact]
    public void Of_two_clicks_in_one_frame_the_left_one_comes_first()
    {
        // Right is sent first, yet left must be handled first. Then Main uses up the left click
        // and right enters Child; in the other order Child would have received the left click and
        // set a material.
        Engine.Input.ButtonUp(PointerButton.Right);
        Click(PointerButton.Left);

        Assert.Equal("Child", Working);
        Assert.Null(Cube.Get<ModelRenderer>()!.Material);
    }

    void Click(PointerButton button)
    {
        if (button == PointerButton.Left)
            ClickAt(Vector2.Zero);
        else
            Engine.Input.ButtonUp(button);
        Player.Wait(.3f);
    }

    void AssertTurns(Vector3 axis)
    {
        // The step lasts .7 seconds but the turn is still 5 degrees, so it depends on frames and
        // not on time. A zero axis gives a turn of 0, which checks that the cube stands still.
        var expected = Cube.Transform.LocalRotation * Turning.FromDegrees(axis * 5);
        Engine.Step(.7f);
        Assert.Equal(0, expected.AngleTo(Cube.Transform.LocalRotation), tolerance: .2f);
    }
}
