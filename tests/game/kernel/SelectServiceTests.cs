/*
 * Checks how a tap or a pointer move becomes a selection or a hover answer, and how an input lock
 * narrows both. The constructor builds a stage with a camera and two boxes, and registers the test
 * itself as the listener that notes selected names. Tap and Point feed the engine's input and then
 * step one frame, in which the services respond.
 */
using System.Numerics;
using Autofac;
using Orvanta.Cameras;
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class SelectServiceTests : IDisposable, ISelectServiceEventsListener
{
    readonly TestStage studio;
    readonly List<string> selected = [];
    readonly ISelectService select;
    readonly IInputService input;

    public SelectServiceTests()
    {
        var (camera, bounds, zoom) = (new Camera(), new CameraBounds3d(), new CameraBounds3dZoom());
        studio = new TestStage(
            new SelectModuleInstaller(), new InputModuleInstaller(), new Listening(this),
            new CameraGameInstaller { WorldCamera = bounds, WorldCameraZoom = zoom });
        studio.Scene.Add(new SceneObject("Camera") { camera, bounds, zoom });
        camera.Transform.Position = new Vector3(0, 20, 10);
        camera.LookAt(Vector3.Zero);
        Place("Studio", Vector3.Zero, "Gameplay");
        // The point lies on the line from the camera at (0, 20, 10) to the origin, so this box
        // covers the studio in the middle of the screen. Selecting the studio all the same shows
        // that the layer is respected.
        Place("Fountain", new Vector3(0, 4, 2), "Scenery");
        select = studio.Services.Resolve<ISelectService>();
        input = studio.Services.Resolve<IInputService>();
        select.Initialize();
        // A second call must change nothing; if it subscribed again, one tap would be noted twice.
        select.Initialize();
    }

    public void Dispose() => studio.Dispose();

    void ISelectServiceEventsListener.OnSceneObjectSelected(SceneObject sceneObject) => selected.Add(sceneObject.Name);

    sealed class Listening(SelectServiceTests test) : Module
    {
        /// <summary>
        /// Without ExternallyOwned the container would dispose the test, whose Dispose disposes the
        /// stage that is already closing.
        /// </summary>
        protected override void Load(ContainerBuilder builder) =>
            builder.RegisterInstance<ISelectServiceEventsListener>(test).ExternallyOwned();
    }

    void Place(string name, Vector3 position, string layer)
    {
        var placed = new SceneObject(name) { new BoxCollider { Size = new Vector3(3) } };
        placed.Layer = layer;
        placed.Transform.Position = position;
        studio.Scene.Add(placed);
    }

    void Tap(Vector2 pixel)
    {
        // Down and up on the same pixel within one frame make a tap, not a drag.
        studio.Engine.Input.PointerDown(pixel);
        studio.Engine.Input.PointerUp(pixel);
        studio.Step();
    }

    void TapMiddle() => Tap(studio.Engine.Screen.Size / 2);

    [Fact]
    public void A_tap_selects_what_it_hits_first_on_the_layer_of_the_game()
    {
        TapMiddle();
        // The corner pixel meets no box and so adds no name.
        Tap(Vector2.One);
        Assert.Equal(["Studio"], selected);
        select.Dispose();
        TapMiddle();
        Assert.Single(selected);
    }

    [Fact]
    public void What_a_tap_would_select_answers_the_mouse()
    {
        var answers = new List<bool>();
        studio.Engine.Scenes.FindObject("Studio")!.Add(new Answering(answers));
        Point(studio.Engine.Screen.Size / 2);
        Point(studio.Engine.Screen.Size / 2 + Vector2.One);
        // Moving within the same object gives no second answer; only entering and leaving count.
        Assert.Equal([true], answers);
        Point(Vector2.One);
        Assert.Equal([true, false], answers);

        input.LockInput("Office");
        Point(studio.Engine.Screen.Size / 2);
        // While another object is named by the lock, the studio doesn't answer the mouse either,
        // so the count stays at 2.
        Assert.Equal(2, answers.Count);

        void Point(Vector2 pixel)
        {
            studio.Engine.Input.PointerMove(pixel);
            studio.Step();
        }
    }

    sealed class Answering(List<bool> answers) : Component, IHovered
    {
        public void OnHoverChanged(bool isHovered) => answers.Add(isHovered);
    }

    [Fact]
    public void While_locked_only_the_named_object_can_be_selected()
    {
        input.LockInput("Office");
        Assert.Equal("Office", studio.Engine.Input.clickableObject);
        TapMiddle();
        Assert.Empty(selected);

        // A new lock replaces the old one with no unlocking in between.
        input.LockInput("Studio");
        TapMiddle();
        input.UnlockInput();
        TapMiddle();
        Assert.Equal(["Studio", "Studio"], selected);
        Assert.Null(studio.Engine.Input.clickableObject);
    }
}
