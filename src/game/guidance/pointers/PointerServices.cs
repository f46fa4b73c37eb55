/*
 * Puts the two pointers behind services, whose constructors switch them off so that neither is
 * seen before it is asked for. The screen service passes its calls straight on, while the world
 * service remembers whether its arrow was shown.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>Points at a piece of the interface.</summary>
public interface IScreenPointerService
{
    void ShowScreenPointer(UIObject element, Vector2 offset);

    void HideScreenPointer();
}

/// <summary>Points at a place in the city.</summary>
public interface IWorldPointerService
{
    void ShowWorldPointer(Vector3 worldPoint, Action? onFinished, float scaleFactor);

    /// <param name="onFinished">Isn't called when no pointer was shown.</param>
    void HideWorldPointer(Action? onFinished);
}

/// <inheritdoc/>
public sealed class ScreenPointerService : IScreenPointerService
{
    readonly IScreenPointer pointer;

    public ScreenPointerService(IScreenPointer pointer)
    {
        this.pointer = pointer;
        pointer.Initialize();
        pointer.Object.IsActive = false;
    }

    public void ShowScreenPointer(UIObject element, Vector2 offset) => pointer.ShowPointerOver(element, offset);

    public void HideScreenPointer() => pointer.Hide();
}

/// <inheritdoc/>
public sealed class WorldPointerService : IWorldPointerService
{
    readonly WorldPointer pointer;

    /// <summary>
    /// Cleared as soon as a hide begins, so a second hide in a row neither restarts the first nor
    /// calls its own onFinished.
    /// </summary>
    bool isActive;

    public WorldPointerService(WorldPointer pointer)
    {
        this.pointer = pointer;
        pointer.Object.IsActive = false;
    }

    /// <summary>
    /// onFinished comes once the arrow has had .15 seconds to pop up, unless another show or hide
    /// cuts in first.
    /// </summary>
    public void ShowWorldPointer(Vector3 worldPoint, Action? onFinished, float scaleFactor)
    {
        isActive = true;
        pointer.Show(worldPoint, onFinished, scaleFactor);
    }

    public void HideWorldPointer(Action? onFinished)
    {
        if (!isActive)
            return;
        isActive = false;
        pointer.Hide(onFinished);
    }
}
