namespace Orvanta.Engine;

/// <summary>A component that does something in every frame while it is active.</summary>
public interface IUpdated
{
    void Update(float delta);
}

/// <summary>A component that follows what the rest of the frame has moved.</summary>
public interface ILateUpdated
{
    void LateUpdate(float delta);
}

/// <summary>A component that hears of the application's life. Each hook does nothing unless it is filled.</summary>
public interface IApplicationListener
{
    /// <summary>Another window came in front, or this one came back.</summary>
    void OnFocusChanged(bool hasFocus) { }

    /// <summary>The window was minimised, or restored.</summary>
    void OnPauseChanged(bool isPaused) { }

    void OnQuit() { }
}
