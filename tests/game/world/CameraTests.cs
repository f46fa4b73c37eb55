/*
 * Tests panning, gliding, limits, timed moves, locking and zooming of the world camera through
 * ICameraService. The constructor puts one camera object on a stage, and the same bounds and zoom
 * components go to both the installer and that object, so service and scene work on shared state.
 * Tests feed pointer input or call the service, then let time pass with Step, and judge the result
 * by the ground point in the middle of the view or under a pointer. Nothing moves by itself
 * between steps, so durations are checked by counting frames of 1/60 second.
 */
using System.Numerics;
using Autofac;
using Orvanta.Cameras;
using Orvanta.StateMachines;

namespace Orvanta.Game.Tests;

public sealed class CameraTests : IDisposable
{
    readonly CameraBounds3d bounds = new();
    /// <summary>
    /// These are factors of the original distance: the zoom test expects to end at twice and at
    /// half the starting distance.
    /// </summary>
    readonly CameraBounds3dZoom zoom = new() { minimumZoom = .5f, maximumZoom = 2 };
    readonly TestStage stage;
    readonly GameEngine engine;
    readonly ICameraService service;

    public CameraTests()
    {
        stage = new TestStage(new CameraGameInstaller { WorldCamera = bounds, WorldCameraZoom = zoom });
        (engine, service) = (stage.Engine, stage.Services.Resolve<ICameraService>());
        var view = new LotCamera(Vector3.Zero, 40, engine.Screen.Aspect);
        var holder = new SceneObject("Camera") { new Camera(), bounds, zoom };
        holder.Transform.Position = view.Eye;
        holder.Get<Camera>()!.LookAt(Vector3.Zero);
        stage.Scene.Add(holder);
        // The zoom range is measured from this distance, so it is set before the service starts
        // and before any wheel input.
        zoom.SetOriginalDistance(view.Distance);
        service.Initialize();
    }

