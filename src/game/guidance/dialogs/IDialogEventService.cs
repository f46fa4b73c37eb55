namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Tells dialogs that wait for the player what has just been done.</summary>
public interface IDialogEventService
{
    void SendEvent(string eventName);
}
