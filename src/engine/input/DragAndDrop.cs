using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Carries an element under the pointer, above all others, and tells what it is dropped on.</summary>
public sealed class DragAndDrop(UIObject carried)
{
    readonly CanvasGroup group = carried.Get<CanvasGroup>() ?? carried.AddComponent<CanvasGroup>();

    Vector2 grip;

    /// <summary>Remembers by which point the element is held.</summary>
    public void Grab(PointerEvent pointer) => grip = carried.Rect.FromPixels(pointer.PressPosition) ?? default;

    /// <param name="layer">Holds the element while it is carried.</param>
    public void Carry(PointerEvent pointer, UIObject layer)
    {
        carried.SetParent(layer);
        carried.MoveToLast();
        group.BlocksPointer = false;
        if (layer.Rect.FromPixels(pointer.Position) is { } place)
            carried.Transform.LocalPosition = new Vector3(place - grip, 0);
    }

    /// <summary>Returns what lies under the pointer, below the element. The element stays where it is.</summary>
    public UIObject? Drop(PointerEvent pointer)
    {
        var target = carried.Engine.Interface.Pick(pointer.Position);
        group.BlocksPointer = true;
        return target;
    }
}
