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

/// <summary>A component that receives the application's life-cycle events. Each hook is optional.</summary>
public interface IApplicationListener
{
    /// <summary>Another window came in front, or this one came back.</summary>
    void OnFocusChanged(bool hasFocus) { }

    /// <summary>The window was minimized or restored.</summary>
    void OnPauseChanged(bool isPaused) { }

    /// <summary>Called several times a second while the window is minimized, when no frames run.</summary>
    void WhilePaused() { }

    void OnQuit() { }
}
