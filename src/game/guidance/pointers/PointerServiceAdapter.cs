/*
 * Passes a request to point at something on to one of two services: interface elements go to the
 * screen pointer, other scene objects to the world pointer. PointTo makes that choice by the
 * target's type. HidePointers hides both, since the adapter keeps no record of which was used.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>Shows the player where to click, on the screen or in the city.</summary>
public interface IPointerServiceAdapter
{
    void PointToInterface(RectTransform rectangle, Vector2 offset);

    void PointToWorld(SceneObject target, Vector3 offset);

    void HidePointers();
}

/// <inheritdoc/>
public sealed class PointerServiceAdapter(IScreenPointerService screenPointer, IWorldPointerService worldPointer) : IPointerServiceAdapter
{
    public void PointToInterface(RectTransform rectangle, Vector2 offset) =>
        screenPointer.ShowScreenPointer((UIObject)rectangle.Object, offset);

    /// <summary>
    /// The position is read once, so the arrow stays where the target stood if the target moves on.
    /// </summary>
    public void PointToWorld(SceneObject target, Vector3 offset) =>
        worldPointer.ShowWorldPointer(target.Transform.Position + offset, onFinished: null, scaleFactor: 1);

    public void HidePointers()
    {
        screenPointer.HideScreenPointer();
        worldPointer.HideWorldPointer(onFinished: null);
    }
}

static class Pointing
{
    /// <summary>Uses the pointer that suits the target.</summary>
    public static void PointTo(this IPointerServiceAdapter pointers, SceneObject target, Vector3 offset)
    {
        if (target is UIObject element)
            pointers.PointToInterface(element.Rect, offset.AsVector2());
        else
            pointers.PointToWorld(target, offset);
    }
}
