/*
 * Shows two nested state machines that act on one cube. The root object holds its own machine and
 * the child object, whose machine takes over when the root enters CHILD and hands back by sending
 * ChildDone. Both graphs are built around the same cube and child objects, so these must exist
 * before the graphs do. The demo controller gets the root object, and a picture in the canvas
 * shows the cube's renderer.
 */
using System.Numerics;
using Autofac;
using Orvanta.Core;
using Orvanta.FSM.Demo.Scripts;
using Orvanta.FSM.Demo.Scripts.Actions;
using Orvanta.Kinetra.UI;
using Orvanta.StateMachines;
using static Orvanta.FSM.Demo.Scripts.FSMDemoController;

namespace Orvanta.Kinetra.DevTools;

/// <summary>A cube that a root machine turns sideways, and a child machine head over heels.</summary>
static class MachinesScene
{
    /// <summary>
    /// Sent by the child's RETURN state and awaited in the root's CHILD state. Both sides have to
    /// use the same text, or the root wouldn't go back to IDLE on it.
    /// </summary>
    const string ChildDone = "ChildDone";
    const float PictureSize = 900;

    public static void Build(Scene scene, ILifetimeScope program, TaskGraph enter)
    {
        var renderer = new ModelRenderer { Mesh = MeshBuilder.Build(Cube), IsMoving = true };
        var (cube, child) = (new SceneObject("Cube") { renderer }, new SceneObject("Child"));
        // The child's graph refers to the child object itself, to return from it, so the machine
        // is added after the object is created.
        child.Add(new Fsm(ChildGraph(cube, child)));
        var root = new SceneObject("Root") { new Fsm(RootGraph(cube, child)), child };

        SceneContext.Open(scene, program);
        scene.Add(cube);
        scene.Add(root);
        scene.Add(new SceneObject("FSMDemo") { new FSMDemoController(root) });
        scene.Add(new RootCanvas
        {
            PlainControls.Ground(),
            new UIObject("Picture", Anchors.At(.5f, .6f), new Vector2(PictureSize)) { new Canvas(), new ConvexModelPicture(renderer) },
            PlainControls.Legend("State machines",
                "Root: left click turns or stops, middle resets, right enters the child",
                "Child: left click gives a new color, middle resets, right returns"),
        });
    }

    /// <summary>
    /// Left clicks switch between IDLE and TURN, while RESET goes back to IDLE by itself once its
    /// action has finished. The transitions for any state need no entry in the single states. Speed
    /// is a variable of this graph; the child's graph declares its own.
    /// </summary>
    static StateMachineGraph RootGraph(SceneObject cube, SceneObject child) => new StateMachineGraph()
        .Variable(Speed, 0f)
        .State("IDLE")
            .On(LeftClick, "TURN")
        .State("TURN")
            .Do(machine => new AnimateHorizontal { cube = cube, speed = machine.Variable<float>(Speed) })
            .On(LeftClick, "IDLE")
        .State("RESET")
            .Do(_ => new Reset { cube = cube })
            .OnFinished("IDLE")
        .State("CHILD")
            .Do(_ => new GoToChild { childObject = child })
            .On(ChildDone, "IDLE")
        .OnAny(MiddleClick, "RESET")
        .OnAny(RightClick, "CHILD");

    /// <summary>
    /// TUMBLE is the state to which COLOR and RESET return when they finish. RETURN has no
    /// transition of its own, since its action sends the root the event that ends the child's turn.
    /// </summary>
    static StateMachineGraph ChildGraph(SceneObject cube, SceneObject self) => new StateMachineGraph()
        .Variable(Speed, 0f)
        .State("TUMBLE")
            .Do(machine => new AnimateVertical { cube = cube, speed = machine.Variable<float>(Speed) })
        .State("COLOR")
            .Do(_ => new SetRandomMaterialColor { cube = cube })
            .OnFinished("TUMBLE")
        .State("RESET")
            .Do(_ => new Reset { cube = cube })
            .OnFinished("TUMBLE")
        .State("RETURN")
            .Do(_ => new ReturnToParent { fsmObject = self, eventToParent = ChildDone })
        .OnAny(LeftClick, "COLOR")
        .OnAny(MiddleClick, "RESET")
        .OnAny(RightClick, "RETURN");

    /// <summary>A dark square marks its front.</summary>
    static void Cube(MeshBuilder mesh)
    {
        // The cube's front face is at z = .5, so .501 puts the mark just before it; in the same
        // plane the two would flicker. The mark reaches .2 to each side, which makes it .4 wide.
        const float mark = .2f, front = .501f;
        // The box stands on the given point, so a base at -.5 and a height of 1 put its middle at
        // the origin, about which it turns. Tumbling brings the underside into view, so it is
        // needed here.
        mesh.Box(new Vector3(0, -.5f, 0), Vector3.One, 0xFFFFFF, bevel: 0, underside: true);
        mesh.Quad(new(-mark, -mark, front), new(mark, -mark, front), new(mark, mark, front), new(-mark, mark, front), 0x505050);
    }
}