    /// <summary>
    /// Computed afresh on each read, so a test must store it before moving the camera if it wants
    /// to compare.
    /// </summary>
    Vector3 Focus => service.ViewportToWorldPoint(new Vector2(.5f));

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Steps the engine before the service, with equal time for both. Sixty frames make one second,
    /// so a move of .2 seconds needs 12.
    /// </summary>
    void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            engine.Step(1 / 60f);
            service.Tick(1 / 60f);
        }
    }

    /// <summary>
    /// Leaves the finger down at the end; the caller sends PointerUp if the swipe should be
    /// released. The ten moves land on tenths of the way, so going from x 500 to 300 shifts 20
    /// pixels a frame and ends exactly on the target.
    /// </summary>
    void Swipe(Vector2 from, Vector2 to)
    {
        engine.Input.PointerDown(from);
        for (var i = 1; i <= 10; i++)
        {
            engine.Input.PointerMove(Vector2.Lerp(from, to, i / 10f));
            Step(1);
        }
    }

    [Fact]
    public void The_ground_follows_the_finger_and_glides_on()
    {
        var grabbed = bounds.GroundBelow(new Vector2(360, 640));
        Swipe(new Vector2(360, 640), new Vector2(500, 700));
        Step(60);
        Assert.True(Vector3.Distance(grabbed, bounds.GroundBelow(new Vector2(500, 700))) < .1f);

        Swipe(new Vector2(500, 700), new Vector2(300, 700));
        // Read before the finger lifts, so the distance checked below is covered after the
        // release.
        var released = Focus;
        engine.Input.PointerUp(new Vector2(300, 700));
        Step(10);
        Assert.True(Vector3.Distance(released, Focus) > .5f);
        Step(600);
        var rest = Focus;
        Step(10);
        // Exact equality: the glide must come to a full stop and not merely grow small.
        Assert.Equal(rest, Focus);
    }

    /// <summary>
    /// The two ground axes are perpendicular unit vectors, so sides of -10 and 10 span a square of
    /// 20 by 20 units, turned to match the view.
    /// </summary>
    static Transform Corner(float side)
    {
        var at = new SceneObject().Transform;
        at.Position = (RightOnGround * side) + (UpOnGround * side);
        return at;
    }

    [Fact]
    public void A_view_larger_than_its_bounds_cannot_be_dragged_away_from_them()
    {
        service.SetLimits(Corner(-10), Corner(10));
        // Read after SetLimits, so a shift caused by the limits themselves would not count as
        // dragging.
        var place = Focus;
        Swipe(new Vector2(100, 100), new Vector2(700, 1200));
        engine.Input.PointerUp(new Vector2(700, 1200));
        Step(120);
        Assert.InRange(Vector3.Distance(place, Focus), 0, .1f);
    }

    [Fact]
    public void The_view_stays_inside_its_bounds()
    {
        service.SetLimits(Corner(-60), Corner(60));
        service.CenterOn(new Vector3(130, 0, 0), 0);
        Assert.Equal(eSide.None, bounds.RefreshBounds());
        // Corners at 60 along both axes lie 60 * √2, about 84.9, from the origin. A focus within
        // 90 is therefore held back, as the requested point was 130 away.
        Assert.True(Focus.Length() < 90);
        Assert.Equal(Vector3.Distance(Focus, service.Camera.Transform.Position), bounds.Distance, 1);
    }

    /// <summary>
    /// The cross product with the vertical axis lies flat on the ground, at right angles to the
    /// line of sight.
    /// </summary>
    static readonly Vector3 RightOnGround = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, LotCamera.TowardsEye));
    /// <summary>
    /// The direction to the eye, flattened and reversed, points away from the viewer, which is up
    /// the screen.
    /// </summary>
    static readonly Vector3 UpOnGround = -Vector3.Normalize(LotCamera.TowardsEye with { Y = 0 });

    [Fact]
    public async Task A_move_ends_with_the_point_in_the_middle_and_panning_comes_back()
    {
        var arrival = service.CenterOn(new Vector3(12, 0, -7), .2f);
        Assert.False(bounds.ListeningEvents);
        // The task can only finish while frames run, so it is awaited after the steps; awaiting it
        // first would wait forever.
        Step(20);
        Assert.True(await arrival);
        Assert.True(Vector3.Distance(new Vector3(12, 0, -7), Focus) < .01f);
        Assert.True(bounds.ListeningEvents);
    }

    [Fact]
    public async Task A_move_takes_over_from_the_one_before()
    {
        var first = service.CenterOn(new Vector3(12, 0, -7), .5f);
        Step(5);
        var second = service.CenterOn(new Vector3(-8, 0, 3), .2f);
        // The replaced move reports true as well, although it had run only 5 of its 30 frames.
        // Panning stays off because the second move is still under way.
        Assert.True(await first);
        Assert.False(bounds.ListeningEvents);
        Step(60);
        Assert.True(await second);
        Assert.True(Vector3.Distance(new Vector3(-8, 0, 3), Focus) < .01f);
        Assert.True(bounds.ListeningEvents);

        var last = service.CenterOn(new Vector3(12, 0, -7), .2f);
        service.Dispose();
        // Disposing also completes a pending move, but panning is not given back, even after more
        // frames than the move would have lasted.
        Assert.True(await last);
        Step(20);
        Assert.False(bounds.ListeningEvents);
    }

    /// <summary>
    /// The move takes 12 frames and the second swipe with its wait takes 20, so the finger is still
    /// down when the move ends. Neither its last 10 pixels nor the glide from the first swipe may
    /// shift the view afterwards.
    /// </summary>
    [Fact]
    public void A_swipe_that_begins_during_a_move_does_not_set_off_an_old_glide()
    {
        Swipe(new Vector2(500, 700), new Vector2(300, 700));
        engine.Input.PointerUp(new Vector2(300, 700));
        Step(2);
        service.CenterOn(new Vector3(12, 0, -7), .2f);
        Swipe(new Vector2(500, 700), new Vector2(450, 700));
        Step(10);
        engine.Input.PointerMove(new Vector2(440, 700));
        engine.Input.PointerUp(new Vector2(440, 700));
        Step(60);
        Assert.True(Vector3.Distance(new Vector3(12, 0, -7), Focus) < .01f);
    }

    [Fact]
    public void A_lesson_leads_the_camera_to_somebody_and_follows_until_it_is_over()
    {
        var star = new SceneObject("Star");
        stage.Scene.Add(star);
        star.Transform.Position = new Vector3(20, 0, 5);
        var lesson = new Fsm(new StateMachineGraph()
            .State("LOOK").Do(_ => new CenterCameraOnElement { SceneObject = star, Duration = .2f }).OnFinished("FOLLOW")
            .State("FOLLOW").Do(_ => new LockCameraOnElement { SceneObject = star }).On("OVER", "LEAVE")
            .State("LEAVE").Do<UnlockCameraFromSceneElement>());
        stage.Scene.Add(new SceneObject("Lesson") { lesson });
        lesson.Initialize();
        engine.MainThread.Run(lesson.Enable);
        // After 10 of the 12 frames the move is still running; 5 more carry it past its end.
        Step(10);
        Assert.Equal("LOOK", lesson.Machine.Current!.Name);
        Step(5);
        lesson.Tick(0);
        Assert.Equal("FOLLOW", lesson.Machine.Current!.Name);

        star.Transform.Position = new Vector3(-30, 0, 5);
        Step(120);
        // The star jumped 50 units, and the camera may trail it by up to 5.
        Assert.InRange(Vector3.Distance(star.Transform.Position, Focus), 0, 5);
        Assert.False(bounds.ListeningEvents);
        lesson.SendEvent("OVER");
        Assert.True(bounds.ListeningEvents);
    }

    [Fact]
    public void The_wheel_zooms_towards_the_pointer_unless_the_camera_is_locked()
    {
        var pointer = new Vector2(600, 300);
        var (place, middle) = (bounds.GroundBelow(pointer), Focus);
        engine.Input.Wheel(pointer, 3);
        Step(60);
        // The ground under the pointer stays put while the middle of the view shifts, which tells
        // zooming towards the pointer from zooming towards the centre.
        Assert.True(Vector3.Distance(place, bounds.GroundBelow(pointer)) < .05f);
        Assert.True(Vector3.Distance(middle, Focus) > 1);

        middle = Focus;
        service.Lock();
        engine.Input.Wheel(pointer, -3);
        Step(60);
        Assert.True(Vector3.Distance(middle, Focus) < .05f);
    }

    [Fact]
    public void The_wheel_zooms_up_to_the_ends_of_the_range()
    {
        var distance = bounds.Distance;
        // Forty notches ask for more than the range allows, so the distance stops at twice the
        // original, where ZoomFactor is 1.
        for (var i = 0; i < 40; i++)
            engine.Input.Wheel(new Vector2(360, 640), -1);
        Step(60);
        Assert.Equal(distance * 2, bounds.Distance, 1);
        Assert.Equal(1, service.ZoomFactor);
        service.ZoomTo(1, .3f);
        // Replaces the zoom begun just before, and -3 lies below the range, so the view ends at
        // half the distance. The 20 frames outlast both durations.
        service.ZoomTo(-3, .1f);
        Step(20);
        Assert.Equal(distance / 2, bounds.Distance, 1);
    }
}
