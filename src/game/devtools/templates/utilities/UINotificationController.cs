namespace Orvanta.Core;

/// <summary>Where a game turns its events into notices on the screen. The template shows none.</summary>
public class UINotificationController : Component
{
    public virtual void OnGameEvent(string gameEvent) { }
}
