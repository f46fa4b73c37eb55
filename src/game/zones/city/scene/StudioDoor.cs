/*
 * Builds a door as one scene object, whose animator does the moving. Create hangs a hall and two
 * mirrored leaves under the object "Opened", and both animator states drive them through the local
 * function Turn, closing with a falling share and opening with a rising one. The box collider
 * stands in front of the door, on the side where its local z is positive.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>A door that opens for whoever comes near. Shut, it is only painted on its house, and nothing of it is drawn.</summary>
static class StudioDoor
{
    const float Seconds = .35f, Widest = 105, Porch = 2.6f;

    public static SceneObject Create(MeshMark door)
    {
        var (width, height) = (door.Size.X, door.Size.Y);
        var left = CreateLeaf(-width / 2, door);
        var right = CreateLeaf(width / 2, door);
        var opened = new SceneObject("Opened") { Draw(OpenDoor.GetHall(width, height)), left, right };
        var made = new SceneObject("Door")
        {
            new Animator(
                new AnimatorState(DoorView.CLOSE_ANIM, Seconds) { Apply = (_, time) => Turn(1 - time / Seconds) },
                new AnimatorState(DoorView.OPEN_ANIM, Seconds) { Apply = (_, time) => Turn(time / Seconds) }),
            new BoxCollider { Center = new Vector3(0, 0, Porch / 2), Size = new Vector3(width + 1, height * 2, Porch) },
            new DoorView(),
            new DoorSensor(),
            opened,
        };
        // The door begins shut and undrawn, before any state has called Turn.
        opened.IsActive = false;
        made.Transform.LocalPosition = door.Position;
        return made;

        // Share goes from 0, shut, to 1, wide open. At .175 of the .35 seconds of opening it is
        // .5, which turns the leaves by -52.5 and 52.5 degrees.
        void Turn(float share)
        {
            opened.IsActive = share > 0;
            left.Transform.LocalRotation = Turning.FromDegrees(new Vector3(0, -Widest * share, 0));
            right.Transform.LocalRotation = Turning.FromDegrees(new Vector3(0, Widest * share, 0));
        }
    }

    /// <summary>It hangs on its side of the frame, which is where it turns.</summary>
    static SceneObject CreateLeaf(float hinge, MeshMark door)
    {
        // The negated hinge is the signed way from the hinge to the middle of the door: with a
        // width of 2, the left leaf hangs at -1 and gets 1, the right one hangs at 1 and gets -1.
        var leaf = new SceneObject("Leaf") { Draw(OpenDoor.GetLeaf(-hinge, door.Size.Y, door.Paint)) };
        leaf.Transform.LocalPosition = new Vector3(hinge, 0, 0);
        return leaf;
    }

    static ModelRenderer Draw(Mesh mesh) => new() { Mesh = mesh, IsMoving = true, CastsShadow = false };
}
