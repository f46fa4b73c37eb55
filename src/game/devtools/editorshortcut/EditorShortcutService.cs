namespace Orvanta.Kinetra.Modules.EditorShortcut;

/// <summary>A chord of keys, and what it triggers.</summary>
public sealed record EditorShortcutHandler(Key[] keys, Action callback);

/// <summary>Runs the developers' keyboard shortcuts.</summary>
public sealed class EditorShortcutService(params EditorShortcutHandler[] shortcutHandlers) : Component, IUpdated
{
    /// <summary>Keys that go down within so many seconds are one chord.</summary>
    const float ChordTime = .3f;

    readonly Dictionary<Key, double> pressedAt = [];
    double now;

    public void Tick(float deltaTime)
    {
        now += deltaTime;
        foreach (var key in shortcutHandlers.SelectMany(handler => handler.keys).Where(Engine.Input.IsKeyDown))
            pressedAt[key] = now;
        foreach (var handler in shortcutHandlers)
            if (handler.keys.Any(Engine.Input.IsKeyDown) && handler.keys.All(WasJustPressed))
                handler.callback();
    }

    void IUpdated.Update(float delta) => Tick(Engine.Time.UnscaledDelta);

    bool WasJustPressed(Key key) => pressedAt.TryGetValue(key, out var time) && now - time <= ChordTime;
}
