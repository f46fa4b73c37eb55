using System.Collections;

namespace Orvanta.Engine;

/// <summary>Behavior or appearance attached to a scene object. Its hooks run only while the object is in a loaded scene.</summary>
public abstract class Component
{
    SceneObject? owner;
    bool isEnabled = true;
    bool isAwake;
    bool hasStarted;

    public SceneObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} is on no scene object.");

    public Transform Transform => Object.Transform;

    public GameEngine Engine => Object.Engine;

    /// <summary>Whether the component still is on a living object.</summary>
    public bool IsAlive => owner is { IsAlive: true };

    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value)
                return;
            isEnabled = value;
            owner?.OnComponentToggled(this);
        }
    }

    public bool IsActiveAndEnabled => isEnabled && owner is { IsLive: true };

    internal bool IsInjected { get; set; }

    internal bool IsRunning { get; private set; }

    /// <summary>The object became active for the first time.</summary>
    protected virtual void OnAwake() { }

    protected virtual void OnEnable() { }

    /// <summary>Runs once, before the component's first frame.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnDisable() { }

    protected virtual void OnDestroy() { }

    /// <summary>Called on attachment; the object's other components may not exist yet.</summary>
    protected internal virtual void OnAttached() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a routine that lives as long as this object is active. Its first step runs now.</summary>
    public Routine StartRoutine(IEnumerator steps) => Engine.Routines.Start(steps, Object);

    public void StopRoutines() => Engine.Routines.StopAll(Object);

    internal void AttachTo(SceneObject target)
    {
        if (owner is not null)
            throw new InvalidOperationException($"{GetType().Name} is already on {owner.Name}.");
        owner = target;
        OnAttached();
    }

    internal void Run()
    {
        if (IsRunning || !isEnabled)
            return;
        IsRunning = true;
        if (!isAwake)
        {
            isAwake = true;
            OnAwake();
        }
        // OnAwake may have destroyed or deactivated the object.
        if (!IsRunning)
            return;
        Engine.Frames.Add(this);
        OnEnable();
    }

    internal void Rest()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Engine.Frames.Remove(this);
        OnDisable();
    }

    internal void StartOnce()
    {
        if (hasStarted || !IsRunning)
            return;
        hasStarted = true;
        OnStart();
    }

    internal void Destroyed()
    {
        if (isAwake)
            OnDestroy();
    }
}
