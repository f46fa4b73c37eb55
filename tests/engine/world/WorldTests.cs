/*
 * Tests the camera, picking by ray, triggers and animators in a running game. Objects are put into
 * the scene and moved directly, and Step lets the engine notice it. Listeners write what they hear
 * into a list, so missing, doubled and misplaced calls all show. The lot camera serves as the
 * measure for the engine's camera, which is placed at its eye and turned to its focus.
 */
using System.Numerics;

namespace Orvanta.Engine.Tests;

public class WorldTests
{
    static Camera AddCamera(TestGame game, LotCamera view)
    {
        var camera = new Camera();
        var holder = new SceneObject("Camera") { camera };
        game.Scene.Add(holder);
        // The position comes before LookAt, since the direction depends on where the camera
        // stands.
        holder.Transform.Position = view.Eye;
        camera.LookAt(view.Focus);
        return camera;
    }

    [Fact]
    public void A_camera_on_the_lot_sees_what_the_lot_camera_sees()
    {
        using var game = new TestGame();
        var view = new LotCamera(new Vector3(5, 0, -3), 40, game.Engine.Screen.Aspect);
        var camera = AddCamera(game, view);
        var place = new Vector3(9, 0, 4);

        Assert.Equal(view.Distance, camera.Distance, 2);
        var picture = view.ToPicture(place);
        var pixel = camera.ToScreen(place);
        // The lot camera answers in fractions of the picture and the engine in pixels, so the
        // first is scaled by the screen.
        Assert.True(Vector2.Distance(picture * game.Engine.Screen.Size, pixel) < .1f);
        var ray = camera.RayThrough(pixel);
        // Follows the ray to the ground, where its height is zero, and has to arrive at the place
        // the pixel came from.
        Assert.True(Vector3.Distance(place, ray.Origin - ray.Direction * (ray.Origin.Y / ray.Direction.Y)) < .05f);
        var (left, right, bottom, top) = camera.EdgePlanes();
        // The planes face inwards: a visible place is on the positive side of all four, and one
        // 100 to the right falls behind the right plane.
        Assert.All([left, right, bottom, top], edge => Assert.True(Plane.DotCoordinate(edge, place) > 0));
        Assert.True(Plane.DotCoordinate(right, place + camera.Right * 100) < 0);
    }

    [Fact]
    public void A_tap_hits_the_nearest_box_of_its_layer()
    {
        using var game = new TestGame();
        var camera = AddCamera(game, new LotCamera(Vector3.Zero, 40, game.Engine.Screen.Aspect));
        SceneObject AddBox(string name, string layer, float towardsCamera)
        {
            // The centre lies half the height up, so the box of 4 stands on the ground.
            var box = new SceneObject(name) { new BoxCollider { Size = new Vector3(4), Center = new Vector3(0, 2, 0) } };
            box.Layer = layer;
            // Without its height the direction runs along the ground, so a larger number brings a
            // box nearer to the camera without lifting it.
            box.Transform.Position = LotCamera.TowardsEye with { Y = 0 } * towardsCamera;
            box.Transform.Yaw = 30;
            game.Scene.Add(box);
            return box;
        }
        AddBox("Far", "Gameplay", 0);
        AddBox("Near", "Gameplay", 2);
        // Stands in front of the others but in another layer, so the ray has to pass through it
        // and hit "Near".
        AddBox("Nearest", "Scenery", 3);

        var ray = camera.RayThrough(camera.ToScreen(new Vector3(0, 1, 0)));
        Assert.Equal("Near", game.Engine.World.Raycast(ray, "Gameplay")?.Name);
        // A ray through the corner of the screen misses the boxes and gives null, not the closest
        // one.
        Assert.Null(game.Engine.World.Raycast(camera.RayThrough(new Vector2(5, 5)), "Gameplay"));
    }

    sealed class Doorman(List<string> heard) : Component, ITriggerListener
    {
        public void OnTriggerEnter(SceneObject visitor) => heard.Add("in " + visitor.Name);

        public void OnTriggerExit(SceneObject visitor) => heard.Add("out " + visitor.Name);
    }

    [Fact]
    public void A_trigger_notices_who_comes_and_goes()
    {
        using var game = new TestGame();
        var heard = new List<string>();
        var guest = new SceneObject("guest") { new TriggerVisitor() };
        game.Scene.Add(new SceneObject("Door") { new BoxCollider { Size = new Vector3(2), IsTrigger = true }, new Doorman(heard) });
        game.Scene.Add(guest);
        guest.Transform.Position = new Vector3(5, 0, 0);
        game.Step();
        guest.Transform.Position = new Vector3(.5f, 0, 0);
        // The box of 2 reaches 1 to each side, so 0.5 is inside and 1.5 is not. Three frames
        // inside must bring one call, not three.
        game.Step(3);
        Assert.Equal(["in guest"], heard);
        guest.Transform.Position = new Vector3(1.5f, 0, 0);
        game.Step();
        Assert.Equal(["in guest", "out guest"], heard);
        guest.Transform.Position = Vector3.Zero;
        game.Step();
        // Switching the guest off brings "out" at once, without another step.
        guest.IsActive = false;
        Assert.Equal(["in guest", "out guest", "in guest", "out guest"], heard);
    }

    sealed class Bouncer(SceneObject crowd, List<string> heard) : Component, ITriggerListener
    {
        public void OnTriggerEnter(SceneObject visitor)
        {
            heard.Add("in " + visitor.Name);
            // Switches off both visitors while the trigger is still telling who came in. The first
            // has been announced and must be seen out, but the second must not be announced at
            // all.
            crowd.IsActive = false;
        }

        public void OnTriggerExit(SceneObject visitor) => heard.Add("out " + visitor.Name);
    }

    [Fact]
    public void Whoever_a_listener_switches_off_does_not_come_in_any_more()
    {
        using var game = new TestGame();
        var heard = new List<string>();
        var crowd = new SceneObject
        {
            new SceneObject("first") { new TriggerVisitor() }, new SceneObject("second") { new TriggerVisitor() },
        };
        game.Scene.Add(new SceneObject("Door") { new BoxCollider { IsTrigger = true }, new Bouncer(crowd, heard) });
        game.Scene.Add(crowd);
        game.Step(2);
        Assert.Equal(["in first", "out first"], heard);
    }

    [Fact]
    public void An_animator_tells_once_when_a_state_has_ended()
    {
        using var game = new TestGame();
        var ended = new List<string>();
        // "Show" has a length but no successor, while "Wave" leads back to "idle", which has no
        // length.
        var animator = new Animator(new AnimatorState("idle"), new AnimatorState("Show", .25f), new AnimatorState("Wave", .15f, "idle"));
        game.Scene.Add(new SceneObject("Door") { animator });
        animator.StateEnded += state => ended.Add(state.Name);

        animator.Play("Show");
        game.Step(6);
        // "idle" ends because Play leaves it, "Show" because its time is over. The exact list
        // would reveal a second call for "Show" in the remaining frames.
        Assert.Equal(["idle", "Show"], ended);
        animator.Play("Wave");
        game.Step(6);
        Assert.Equal("idle", animator.State.Name);
        // The animator is back in "idle", whose own end must not have been told.
        Assert.Equal("Wave", ended[^1]);
    }
}
