namespace Orvanta.Engine;

/// <summary>Hears a finger come down on the object, or on something in it that doesn't listen itself.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Hears the finger that came down here lift again, wherever it is by then.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Hears a pressing finger come over the object. A mouse that only hovers is no finger.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

/// <summary>Hears the finger leave, lift, or lose the object because that is switched off.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>Hears the mouse rest on the object, or leave it, while nothing is pressed. Fingers never do this.</summary>
public interface IHovered
{
    void OnHoverChanged(bool isHovered);
}

/// <summary>Hears a press and a release on the same object, with no drag between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Follows a finger that moves while it is down.</summary>
public interface IDragged
{
    void OnDragStarted(PointerEvent pointer);

    void OnDragged(PointerEvent pointer);

    void OnDragEnded(PointerEvent pointer);
}

/// <summary>Hears the mouse wheel turn above the object.</summary>
public interface IWheelTurned
{
    void OnWheelTurned(float steps);
}

/// <summary>Takes what is typed while it has the keyboard.</summary>
public interface ITyped
{
    void OnTyped(char letter);

    void OnKey(Key key);

    /// <summary>The keyboard was given to something else.</summary>
    void OnKeyboardLost();
}
