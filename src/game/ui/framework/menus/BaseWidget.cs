namespace Orvanta.Core;

/// <summary>A piece of a menu, as far as its menu has to know it.</summary>
public interface IWidget
{
    void Initialize();

    void Dispose();

    void SubscribeToEvents();

    void UnSubscribeToEvents();

    void Tick(float deltaTime);
}

/// <summary>
/// A piece of a menu with a life of its own: a row, a panel, a counter. The menu or widget that owns it initialises, ticks and
/// disposes it.
/// </summary>
/// <remarks>Listeners may be taken off twice: <see cref="UnSubscribeToEventsInternal"/> has to bear that.</remarks>
public abstract class BaseWidget : Component, IWidget, IDisposable
{
    bool hasSubscribedToEvents;

    /// <summary>Seconds since it was initialised.</summary>
    public double TimeElapsed { get; private set; }

    public void Initialize()
    {
        TimeElapsed = 0;
        InitializeInternal();
        SubscribeToEvents();
    }

    public virtual void Dispose()
    {
        UnSubscribeToEvents();
        DisposeInternal();
    }

    public void SubscribeToEvents()
    {
        UnSubscribeToEvents();
        SubscribeToEventsInternal();
        hasSubscribedToEvents = true;
    }

    public void UnSubscribeToEvents()
    {
        if (hasSubscribedToEvents)
            UnSubscribeToEventsInternal();
    }

    public void Tick(float deltaTime)
    {
        TimeElapsed += deltaTime;
        TickInternal(deltaTime);
    }

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected virtual void SubscribeToEventsInternal() { }

    protected virtual void UnSubscribeToEventsInternal() { }

    protected virtual void TickInternal(float deltaTime) { }
}
