namespace Orvanta.Engine;

/// <summary>
/// Shows one state after the other and tells when one has ended. Values such as "isMoving" are kept for whoever poses
/// the object. An animator that shows an endless state costs nothing.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<string, float> values = [];
    readonly AnimatorState[] states;
    double startedAt;

    public Animator(params AnimatorState[] states)
    {
        this.states = states;
        State = states[0];
    }

    /// <summary>Raised when a state ends, because its time is over or another one was played.</summary>
    public event Action<AnimatorState>? StateEnded;

    public AnimatorState State { get; private set; }

    /// <summary>Triggers, which switch to a state from any other.</summary>
    public Dictionary<string, string> Triggers { get; init; } = [];

    /// <summary>Seconds since the state began.</summary>
    public float StateTime => (float)(Engine.Time.Now - startedAt);

    /// <summary>Shows a state from its start. An unknown name leaves everything as it is.</summary>
    public void Play(string name)
    {
        if (Find(name) is not { } next)
            return;
        var left = State;
        State = next;
        Begin();
        StateEnded?.Invoke(left);
    }

    public void SetTrigger(string word)
    {
        if (Triggers.TryGetValue(word, out var state))
            Play(state);
    }

    public void SetBool(string name, bool value) => values[name] = value ? 1 : 0;

    public bool GetBool(string name) => values.GetValueOrDefault(name) != 0;

    public void SetFloat(string name, float value) => values[name] = value;

    public float GetFloat(string name) => values.GetValueOrDefault(name);

    public void SetInt(string name, int value) => values[name] = value;

    public int GetInt(string name) => (int)values.GetValueOrDefault(name);

    /// <summary>Back to the first state, as if nothing had been played.</summary>
    public void Rebind()
    {
        values.Clear();
        State = states[0];
        Begin();
    }

    /// <summary>Applies the current moment, and returns whether it needs further updates.</summary>
    internal bool Advance()
    {
        if (!IsActiveAndEnabled)
            return false;
        var shown = State;
        var time = StateTime;
        shown.Apply?.Invoke(this, shown.Length is { } length ? Math.Min(time, length) : time);
        if (shown.Length is null || time < shown.Length)
            return shown.Apply is not null || shown.Length is not null;
        if (State == shown)
            End(shown);
        return State.Apply is not null || State.Length is not null;
    }

    protected override void OnEnable() => Begin();

    void Begin()
    {
        startedAt = Engine.Time.Now;
        if (State.Length is not null || State.Apply is not null)
            Engine.Animations.Add(this);
    }

    void End(AnimatorState ended)
    {
        if (ended.Next is not null)
        {
            Play(ended.Next);
            return;
        }
        // The last pose stays, and the end is reported once.
        State = ended with { Length = null, Apply = null };
        StateEnded?.Invoke(ended);
    }

    AnimatorState? Find(string name) => Array.Find(states, state => state.Name == name);
}
