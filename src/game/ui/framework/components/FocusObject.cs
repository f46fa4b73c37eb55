namespace Orvanta.Core;

/// <summary>Darkens the screen except for one thing, to which a dialog leads the player's eye.</summary>
public sealed class FocusObject : Component
{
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
        mask.Transform.Position = target.Transform.Position;
        mask.Rect.SizeDelta = target.Rect.Size;
    }

    public void Hide() => Object.IsActive = false;
}
