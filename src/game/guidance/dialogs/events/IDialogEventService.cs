namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Tells dialogs that wait for the player what has just been done.</summary>
public interface IDialogEventService
{
    /// <summary>Whoever is added twice hears everything twice.</summary>
    void AddListener(IEventDialogCommand listener);

    void RemoveListener(IEventDialogCommand listener);

    void SendEvent(string eventName);
}

/// <summary>A line of a script that waits for the player.</summary>
public interface IEventDialogCommand
{
    /// <summary>Must not add or remove listeners.</summary>
    void OnEvent(string eventName);
}
