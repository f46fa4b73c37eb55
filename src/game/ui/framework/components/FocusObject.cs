using System.Numerics;

namespace Orvanta.Core;

/// <summary>Darkens the screen except for one thing, to which a dialog leads the player's eye.</summary>
public sealed class FocusObject : Component, ILateUpdated
{
    UIObject? focused;

    /// <summary>The window in the darkness.</summary>
    public required UIObject mask { get; init; }

    public void Focus(string objectName)
    {
        if (Engine.Scenes.FindObject(objectName) is not { } found)
        {
            Engine.Log.Error($"There is no object named {objectName} to focus. Is it active?");
            return;
        }
        if (found is not UIObject target)
        {
            Engine.Log.Error($"The object {objectName} is no part of a screen, it can't be focused.");
            return;
        }
        Object.IsActive = true;
        focused = target;
        Follow();
    }

    public void Hide() => Object.IsActive = false;

    public void LateUpdate(float delta) => Follow();

    /// <summary>The window stays on its thing when the screen changes its shape.</summary>
    void Follow()
    {
        if (focused is null || mask.Middle == focused.Middle && mask.Rect.Size == focused.Rect.Size)
            return;
        mask.Rect.SizeDelta = focused.Rect.Size;
        mask.Transform.Position = new Vector3(focused.Middle, 0);
    }
}
