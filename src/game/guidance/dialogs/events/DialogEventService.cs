/*
 * Passes an event's name straight to the listeners, in the order they were added.
 */
namespace Orvanta.Kinetra.Modules.Dialogs;

/// <inheritdoc/>
public sealed class DialogEventService : IDialogEventService
{
    readonly List<IEventDialogCommand> listeners = [];

    public void AddListener(IEventDialogCommand listener) => listeners.Add(listener);

    /// <summary>
    /// Removing a listener that isn't there does nothing, so commands may do it twice.
    /// </summary>
    public void RemoveListener(IEventDialogCommand listener) => listeners.Remove(listener);

    public void SendEvent(string eventName)
    {
        // Walks the list itself: a listener that adds or removes one meanwhile makes the loop
        // throw.
        foreach (var listener in listeners)
            listener.OnEvent(eventName);
    }
}
