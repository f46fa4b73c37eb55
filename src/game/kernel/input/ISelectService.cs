namespace Orvanta.Core;

/// <summary>Finds out which thing in the city the player taps.</summary>
public interface ISelectService
{
    /// <summary>The name of the only object that can be tapped; empty means all.</summary>
    string ObjectNameFilter { get; }

    void Initialize();

    void Dispose();

    void Lock(string objectName);

    void Unlock();
}

/// <summary>Does what the tapped thing stands for.</summary>
public interface ISelectServiceEventsListener
{
    void OnSceneObjectSelected(SceneObject sceneObject);
}
