/*
 * Runs small scene components on a bare stage: a door that opens for visitors, children shown or
 * hidden by animator states, and the day cycle kept in a shader value. Each test adds objects to
 * the scene, steps the stage so the components run, then reads the animator, the objects or the
 * shader value.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Game.Tests.UI;

public sealed class SmallComponentTests : IDisposable
{
    readonly TestStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Guests start at x = 9, well outside the door's box of size 2 at the origin. One without the
    /// right to open doors is still a visitor, so the sensor has to tell them apart.
    /// </summary>
    SceneObject AddGuest(string name, bool mayOpen = true)
    {
        var guest = new SceneObject(name) { new TriggerVisitor(), new DoorActivator { canActivateDoors = mayOpen } };
        stage.Scene.Add(guest);
        Move(guest, 9);
        return guest;
    }

    /// <summary>
    /// Steps after each move, so the sensor meets every position on its own; otherwise an entry and
    /// an exit could merge into one frame.
    /// </summary>
    void Move(SceneObject guest, float x)
    {
        guest.Transform.Position = new Vector3(x, 0, 0);
        stage.Step();
    }

    [Fact]
    public void A_door_is_open_while_anybody_stands_in_it_who_may_open_doors()
    {
        var animator = new Animator(
            new AnimatorState("rest"), new AnimatorState(DoorView.OPEN_ANIM), new AnimatorState(DoorView.CLOSE_ANIM));
        stage.Scene.Add(new SceneObject("Door") { animator, new BoxCollider { Size = new Vector3(2) }, new DoorView(), new DoorSensor() });
        var (ada, bruno, ghost) = (AddGuest("Ada"), AddGuest("Bruno"), AddGuest("Ghost", mayOpen: false));
        // The animator begins in rest, so the door must have closed itself before anybody enters.
        Assert.Equal("close", animator.State.Name);

        Move(ghost, 0);
        Assert.Equal("close", animator.State.Name);
        Move(ada, 0);
        Move(bruno, 0);
        // Bruno still stands in the door, so Ada's leaving must not close it; only the last exit
        // does.
        Move(ada, 9);
        Assert.Equal("open", animator.State.Name);
        Move(bruno, 9);
        Assert.Equal("close", animator.State.Name);
    }

    [Fact]
    public void Animated_objects_come_and_go_with_the_states()
    {
        var animator = new Animator(new AnimatorState("idle"), new AnimatorState("paint"));
        var (brush, cup) = (new SceneObject("Brush"), new SceneObject("Cup"));
        stage.Scene.Add(new SceneObject("Painter")
        {
            animator,
            new ShowChildObjects("paint") { objectNames = ["Brush"] },
            new DisableChildObjects("paint") { objectNames = ["Cup", "Hat"] },
            new SceneObject("Hand") { brush, cup },
        });

        animator.Play("paint");
        Assert.Equal((true, false), (brush.IsActive, cup.IsActive));
        // A missing name is logged once and doesn't stop the other objects from being handled.
        Assert.Equal(["Unable to find object with name Hat under Painter"], stage.Log);
        animator.Play("idle");
        Assert.False(brush.IsActive);
    }

    [Fact]
    public void The_hours_pass_where_no_clock_runs()
    {
        stage.Scene.Add(new SceneObject { new SetDayCycleTime() });
        stage.Step(25, .5f);
        // 25 steps of 0.5 s are 12.5 s. At 0.1 of a cycle per second that makes 1.25 cycles, which
        // wraps to 0.25.
        Assert.Equal(.25f, stage.Engine.World.ShaderValues["_CyclePosition"].X, .001f);
    }

    [Fact]
    public void They_go_on_from_the_hour_that_a_clock_has_set()
    {
        stage.Scene.Add(new SceneObject { new SetDayCycleTime() });
        stage.Step(3);
        stage.Engine.World.ShaderValues["_CyclePosition"] = new Vector4(.5f);
        // Two seconds add 0.2 to the 0.5 set from outside, so the component must go on from the
        // shader value and not from a count of its own.
        stage.Step(4, .5f);
        Assert.Equal(.7f, stage.Engine.World.ShaderValues["_CyclePosition"].X, .001f);
    }

    [Fact]
    public void An_hour_that_was_set_stays_while_nothing_animates_it()
    {
        var day = new SetDayCycleTime { isAnimated = false };
        stage.Scene.Add(new SceneObject { day });
        day.OnDayProgressChanged(.75f);
        stage.Step(3);
        Assert.Equal(.75f, stage.Engine.World.ShaderValues["_CyclePosition"].X);
    }
}
