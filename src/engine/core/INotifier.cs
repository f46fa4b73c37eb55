namespace Orvanta.Engine;

/// <summary>Shows a short message outside the game's window, through the desktop's own notification service.</summary>
public interface INotifier
{
    /// <summary>Returns at once. A message that can't be shown is dropped.</summary>
    /// <param name="onClicked">May be called on any thread.</param>
    void Show(string title, string body, Action onClicked);
}
