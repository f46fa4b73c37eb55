namespace Orvanta.Engine;

/// <summary>Receives a press on the object, or on a descendant without its own listener.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Receives the release of a press that began on the object, wherever it ends.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Called when a pressed pointer enters the object; hovering doesn't count.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

/// <summary>Called when the pressed pointer leaves or is released, or the object is deactivated.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>Called when the mouse starts or stops hovering over the object with no button down.</summary>
public interface IHovered
{
    void OnHoverChanged(bool isHovered);
}

/// <summary>Receives a press and a release on the same object, with no drag between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Receives the movement of a pressed pointer.</summary>
public interface IDragged
{
    void OnDragStarted(PointerEvent pointer);

    void OnDragged(PointerEvent pointer);

    void OnDragEnded(PointerEvent pointer);
}

/// <summary>Receives mouse wheel steps over the object.</summary>
public interface IWheelTurned
{
    void OnWheelTurned(float steps);
}

/// <summary>Receives typed input while it has the keyboard focus.</summary>
public interface ITyped
{
    void OnTyped(char letter);

    void OnKey(Key key);

    /// <summary>The keyboard focus has moved elsewhere.</summary>
    void OnKeyboardLost();
}
