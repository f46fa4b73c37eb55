/*
 * Sorts each added component into lists by the callbacks it implements. GameEngine calls Update
 * and later LateUpdate once a frame, and both first start whatever was added since the last pass.
 * Notify serves focus, pause and quit events outside that cycle. Callbacks run through Guard, so
 * one that throws is logged and the rest still run.
 */
namespace Orvanta.Engine;

/// <summary>The components that get per-frame callbacks, in the order in which they became active.</summary>
sealed class FrameList(EngineLog log)
{
    readonly List<Component> starting = [];
    /// <summary>
    /// Null marks a component removed since the last compaction; the other indexes stay put, so a
    /// running loop skips nobody.
    /// </summary>
    readonly List<IUpdated?> updated = [];
    readonly List<ILateUpdated?> lateUpdated = [];
    readonly List<IApplicationListener> listeners = [];

    public void Add(Component component)
    {
        starting.Add(component);
        if (component is IUpdated each)
            updated.Add(each);
        if (component is ILateUpdated late)
            lateUpdated.Add(late);
        if (component is IApplicationListener listener)
            listeners.Add(listener);
    }

    public void Remove(Component component)
    {
        // Slots are compacted only after the frame, so that a component may be removed during iteration.
        if (component is IUpdated each && updated.IndexOf(each) is >= 0 and var at)
            updated[at] = null;
        if (component is ILateUpdated late && lateUpdated.IndexOf(late) is >= 0 and var lateAt)
            lateUpdated[lateAt] = null;
        if (component is IApplicationListener listener)
            listeners.Remove(listener);
    }

    /// <summary>A component added during iteration is first updated in the next frame, after its start.</summary>
    public void Update(float delta)
    {
        Start();
        // Taken after Start, so components added by a starting one count too. With 3 slots, one
        // added during the loop lands at index 3 and is not reached.
        var count = updated.Count;
        for (var i = 0; i < count; i++)
            Guard(updated[i], static (component, delta) => component.Update(delta), delta);
        updated.RemoveAll(static component => component is null);
    }

    public void LateUpdate(float delta)
    {
        // Catches components added since Update began, so they start before their first
        // LateUpdate.
        Start();
        for (var i = 0; i < lateUpdated.Count; i++)
            Guard(lateUpdated[i], static (component, delta) => component.LateUpdate(delta), delta);
        lateUpdated.RemoveAll(static component => component is null);
    }

    public void Notify(Action<IApplicationListener> notify)
    {
        // The copy lets a listener add or remove listeners; one removed meanwhile still gets this
        // call.
        foreach (var listener in listeners.ToArray())
            Guard(listener, notify);
    }

    void Start()
    {
        // Count is read anew each time, so components added by a starting one start in this same
        // pass.
        for (var i = 0; i < starting.Count; i++)
            Guard(starting[i], static component => component.StartOnce());
        starting.Clear();
    }

    void Guard<T>(T component, Action<T> run)
    {
        try
        {
            run(component);
        }
        catch (Exception error)
        {
            log.Exception(error);
        }
    }

    /// <summary>
    /// Passing delta as an argument lets the callers' lambdas stay static, with no closure
    /// allocated per call.
    /// </summary>
    void Guard<T>(T? component, Action<T, float> run, float delta) where T : class
    {
        if (component is null)
            return;
        try
        {
            run(component, delta);
        }
        catch (Exception error)
        {
            log.Exception(error);
        }
    }
}
