namespace Orvanta.Engine;

/// <summary>Something that is done in a state: look for a free desk, walk there, say a line.</summary>
public abstract class StateAction
{
    /// <summary>The machine that carries it out.</summary>
    public StateMachine Machine { get; internal set; } = null!;

    internal bool IsFinished { get; set; }

    /// <summary>Called when the action starts.</summary>
    protected internal virtual void OnEnter()
    {
    }

    /// <summary>Another frame has passed, and the action has not finished yet.</summary>
    protected internal virtual void OnUpdate(float delta)
    {
    }

    /// <summary>The state is left, whether the action has finished or not.</summary>
    protected internal virtual void OnExit()
    {
    }

    /// <summary>Says that this action keeps the state no longer.</summary>
    protected void Finish() => IsFinished = true;

    /// <summary>Sends an event to the machine, whatever its current state. An empty name is ignored.</summary>
    protected void SendEvent(string? eventName)
    {
        if (!string.IsNullOrEmpty(eventName))
            Machine.SendEvent(eventName);
    }
}
